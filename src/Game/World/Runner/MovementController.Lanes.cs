/*
 * Keeps track of the character's lanes, points the camera at them and moves him by other means
 * than his own running. CancelJump and WarpToLane first stop his movement and then let his
 * transform glide to a fixed place. TransitionTo leaves him running instead: its routine adds the
 * way aside to Movement in each frame, writes the height directly and gives full control back at
 * the end.
 */
namespace Game;

public abstract partial class MovementController
{
    /// <summary>
    /// WarpToLane sets this before the character has arrived, so it can differ from the lane
    /// closest to his position.
    /// </summary>
    public Lane CurrentLane { get; set; }
    /// <summary>Where the last lane change ended.</summary>
    public Lane SettledLane { get; set; }
    public Lane RequestedLane { get; set; }
    public LaneLayer CurrentLayer { get; set; }

    public virtual void AdjustCameraToLane(Lane lane)
    {
        CameraController cameras = CameraController.instance!;
        switch (lane)
        {
            case Lane.Middle: cameras.ActivateMiddleCamera(); break;
            case Lane.Right: cameras.ActivateRightCamera(); break;
            case Lane.Left: cameras.ActivateLeftCamera(); break;
        }
    }

    public virtual void AdjustCameraToCurrentLane() => AdjustCameraToLane(CurrentLane);

    private protected void AdjustCameraToClosestLane() => AdjustCameraToLane(LevelController.GetClosestLane(MyTransform.Position.X));

    /// <summary>How much of a lane change lies behind the character, a little less than it was.</summary>
    private protected float WayBack(float startX, float endX)
    {
        // From X 0 to 2, a character at X 1 is halfway and gets 0.4, while at X 0.1 he keeps his
        // 0.05. A span under 0.01 counts as no way at all, which also avoids a division by zero.
        float span = MathF.Abs(endX - startX);
        float way = span < 0.01f ? 0 : MathF.Abs(MyTransform.Position.X - startX) / span;
        return way > 0.1f ? way - 0.1f : way;
    }

    public virtual void SetHighJumpStatus(bool on)
    {
        CharacterAnimator.SetBool(HasHighJumpId, on);
        MainController.SetCapeBool(HasHighJumpId, on);
    }

    /// <summary>Brings who is in the air down to what lies below him.</summary>
    public virtual void CancelJump(float duration, bool backToRunning)
    {
        // On the ground nothing happens, not even the return to running.
        if (CharacterAnimator.GetBool(OnGroundId)) return;
        ForceStopAllMovement();
        SetOnGround(true);
        // The ray starts at the middle of the standing collider, a little behind him. With the
        // ground at 0 and a surface hit at 2 he comes down to 2; without a hit he comes down to 0.
        Vector3 position = MyTransform.Position, from = position + StandCollider.Center - new Vector3(0, 0, 0.3f);
        float ground = LevelController.GetGroundYPos();
        if (Physics.Ray(from, -Vector3.UnitY, 20, LayerIds.LayerMask_Ground, out Hit hit)) ground = MathF.Max(ground, hit.Point.Y);
        SlowMotionController.MoveTransformOverTime(MyTransform, position with { Y = ground }, duration);
        if (!backToRunning) return;
        // A longer descent has to end before he runs again, so the change of state waits just as
        // long.
        if (duration <= 0.01f) SetDefaultMovementState();
        else Delay(nameof(SetDefaultMovementState), duration);
    }

    private protected void SetOnGround(bool value)
    {
        CharacterAnimator.SetBool(OnGroundId, value);
        MainController.SetCapeBool(OnGroundId, value);
    }

    public virtual void SetDefaultMovementState() => ChangeMovementState(MoveState.Running);

    public virtual void WarpToLane(Lane lane, float seconds)
    {
        Vector3 position = MyTransform.Position;
        float x = LevelController.GetLaneXPos(lane, 1);
        // Both must hold: a character who is still on his way to his current lane has to be moved.
        if (lane == CurrentLane && MathX.Approximately(position.X, x))
        {
            GameLog.Write(this, GameLogLevel.DLevel2, $"Already in target lane");
            return;
        }
        ForceStopAllMovement();
        SettledLane = CurrentLane = RequestedLane = lane;
        SlowMotionController.MoveTransformOverTime(MyTransform, position with { X = x }, seconds);
    }

    /// <summary>Leads the character over while he runs on; the handle tells when he is there.</summary>
    public RoutineHandle TransitionTo(Vector3 target) => Routines.Shared.Run(TransitionRoutine(target));

    private IEnumerator<Wait> TransitionRoutine(Vector3 target)
    {
        ControlState = ControlFlags.MovementControl;
        double startTime = Time.Now;
        // Fixed at the start: a target 20 ahead at a speed of 10 gives a duration of 2. A later
        // change of speed does not alter it.
        float duration = (target.Z - MyTransform.Position.Z) / Settings.MovementSpeed;
        Vector3 start = MyTransform.Position;
        Lane lane = CurrentLane;
        bool isLed = true;
        // Switching the controller off ends the leading as well.
        while (Enabled)
        {
            float t = (float)(Time.Now - startTime) / duration;
            Vector3 position = MyTransform.Position;
            // Who changes lane on the way is led aside by that alone.
            isLed &= CurrentLane == lane;
            // Adds what is missing to the planned line: from X 0 to 2 at half the time, a
            // character at X 0.9 gets 0.1 more. Once isLed is false it stays false, even if he
            // returns to his first lane.
            if (isLed) Movement.X += MathX.Lerp(start.X, target.X, t) - position.X;
            // Starts from the present height and not from the first one, so he closes in faster
            // towards the end.
            MyTransform.Position = position with { Y = MathX.Lerp(position.Y, target.Y, t) };
            // A distance of 0 gives no number at all.
            if (!(t < 1)) break;
            yield return Wait.NextFrame;
        }
        // The character may have died or won on the way.
        if (MainController.State != PlayerState.Dead && !LevelController.instance!.RunEnding) ControlState = ControlFlags.FullControl;
    }
}
