namespace Varnel.Input;

/// <summary>Adds what the controls of a run remember of a finger.</summary>
public sealed class SwipeTouchRecord(Node? target, int touchId, float time, Vector3 position)
    : TouchRecord(target, touchId, time, position)
{
    public const int Flag_FirstSwipeCheckDone = 1024;
    public const int Flag_InputHolding = 2048;

    /// <summary>Until this time no swipe counts.</summary>
    public float TimeCooldown { get; set; }
    /// <summary>In centimetres.</summary>
    public Vector2 AccumulatedMovement { get; set; }

    public override bool InvokeClickHandler(TouchPhase phase)
    {
        if (clickHandler is not { } handler) return false;
        handler(this, phase);
        return true;
    }

    public override void Reset()
    {
        base.Reset();
        TimeCooldown = 0;
        AccumulatedMovement = default;
    }
}
