/*
 * Each frame the front-most hit under the mouse becomes enter, exit, press, drag and release
 * events, all sent with one PointerEvent that carries the press from frame to frame. Process keeps
 * a fixed order: hover first, then press, move and release, so a press and release within one
 * frame still make a click.
 */
namespace Engine;

/// <summary>Turns the mouse into events by itself, for scenes without an input handler of their own.</summary>
public sealed class PointerModule : UiModule
{
    private const float RepeatTime = 0.3f;

    private readonly PointerEvent pointer = new();
    private readonly List<UiHit> hits = [];
    private Node? lastPressed;
    private double lastPress;

    public override void Process()
    {
        base.Process();
        Mouse mouse = Input.Mouse;
        pointer.Delta = mouse.Position - pointer.Position;
        pointer.Position = mouse.Position;
        hits.Clear();
        UiRaycast.All(mouse.Position, hits);
        UiHit hit = hits.Count > 0 ? hits[0] : default;
        Node? over = hit.Node;

        UiEvents.EnterExit(pointer, over);
        if (mouse.Down) Press(hit, over);
        if (mouse.Held && pointer.Delta != default) Move();
        if (mouse.Up) UiEvents.Release(pointer, over);
    }

    private void Press(UiHit hit, Node? over)
    {
        pointer.PressHit = hit;
        pointer.PressPosition = pointer.Position;
        pointer.MayClick = true;
        pointer.Dragging = false;
        // Each press is measured from the one before it on the same node: presses at 0, 0.2 and
        // 0.4 count 1, 2, 3, and one at 0.9 starts again at 1.
        pointer.ClickCount = over != null && over == lastPressed && Time.RealNow - lastPress < RepeatTime ? pointer.ClickCount + 1 : 1;
        lastPressed = over;
        lastPress = Time.RealNow;

        EventSystem system = EventSystem.Current!;
        // Cleared before the down event goes out, so a handler of that event can select anew.
        if (UiEvents.HandlerOf<ISelect>(over) != system.Selected) system.Selected = null;
        pointer.Pressed = UiEvents.SendUp(over, pointer, UiCalls.Down);
        // Without a taker of the down event, the click's taker counts as pressed, because Release
        // clicks only what is in Pressed.
        if (pointer.Pressed == null) pointer.Pressed = UiEvents.HandlerOf<IPointerClick>(over);
        pointer.RawPressed = over;
        pointer.Dragged = UiEvents.HandlerOf<IDrag>(over);
        UiEvents.Send(pointer.Dragged, pointer, UiCalls.DragReady);
    }

    private void Move()
    {
        if (pointer.Dragged == null) return;
        if (!pointer.Dragging && Vector2.Distance(pointer.Position, pointer.PressPosition) > EventSystem.Current!.DragThreshold)
            UiEvents.BeginDrag(pointer);
        if (pointer.Dragging) UiEvents.Send(pointer.Dragged, pointer, UiCalls.Drag);
    }
}
