namespace Game;

/// <summary>Rises and sinks with a runner who would leave the picture otherwise.</summary>
internal struct HighJumpCamera
{
    private const float Rise = 3;

    private bool inAir;
    private bool raised;
    private float takeOff;

    public void Follow(MainCharacterController runner)
    {
        bool wasInAir = inAir;
        inAir = false;
        if (runner.ActiveController.Live() is not BasicRunnerController jumper) return;
        inAir = jumper.MovementState == MoveState.Jumping;
        TargetFollower dolly = LevelController.instance!.RunningCameraDolly;
        if (inAir && !wasInAir)
        {
            raised = true;
            takeOff = runner.MyTransform.Position.Y;
            dolly.TriggerY(takeOff + Rise, false);
        }
        // From the top on. If he comes down somewhere else, the ground there says so.
        else if (raised && jumper.JumpAngle <= 0)
        {
            raised = false;
            dolly.TriggerY(takeOff, false);
        }
    }
}
