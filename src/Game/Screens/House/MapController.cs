namespace Game;

/// <summary>Tells taps from drags on things of a map, which show what happens to them. Nothing in the game uses it yet.</summary>
public sealed class MapController : Component
{
    private static readonly int PressId = Animator.Id("Press"), ReleaseId = Animator.Id("Release"), DefaultId = Animator.Id("DefaultState");

    public enum MapInput { None, InputDown, InputUp, InputMoving }

    public static MapController? instance { get; private set; }

    /// <summary>A finger that moves no further, neither across nor up, still taps.</summary>
    public float DragThreshold;

    private MapInput inputState;
    private Vector2 startPosition;
    private bool dragging;

    public Node? PressedObject { get; private set; }
    /// <summary>What the last tap has chosen.</summary>
    public Node? PreviouslyPressedObject { get; private set; }

    protected override void OnCreate() => instance = this;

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

    private void EndDrag(Node? over)
    {
        if (over == null) return;
        PressedObject = over;
        Play(over, over == PreviouslyPressedObject ? ReleaseId : DefaultId);
    }

    private void EndTap(Node tapped)
    {
        Play(tapped, ReleaseId);
        if (PreviouslyPressedObject != tapped) Play(PreviouslyPressedObject, DefaultId);
        PreviouslyPressedObject = tapped;
    }

    private static void Play(Node? node, int trigger)
    {
        if ((node.Live()?.Get<Animator>()).Live() is { } animator) animator.SetTrigger(trigger);
    }
}
