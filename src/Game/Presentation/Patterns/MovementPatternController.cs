namespace Bezier;

/// <summary>
/// Moves its node along a pattern, steadily or in jumps. It adds to where the node stands, so others can move it too.
/// </summary>
public sealed partial class MovementPatternController : Component
{
    /// <summary>The child that rises while the node jumps.</summary>
    public Node? JumpObject;
    public MovementSettings settings = new();
    public Vector3 ForwadDirection;
    public Vector3 RightDirection;
    /// <summary>The way up for the child, in the space of its parent.</summary>
    public Vector3 UpDirection;
    /// <summary>The height during a jump, over any time.</summary>
    public Curve jumpCurve = new();
    /// <summary>Moves the node by itself, from the start on; otherwise somebody asks for each position.</summary>
    public bool automatic;

    public Vector3 currentPosition { get; private set; }
    /// <summary>The way that lies behind the node, along the pattern.</summary>
    public float patternDistance { get; private set; }
    /// <summary>Where the pattern was when it moved the node last.</summary>
    public Vector3 lastPatternPoint { get; private set; }

    protected override void OnStart()
    {
        LandingTime = (float)Time.Now;
        if (automatic) Run(MoveRoutine());
    }

    /// <summary>Goes on by one frame and answers where the node belongs.</summary>
    public Vector3 GetNextPosition(float time, float dt)
    {
        currentPosition = Node.Position;
        if (settings.MovementPattern == null) return currentPosition;
        Vector3 next = lastPatternPoint;
        switch (settings.MovementStyle)
        {
            case MovementStyleType.ConstantSpeed:
                lastPatternPoint = PositionAt(patternDistance);
                patternDistance += settings.MovementSpeed * dt;
                next = PositionAt(patternDistance);
                break;
            case MovementStyleType.ConstantSpeedJumping or MovementStyleType.FreeJumping:
                if (ShouldJump(time)) StartJump(time);
                if (IsInJump(time)) next = JumpStep(time, dt);
                else next = lastPatternPoint = PositionAt(patternDistance);
                break;
        }
        Vector3 position = currentPosition + (next - lastPatternPoint);
        lastPatternPoint = next;
        return position;
    }

    /// <summary>Mirrors the course from here on, and the rest of a jump with it.</summary>
    public void ChangeDirection()
    {
        float length = RightDirection.Length();
        Vector3 side = length > 1e-5f ? RightDirection / length : default;
        jumpEnd = lastPatternPoint + Vector3.Reflect(jumpEnd - lastPatternPoint, side);
        jumpStart = lastPatternPoint + Vector3.Reflect(jumpStart - lastPatternPoint, side);
        RightDirection = -RightDirection;
    }

    private IEnumerator<Wait> MoveRoutine()
    {
        while (automatic)
        {
            Node.Position = GetNextPosition((float)Time.Now, Time.Delta);
            yield return Wait.NextFrame;
        }
    }

    private Vector3 PositionAt(float distance) => settings.MovementPattern!.PositionAt(distance, ForwadDirection, RightDirection);
}
