/*
 * Holds one movement, which TweenList steps in place once a frame. The first Step after the delay
 * lets Begin record the start; each Step then works out the share of time gone by and Show writes
 * the pose from the recorded start, so that rounding does not add up over the frames.
 */
namespace Engine;

/// <summary>A movement under way.</summary>
internal struct TweenRun(TweenKind kind, Node node, float seconds, in TweenOptions options)
{
    private readonly double begins = Time.Now + options.Delay;
    private readonly Curve? ease = options.Ease;
    private readonly Vector3? given = options.From;
    private Quaternion turned;
    private bool begun;

    /// <summary>0 once the movement has ended.</summary>
    public long Id;
    public readonly Action? Done = options.Done;
    public int Axis;
    public float Degrees;
    public Vector3 From, Leaving, Reaching, To;

    /// <summary>Moves the node to where it belongs now. False when it has arrived or is gone.</summary>
    public bool Step(double now, out bool arrived)
    {
        arrived = false;
        // False without arrived ends the run, and TweenList then leaves out the call at the end.
        if (node == null) return false;
        if (now < begins) return true;
        if (!begun) Begin();
        // Begun at 10 and lasting 2 seconds, it is at 0.25 when now is 10.5. A length of 0 or less
        // arrives at once.
        float part = seconds > 0 ? (float)Math.Min((now - begins) / seconds, 1) : 1;
        arrived = part >= 1;
        Show(ease is null ? part : ease.At(part));
        return !arrived;
    }

    private void Begin()
    {
        begun = true;
        turned = node.LocalRotation;
        // The four points of an arc were set when the run was made; the start from the options is
        // not used.
        if (kind == TweenKind.Path) return;
        From = given ?? (kind == TweenKind.Scale ? node.LocalScale : node.Position);
    }

    private readonly void Show(float t)
    {
        switch (kind)
        {
            case TweenKind.Move:
                node.Position = Vector3.Lerp(From, To, t);
                break;
            case TweenKind.MoveAxis:
                // Read anew each time, so that the other two axes keep what other movements give
                // them.
                Vector3 place = node.Position;
                place[Axis] = MathX.LerpFree(From[Axis], To[Axis], t);
                node.Position = place;
                break;
            case TweenKind.Scale:
                node.LocalScale = Vector3.Lerp(From, To, t);
                break;
            case TweenKind.Turn:
                // The angle grows, not a blend of two rotations, so several rounds work: 720
                // degrees at t = 0.25 give 180.
                node.LocalRotation = turned * Quaternion.CreateFromAxisAngle(To, Degrees * t * MathX.DegToRad);
                break;
            default:
                // A cubic Bézier curve: at t = 0.5 the four points weigh 1/8, 3/8, 3/8 and 1/8.
                float s = 1 - t;
                node.LocalPosition = From * (s * s * s) + Leaving * (3 * s * s * t) + Reaching * (3 * s * t * t) + To * (t * t * t);
                break;
        }
    }
}
