using System.Numerics;

namespace Game.Tests;

/// <summary>Presses what the entries of the open debug window draw, wherever the list has scrolled to.</summary>
internal sealed class DebugEntries
{
    private const float Indent = 30, ListTop = 80, UnitsHigh = 680;

    private readonly TestHost host;
    private readonly Dictionary<DebugButton, float> tops = [];

    public DebugEntries(TestHost host)
    {
        this.host = host;
        // Told where it is drawn, each time before that happens.
        foreach (DebugButton entry in All) entry.UpdateText += drawn => tops[drawn] = Window.pos.Y;
        Window.showGUI = true;
        host.Frame();
    }

    public static DebugWindow Window => DebugWindow.instance!;
    public static List<DebugButton> All => Window.buttons;
    public static DebugButton Find(string text) => Window.GetDebugButton(text)!;

    /// <summary>How much room the entry takes now.</summary>
    public float HeightOf(int index) => index + 1 < All.Count ? tops[All[index + 1]] - tops[All[index]] - 10 : 30;

    /// <param name="x">From where the entry begins, in the units of the window.</param>
    public void Press(DebugButton entry, float x, float y = 15)
    {
        // Whatever was pressed may have hidden it.
        Window.showGUI = true;
        Window.Minimized = false;
        Window.scrollPosition = new Vector2(x, tops[entry] + y) - new Vector2(150);
        host.Frame();
        Vector2 at = new Vector2(Indent + x, ListTop + tops[entry] + y) - Window.scrollPosition;
        host.Tap(new Vector2(at.X, UnitsHigh - at.Y) * Screen.Height / UnitsHigh);
    }

    /// <summary>Brings the row of the save's editor to its second place.</summary>
    public static void ScrollEditorTo(int row) => DebugWindow.saveDataScrollPosition = new Vector2(0, (row - 1) * Indent);

    public void Press(string text, float x, float y = 15) => Press(Find(text), x, y);
}
