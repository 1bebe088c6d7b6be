namespace Game;

/// <summary>Shows developers a line of text for a moment. It sits on the text, below the panel that comes and goes.</summary>
public sealed class ProtoDev_Info : Component
{
    private const float SecondsPerCharacter = 0.05f;

    public static ProtoDev_Info? instance { get; private set; }

    /// <summary>Seconds until the panel hides.</summary>
    public float hideTimer = 4;

    public Node? panelObject { get; private set; }

    protected override void OnCreate()
    {
        instance = this;
        panelObject = Node.Parent;
    }

    protected override void OnFrame()
    {
        hideTimer -= Time.Delta;
        if (hideTimer < 0) panelObject!.Active = false;
    }

    // Nothing in the game calls these yet.
    public void showProtoDev_Info(string? text) => showProtoDev_Info(text, extraSeconds: 0);

    /// <summary>Long texts stay longer, up to six seconds.</summary>
    public void showProtoDev_Info(string? text, float extraSeconds)
    {
        if (text is null) return;
        hideTimer = Math.Clamp(text.Length * SecondsPerCharacter + extraSeconds, 1, 6);
        Node.Get<UiText>()!.Text = text;
        panelObject!.Active = true;
    }
}
