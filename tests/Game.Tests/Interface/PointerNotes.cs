/*
 * Records pointer events as short words in the order of their arrival, so that a test can compare
 * a whole sequence at once. PressNotes and DragNotes take different events and share the list and
 * the enter and exit notes of their base.
 */
namespace Game.Tests;

/// <summary>Writes down which events have come.</summary>
public abstract class PointerNotes : Component, IPointerEnter, IPointerExit
{
    /// <summary>
    /// Notes pile up over several gestures until the test clears them.
    /// </summary>
    public List<string> Notes { get; } = [];

    public void OnPointerEnter(PointerEvent e) => Notes.Add("enter");
    public void OnPointerExit(PointerEvent e) => Notes.Add("exit");
}

public sealed class PressNotes : PointerNotes, IPointerDown, IPointerUp, IPointerClick
{
    public void OnPointerDown(PointerEvent e) => Notes.Add("down");
    public void OnPointerUp(PointerEvent e) => Notes.Add("up");
    /// <summary>
    /// The number starts at index 6, where PointerTests cuts it off.
    /// </summary>
    public void OnPointerClick(PointerEvent e) => Notes.Add("click " + e.ClickCount.ToString(CultureInfo.InvariantCulture));
}

public sealed class DragNotes : PointerNotes, IDragReady, IDragBegin, IDrag, IDragEnd
{
    public void OnDragReady(PointerEvent e) => Notes.Add("ready");
    public void OnDragBegin(PointerEvent e) => Notes.Add("begin");
    public void OnDrag(PointerEvent e) => Notes.Add("drag");
    public void OnDragEnd(PointerEvent e) => Notes.Add("end");
}
