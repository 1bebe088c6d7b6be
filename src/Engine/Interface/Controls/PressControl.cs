/*
 * Keeps the graphic and its own colour from the press on, and gives the colour back at release or
 * when the control stops running.
 */
namespace Engine;

/// <summary>A control that is clicked. While it is pressed, the graphic on its node is shaded.</summary>
public abstract class PressControl : Control, IPointerDown, IPointerUp, IPointerClick
{
    private static readonly Color Shade = new(0.8f, 0.8f, 0.8f);

    private Graphic? face;
    private Color color;

    private protected PressControl() { }

    public void OnPointerDown(PointerEvent e)
    {
        // A second press before the release would store the shaded colour as the real one.
        if (face != null) return;
        face = Node.Get<Graphic>();
        if (face == null) return;
        color = face.Color;
        face.Color = color * Shade;
    }

    public void OnPointerUp(PointerEvent e) => Unshade();
    public void OnPointerClick(PointerEvent e) => Click();

    private protected abstract void Click();

    /// <summary>
    /// An override must call this, as Dropdown does, or the shade stays.
    /// </summary>
    private protected override void RunningChanged(bool running)
    {
        if (!running) Unshade();
    }

    private void Unshade()
    {
        if (face != null) face.Color = color;
        face = null;
    }
}
