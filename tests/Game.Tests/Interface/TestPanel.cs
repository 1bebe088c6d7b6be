namespace Game.Tests;

/// <summary>Stands in the place of the game's panels and tells what is done to it.</summary>
public sealed class TestPanel : GUIPanel
{
    public bool failsToOpen;
    public bool failsToClose;

    public object?[]? Args { get; private set; }
    public List<PanelUpdateKind> Updates { get; } = [];

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads) => Args = args;

    public override void show()
    {
        if (failsToOpen) throw new InvalidOperationException("show");
    }

    public override void updateUI(PanelUpdateKind kind) => Updates.Add(kind);

    public override void OnCloseStarted()
    {
        if (failsToClose) throw new InvalidOperationException("close");
    }
}
