namespace Engine;

/// <summary>Runs the OnGui calls of a frame and draws what they asked for, above everything else.</summary>
internal sealed class GuiTurns : IPictureLayer
{
    private readonly GuiPass pass = new();
    private readonly Action<Component> begin;

    public GuiTurns() => begin = pass.BeginComponent;

    public static GuiTurns Current { get; set; } = new();

    /// <summary>There only while components draw.</summary>
    public GuiPass? Pass { get; private set; }

    public void Collect(DrawList list)
    {
        pass.Begin();
        Pass = pass;
        try { World.Current.RunGuis(begin); }
        finally { Pass = null; }
        pass.End(list);
    }
}
