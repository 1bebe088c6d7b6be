namespace Game;

/// <summary>Things on a map that can be pressed: tells taps from drags, and lets the things show what happens to them.</summary>
public sealed partial class MapController : Component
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
