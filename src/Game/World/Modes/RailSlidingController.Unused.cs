// Nothing in the game calls these yet.
namespace Game;

public sealed partial class RailSlidingController
{
    private const float CrouchedHeight = 0.2f;

    internal IEnumerator<Wait> RailLaneChangeRoutine(Lane nextLane)
    {
        LaneChangeActive = true;
        // CurrentLane names the goal from the first moment, while SettledLane follows only on
        // arrival.
        CurrentLane = nextLane;
        float startX = MyTransform.Position.X, endX = LevelController.GetLaneXPos(nextLane, 1), passed;
        double startTime = Time.Now;
        do
        {
            yield return Wait.NextFrame;
            // A trigger has put the character into another lane.
            if (!LaneChangeActive) yield break;
            passed = (float)(Time.Now - startTime) / ModeSettings.LaneChangeDuration;
            // The step is measured from where the character really is, so small errors do not add
            // up. On a way from 0 to 2, a quarter of the time gives a target of 0.5; standing at
            // 0.3, he gets 0.2.
            Movement.X += MathX.Lerp(startX, endX, passed) - MyTransform.Position.X;
        }
        while (passed < 1);
        LaneChangeActive = false;
        SettledLane = nextLane;
    }

    internal IEnumerator<Wait> RailJumpRoutine()
    {
        if (MovementState == MoveState.Sliding) SetHeight(1);
        MovementState = MoveState.Jumping;
        float endY = MyTransform.Position.Y + ModeSettings.JumpHeight, progress = 0;
        double last = Time.Now;
        VerticalSpeed = JumpStartSpeed;
        // Stretches the clip over the rise and the fall together: a clip of 0.5 seconds in a jump
        // of 1 second plays at half speed.
        CharacterAnimator.SetFloat("JumpSpeed",
            AnimatorParameterCache.GetClipLength(CharacterAnimator, RunnerClips.RailJump) / JumpDuration);
        CharacterAnimator.SetTrigger(JumpId);
        while (true)
        {
            yield return Wait.NextFrame;
            float passed = (float)(Time.Now - last);
            last = Time.Now;
            // Progress covers the rise alone and reaches 1 at half the jump's duration.
            progress += passed / (JumpDuration * 0.5f);
            VerticalSpeed += passed * Gravity;
            if (progress >= 1) break;
            Movement.Y += passed * VerticalSpeed;
        }
        // Frame steps do not hit the top exactly, so the last one leads straight to endY. From
        // there the drop routine takes over with no speed.
        Movement.Y += endY - MyTransform.Position.Y;
        VerticalSpeed = 0;
        Routines.Shared.Run(RailDropRoutine(), tag: DropTag);
    }

    /// <summary>The character crouches, stays down and rises again. Who jumps or falls meanwhile stands upright at once.</summary>
    internal IEnumerator<Wait> RailSlideRoutine()
    {
        SetActiveCollider(SlideCollider);
        float standing = MyTransform.LocalScale.Y;
        for (int part = 0; part < 2; part++)
        {
            bool rises = part == 1;
            float passed;
            double startTime = Time.Now;
            do
            {
                yield return Wait.NextFrame;
                if (MovementState is MoveState.Jumping or MoveState.Dropping) yield break;
                passed = (float)(Time.Now - startTime) / SlideChangeDuration;
                // The height is scaled from the value found at the start, and the second part
                // returns to that same value.
                SetHeight(MathX.Lerp(rises ? CrouchedHeight : standing, rises ? standing : CrouchedHeight, passed));
            }
            while (passed < 1);
            if (rises) break;
            MovementState = MoveState.Sliding;
            // The two changes count towards the slide's duration: 1 second with changes of 0.2
            // leaves 0.6 to stay down. A slide shorter than both waits 0 seconds.
            yield return Wait.Seconds(MathF.Max(0, SlideDuration - 2 * SlideChangeDuration));
            if (MovementState is MoveState.Jumping or MoveState.Dropping) yield break;
        }
        MovementState = MoveState.Running;
        SetActiveCollider(StandCollider);
    }
}
