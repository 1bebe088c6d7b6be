// Nothing in the game calls these yet.
namespace Game;

public sealed partial class MapController
{
    /// <summary>Takes each step of a gesture, with what lies below the finger.</summary>
    public void MapInputGiven(MapInput kind, Vector3 position, Node? pressed)
    {
        Vector2 place = new(position.X, position.Y);
        if (kind == MapInput.InputUp)
        {
            if (dragging || pressed == null) EndDrag(pressed);
            else if (pressed == PressedObject) EndTap(pressed);
            inputState = MapInput.None;
            dragging = false;
            return;
        }
        if (inputState == MapInput.None)
        {
            inputState = kind;
            startPosition = place;
        }
        // A finger that came down elsewhere means nothing here.
        if (inputState != MapInput.InputDown) return;
        if (kind == MapInput.InputDown)
        {
            PressedObject = pressed;
            Play(pressed, PressId);
            return;
        }
        Vector2 moved = Vector2.Abs(place - startPosition);
        dragging |= moved.X > DragThreshold || moved.Y > DragThreshold;
    }
}
