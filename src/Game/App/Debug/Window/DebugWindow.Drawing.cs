/*
 * Draws the window anew in each pass of OnGui, which scales the units and hands over to
 * DrawWindow. That draws the top buttons and the first entry, and DrawList the rest, one by one
 * through drawButton. They share pos as a cursor: plain entries move it in drawButton, while those
 * with customGUI have to move it themselves through advanceLayout. lastHeight is measured while
 * drawing and gives the next pass its background and scroll area.
 */
namespace Game;

// The window is drawn in units of its own: 680 of them are the height of the picture.
public sealed partial class DebugWindow
{
    private const float UnitsHigh = 680, PartForList = 0.6f, Indent = 30;
    private const float rowHeight = 30, spacing = 10;

    private readonly List<DebugButton> minimizedButtons = [];
    private readonly Texture backgroundTexture = Texture.Blank(1, 1);
    private readonly GuiStyle
        horizontalScrollbarStyle = GuiStyle.HorizontalBar with { FixedHeight = 2 * GuiStyle.HorizontalBar.FixedHeight },
        verticalScrollbarStyle = GuiStyle.VerticalBar with { FixedWidth = 2 * GuiStyle.VerticalBar.FixedWidth, Stretches = true };

    internal Vector2 scrollPosition { get; set; }
    /// <summary>Where the next thing is drawn.</summary>
    internal Vector2 pos { get; private set; }

    protected override void OnGui()
    {
        drawOnScreenTexts();
        if (!showGUI)
        {
            foreach (DebugButton button in buttons)
                if (button.AlwaysUpdateText) button.UpdateText?.Invoke(button);
            return;
        }
        Matrix4x4 kept = Gui.Matrix;
        // A screen 1360 pixels high gives a scale of 2, so a width of 1920 pixels becomes 960
        // units.
        float scale = Screen.Height / UnitsHigh;
        Gui.Matrix = Matrix4x4.CreateScale(scale, scale, 1) * kept;
        DrawWindow(Screen.Width / scale);
        Gui.Matrix = kept;
    }

    private void DrawWindow(float width)
    {
        const float topButton = 40;
        pos = Vector2.Zero;
        // The height comes from the previous pass, as this one has not been measured yet.
        if (lastHeight != 0) Gui.Picture(new Rect(0, 0, width, lastHeight), backgroundTexture);
        if (DrawTopButton("X"))
        {
            close();
            return;
        }
        if (DrawTopButton("_"))
        {
            Minimized = !Minimized;
            return;
        }
        pos += new Vector2(0, (spacing + rowHeight) * 2);
        // Two top buttons have moved X to 100, so the width starts at 140 and Widen can only raise
        // it.
        lastWidth = pos.X + Indent + spacing;
        if (Minimized) lastHeight = spacing + rowHeight;

        // Entries are taken out here, before the list is walked, and not by the entries themselves
        // while it is being drawn. Pressing a top button returns earlier and leaves them for the
        // next pass.
        foreach (DebugButton button in buttonsToRemove)
        {
            buttons.Remove(button);
            minimizedButtons.Remove(button);
        }
        buttonsToRemove.Clear();
        if (buttons.Count == 0) return;

        float top = pos.Y;
        // The first entry shares the row of the top buttons, to their right.
        pos = pos with { Y = 0 };
        if (!Minimized || buttons[0].ShowWhileMinimized) drawButton(buttons[0], index: 0);
        DrawList(width, top);

        bool DrawTopButton(string text)
        {
            bool pressed = Gui.Button(new Rect(pos.X, 0, topButton, rowHeight), text);
            pos += new Vector2(spacing + topButton, 0);
            // The game is not to take this press for its own.
            if (pressed && InputHandler.instance.Live() is { } input) input.inputUsedForFrame++;
            return pressed;
        }
    }

    private void DrawList(float width, float top)
    {
        bool scrolls = !Minimized;
        if (scrolls)
        {
            Rect area = new(0, top, width - 10, UnitsHigh * PartForList - top);
            // The content's height is still that of the previous pass, so this has to come before
            // the reset below.
            scrollPosition = Gui.BeginScroll(area, scrollPosition, new Vector2(lastWidth, lastHeight + 50), horizontalScrollbarStyle,
                verticalScrollbarStyle);
            lastHeight = 0;
        }
        // Inside the scroll area Y counts from its own top; a minimized window has no such area
        // and starts at 40, below the top row.
        pos = new Vector2(Indent, scrolls ? 0 : spacing + rowHeight);
        // Pressing an entry can change the list.
        for (int i = 1; i < buttons.Count; i++)
        {
            if (!scrolls && !buttons[i].ShowWhileMinimized) continue;
            pos = pos with { X = Indent };
            drawButton(buttons[i], i);
            lastHeight = MathF.Max(lastHeight, pos.Y);
        }
        if (scrolls) Gui.EndScroll();
    }

    private void drawButton(DebugButton button, int index)
    {
        button.UpdateText?.Invoke(button);
        // A size of 0 means not measured yet. The text was updated just before, so that the width
        // fits it.
        if (button.size.X == 0)
            button.size = button.size with { X = Tools.GUItextWidth(button.text) + (button.onClick is null ? 0 : 20) };
        if (button.size.Y == 0) button.size = button.size with { Y = rowHeight };
        // The pin button stands in the indent to the left of the entry. The first entry has no
        // indent, and so no pin.
        if (index > 0 && Gui.Button(new Rect(pos.X - Indent, pos.Y, 25, 30), button.ShowWhileMinimized ? "-" : "+")) Pin(button);
        if (button.customGUI is { } custom)
        {
            custom(button);
            return;
        }
        Rect at = new(pos.X + button.Offset.X, pos.Y + button.Offset.Y, button.size.X, button.size.Y);
        if (button.onClick is null) Gui.Label(at, button.text);
        else if (Gui.Button(at, button.text)) button.onClick(button);
        if (button.CustomPositionin) return;
        pos += new Vector2(0, button.size.Y + spacing);
        Widen(button.size.X);
    }

    private void Pin(DebugButton button)
    {
        button.ShowWhileMinimized = !button.ShowWhileMinimized;
        if (button.ShowWhileMinimized) minimizedButtons.Add(button);
        else
        {
            minimizedButtons.Remove(button);
            // With nothing pinned any more the window unfolds again.
            if (minimizedButtons.Count == 0) Minimized = false;
        }
    }

    /// <summary>Entries that draw themselves tell here what they have used. A height of minus the spacing stays in the row.</summary>
    private void advanceLayout(float width, float height)
    {
        // A height of -10 cancels the spacing and leaves Y where it was, so the next part can
        // follow to the right. DrawList sets X back for the next entry.
        pos += new Vector2(0, height + spacing);
        Widen(width);
        lastHeight = MathF.Max(lastHeight, pos.Y);
        pos += new Vector2(width, 0);
    }

    private void Widen(float width)
    {
        // From X 30, an entry 300 wide raises a width of 140 to 350, 20 of it as a margin.
        if (lastWidth < pos.X + width) lastWidth = pos.X + width + 20;
    }

    // Parts of an entry, counted from where it begins.
    private Rect At(float x, float width, float y = 0) => new(pos.X + x, pos.Y + y, width, rowHeight);
    private bool Button(float x, float width, string text, float y = 0) => Gui.Button(At(x, width, y), text);
    private void Label(float x, float width, string text) => Gui.Label(At(x, width), text);
    private string Field(float x, float width, string text) => Gui.TextField(At(x, width), text);

    private static string OnOff(bool on) => on ? "on" : "off";
}
