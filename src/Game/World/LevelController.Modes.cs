namespace Game;

public sealed partial class LevelController
{
    public GameMode CurrentGameMode { get; set; }
    // Nothing reads these times yet.
    public float timeLastInSuperHero { get; set; } = float.NegativeInfinity;
    public float timeLastTeleport { get; set; } = float.NegativeInfinity;

    /// <summary>Enters another way of moving; the change takes that much of the road.</summary>
    public void ChangeGameMode(GameMode mode, float distance)
    {
        if (mode == CurrentGameMode) return;
        if (mode == GameMode.SuperHero)
        {
            // A run that begins with a landing needs no launch pad for it.
            if (Settings.Features!.IgnoreCollectables && InitializeDone) return;
            if (FirstPersonSkill.FirstPersonActive) EndFirstPerson();
            energyController.paused = true;
        }
        CurrentGameMode = mode;
        MainCharacterController.CheckGameMode(distance);
    }

    /// <summary>Goes back to running.</summary>
    public void EndGameMode(float distance)
    {
        if (CurrentGameMode == GameMode.Default) return;
        if (CurrentGameMode == GameMode.SuperHero) energyController.paused = false;
        CurrentGameMode = GameMode.Default;
        MainCharacterController.CheckGameMode(distance);
    }

    /// <summary>Ends the view through the runner's eyes: a flight has its own cameras.</summary>
    private static void EndFirstPerson()
    {
        FirstPersonSkill.FirstPersonActive = false;
        ItemAsset? item = ResLoad.instance!.FindItemAsset(GlobalType.Skill_FirstPerson);
        if (item != null) ((GameSkill)item.SkillGroups[0].Skills[0]).Elapsed = float.PositiveInfinity;
    }

    /// <summary>Begins another road, which waits until <see cref="LevelRestartJob.PausedState1"/> is cleared.</summary>
    public SuperHeroLandingJob StartSuperHeroLanding()
    {
        LevelRestartJob.PausedState1 = true;
        SuperHeroLandingJob job = new();
        MyJobQueue.AddJob(job.WithRandomIndex((byte)RandomStream.BasicRunnerController), afterCurrent: false);
        return job;
    }
}
