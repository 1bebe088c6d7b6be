namespace Game;

/// <summary>How far the start of a run has come (<see cref="LevelController.InitializeState"/>). It only grows.</summary>
internal static class StartStep
{
    public const int
        Begun = 1,
        // The player is set up.
        PlayerSought = 20, PlayerFound = 21, EarsFollow = 22, CameraFollows = 23, TransitionFollows = 24, TransitionPlaced = 25,
        ShadowFound = 26, ShadowFollows = 27, PlayerFollowed = 28, GoalKnown = 29,
        PlayerReady = 40, BackgroundShown = 50, EntranceChosen = 80, ControllerChosen = 100, CameraUnscaled = 200,
        // The road is prepared.
        LevelReady = 300, GroundPlaced = 400, BlocksPrepared = 500, SiteShown = 600, PowerUpsDrawn = 700, MissionApplied = 800,
        CollectablesQueued = 900, MissionFound = 901, MissionThingsQueued = 910, MissionObjectLoading = 920,
        BlocksQueued = 1000,
        /// <summary>The runner has left the station, or has landed where the run begins.</summary>
        Arrived = 9000,
        Running = 10000, CoinsReady = 10010, Over = 10020;
}
