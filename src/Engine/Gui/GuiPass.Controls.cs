/*
 * Draws the debug interface's controls and answers the mouse in the same call: the caller hands in
 * a value and gets the new one back. A control that can be pressed takes a number from
 * NextControl, tests its rectangle with IsOver, claims the press through TakePress and paints.
 * Only that number ties it to pressed and focus in the next pass, so numbered controls must keep
 * their order. IsOver takes rectangles before Placed, the paint takes them after it.
 */
namespace Engine;

internal sealed partial class GuiPass
{
    private const float Knob = 12;

    /// <summary>
    /// These properties build a new style at each call, so one of each is kept. Styles can be
    /// changed, and a change to these would show in later controls that are given none.
    /// </summary>
    private static readonly GuiStyle LabelStyle = GuiStyle.Label, ButtonStyle = GuiStyle.Button;
    private static readonly Color
        Panel = new(0, 0, 0, 0.45f), Raised = new(0.2f, 0.23f, 0.28f, 0.9f), Hover = new(0.3f, 0.34f, 0.4f, 0.95f),
        Sunken = new(0.08f, 0.09f, 0.11f, 0.9f), Mark = new(0.95f, 0.75f, 0.3f);

    public void Label(Rect at, string text, GuiStyle? style)
    {
        style ??= LabelStyle;
        paint.Text(Placed(style.Fit(at)), text, style);
    }

    public bool Button(Rect at, string text, GuiStyle? style)
    {
        style ??= ButtonStyle;
        at = style.Fit(at);
        long control = NextControl();
        bool over = IsOver(at);
        TakePress(control, over, yields: true);
        paint.Box(Surface(at), Face(control, over));
        paint.Text(Placed(at), text, style);
        // True only in the pass of the release; EndInput forgets the press after it.
        return IsClicked(control, over);
    }

    public bool Toggle(Rect at, bool on, string text, GuiStyle? style)
    {
        style ??= LabelStyle;
        at = style.Fit(at);
        long control = NextControl();
        bool over = IsOver(at);
        TakePress(control, over, yields: true);
        if (IsClicked(control, over)) on = !on;

        float side = Math.Min(at.Height, 16), gap = (at.Height - side) / 2;
        Rect box = Placed(new Rect(at.X, at.Y + gap, side, side));
        paint.Box(box, Face(control, over));
        if (on) paint.Box(new Rect(box.X + 4, box.Y + 4, side - 8, side - 8), Mark);
        paint.Text(Placed(at with { X = at.X + side + 5, Width = at.Width - side - 5 }), text, style);
        return on;
    }

    public string TextField(Rect at, string text, GuiStyle? style)
    {
        style ??= LabelStyle;
        at = style.Fit(at);
        long control = NextControl();
        bool over = IsOver(at);
        TakePress(control, over, yields: true);
        // Only gaining the focus moves the caret; a press in a field that has it already leaves
        // the caret alone.
        if (input.Down && pressed == control && focus != control)
        {
            focus = control;
            caret.MoveToEnd(text);
        }
        paint.Box(Surface(at), Sunken);
        Rect inner = Placed(new Rect(at.X + 4, at.Y, at.Width - 8, at.Height));
        if (focus != control)
        {
            paint.Text(inner, text, style);
            return text;
        }
        // Without this EndInput drops the focus, as happens when the focused field is no longer
        // drawn.
        focusSeen = true;
        text = caret.Edit(text);
        if (Input.Down(Key.Enter)) focus = 0;
        paint.Text(inner, text, style);
        float behind = GuiPaint.TextWidth(text.AsSpan(0, caret.At), style);
        paint.Box(new Rect(inner.X + behind, inner.Y + (inner.Height - style.FontSize) / 2, 1.5f, style.FontSize), Mark);
        return text;
    }

    public float Slider(Rect at, float value, float min, float max)
    {
        long control = NextControl();
        TakePress(control, IsOver(at), yields: false);
        float way = Math.Max(at.Width - Knob, 1);
        // The middle of the knob follows the mouse. At width 112 the way is 100, so a mouse 56
        // from the left gives (56 - 6) / 100 = 0.5, which is 5 between 0 and 10.
        if (pressed == control && input.Held)
            value = min + (max - min) * MathX.Clamp01((LocalMouse.X - at.X - Knob / 2) / way);
        // Clamps the knob alone: a value out of range is returned as it came unless it is dragged.
        float part = max > min ? MathX.Clamp01((value - min) / (max - min)) : 0;
        paint.Box(Placed(new Rect(at.X, at.Y + at.Height / 2 - 2, at.Width, 4)), Sunken);
        paint.Box(Placed(new Rect(at.X + part * way, at.Y + (at.Height - 18) / 2, Knob, 18)), pressed == control ? Mark : Hover);
        return value;
    }

    public void Box(Rect at, string text, GuiStyle? style)
    {
        style ??= ButtonStyle;
        at = style.Fit(at);
        paint.Box(Placed(at), Panel);
        if (text.Length > 0) paint.Text(Placed(at), text, style);
    }

    public void Picture(Rect at, Texture texture) => paint.Image(Placed(at), texture);

    public float TextWidth(string text, GuiStyle? style) => GuiPaint.TextWidth(text, style ?? LabelStyle);

    /// <summary>Slightly smaller than the control, so that neighbours stay apart.</summary>
    private Rect Surface(Rect at) => Placed(new Rect(at.X + 0.5f, at.Y + 0.5f, at.Width - 1, at.Height - 1));

    private Vector2 LocalMouse => Vector2.Transform(mouse, toLocal) - origin;

    /// <summary>
    /// While one control holds the press, no other lights up under the mouse.
    /// </summary>
    private Color Face(long control, bool over) =>
        pressed == control && over ? Sunken : over && pressed == 0 ? Hover : Raised;
}
