namespace Game;

/// <summary>Sets the player, who had left the road, onto the new one.</summary>
public sealed class RestartSiteStep : JobStep
{
    private const int Attempts = 100;

    public override JobStatus Step(JobQueue queue)
    {
        LevelController level = LevelController.instance!;
        level.PlayerOutsideOfBoundsDistance = 0;
        level.MainCharacterController.MoveToSafeContinueSpot(Attempts);
        return JobStatus.Done;
    }
}
