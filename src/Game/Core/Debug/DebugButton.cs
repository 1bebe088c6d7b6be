/*
 * Holds one entry's text, callbacks and layout as plain data. The callbacks receive the entry
 * itself, so one handler can serve several entries and keep its state in customData or customInt.
 */
namespace Game;

/// <summary>An entry of the debug window.</summary>
public sealed class DebugButton
{
    /// <summary>
    /// DebugWindow.GetDebugButton compares this exactly, so an entry whose text has been rewritten
    /// is no longer found under the old one.
    /// </summary>
    public string text { get; set; } = "";
    public DebugButtonAction? onClick { get; set; }
    public DebugButtonTextUpdate? UpdateText { get; set; }
    public DebugButtonAction? customGUI { get; set; }
    public object? customData { get; set; }
    public Vector2 size { get; set; }
    public Vector2 Offset { get; set; }
    public bool CustomPositionin { get; set; }
    public bool ShowWhileMinimized { get; set; }
    public string? Input { get; set; }
    public bool AlwaysUpdateText { get; set; }
    public bool Expanded { get; set; }
    public int customInt { get; set; }

    public DebugButton(string text) => this.text = text;

    public DebugButton(string text, DebugButtonAction? onClick, DebugButtonTextUpdate? updateText, DebugButtonAction? customGUI)
        : this(text)
    {
        this.onClick = onClick;
        UpdateText = updateText;
        this.customGUI = customGUI;
    }
}
