namespace Bezier;

public sealed partial class MovementPatternController
{
    /// <summary>When the present or last jump began.</summary>
    public float JumpTime { get; private set; } = -3;
    /// <summary>When the last jump ended.</summary>
    public float LandingTime { get; private set; } = -2;

    // Places on the pattern; a jump takes the straight way between them.
    public Vector3 jumpStart { get; private set; }
    public Vector3 jumpEnd { get; private set; }
    public float nextJumpDistance { get; private set; }

    private bool IsInJump(float time) => JumpTime > LandingTime || time < LandingTime;
    private bool ShouldJump(float time) => !IsInJump(time) && LandingTime + settings.JumpInterval < time;

    private void StartJump(float time)
    {
        JumpTime = time;
        jumpStart = lastPatternPoint;
        patternDistance = nextJumpDistance = patternDistance + JumpLength();
        jumpEnd = PositionAt(nextJumpDistance);
    }

    private float JumpLength()
    {
        float faster = settings.JumpSpeed - settings.MovementSpeed;
        // Who jumps no faster than he is to advance never makes up for his rests.
        return settings.MovementStyle == MovementStyleType.FreeJumping || faster <= 0 ? settings.JumpDistance
            : settings.JumpSpeed * (settings.JumpInterval * settings.MovementSpeed / faster);
    }

    private Vector3 JumpStep(float time, float dt)
    {
        float whole = Vector3.Distance(jumpStart, jumpEnd);
        // A jump on the spot has landed at once.
        float progress = whole > 0 ? Vector3.Distance(jumpStart, lastPatternPoint) / whole + settings.JumpSpeed / whole * dt : 1;
        if (progress >= 1 && LandingTime < JumpTime) LandingTime = time;
        if (JumpObject != null && jumpCurve.Keys is { Count: > 0 } keys)
            JumpObject.LocalPosition = UpDirection * jumpCurve.At(progress * keys[^1].Time) * settings.JumpHeight;
        return MathX.Lerp(jumpStart, jumpEnd, progress);
    }
}
