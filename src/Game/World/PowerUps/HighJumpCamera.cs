namespace Game;

/// <summary>Rises and sinks with a runner who would leave the picture otherwise.</summary>
internal sealed class HighJumpCamera(MainCharacterController runner)
{
    private const float Rise = 3;

    private bool raised;
    private float takeOff;

    public void Follow()
    {
        BasicRunnerController jumper = runner.BasicRunner;
        bool runs = runner.ActiveController == jumper;
        bool rises = runs && jumper.MovementState == MoveState.Jumping && jumper.JumpAngle > 0;
        if (rises == raised) return;
        raised = rises;
        // Walls and flights have heights of their own for the camera.
        if (!runs) return;
        if (rises) takeOff = runner.MyTransform.Position.Y;
        // From the top on the camera sinks. If the runner comes down somewhere else, the ground there says so.
        LevelController.instance!.RunningCameraDolly.TriggerY(rises ? takeOff + Rise : takeOff, immediate: false);
    }

    /// <summary>Follows a jump that lasts longer than the springs.</summary>
    public IEnumerator<Wait> FollowToTop()
    {
        while (raised)
        {
            yield return Wait.NextFrame;
            Follow();
        }
    }
}
