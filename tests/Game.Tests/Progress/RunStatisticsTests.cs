/*
 * Tests how a run measures its mission, where it starts and what stays of it. Begin puts the
 * current run into mission mode and returns the mission itself, so that a test can still change it
 * before loadLevel reads it. The statistics belong to the running game and are looked up anew at
 * each use, as a second start has its own.
 */
namespace Game.Tests;

public sealed class RunStatisticsTests
{
    private static RunStatistics Run => Main.instance!.RuntimeStatisticsValues;

    [Fact]
    public void Letters_count_where_they_stand_in_the_word()
    {
        using TestHost host = Program.StartInMenu();
        Mission mission = Begin(MissionGoal.Collect_Letters);
        mission.TargetString1 = "ABBA";
        Main.instance!.loadLevel();
        host.Arrive();
        // One letter at its place in the word. ABBA has two Bs, but only the place that is filled
        // counts, so the progress is 1 of 4. The level must have arrived before, as its controller
        // holds the letters.
        LevelController.instance!.energyController.lettersCollected = new(" B  ");
        // An index of -1 means the mission of the run. One that doesn't exist, like 999 below, has
        // a target of 0.
        Assert.Equal(4, Run.GetMissionTarget(-1, previous: false));
        Assert.Equal(0, Run.GetMissionTarget(-1, previous: true));
        Assert.Equal(1, Run.GetMissionProgress(-1, previous: false));
        Assert.Equal(0, Run.GetMissionTarget(999, previous: false));
        Run.PlayMode = PlayMode.free_run;
        // In a free run the mission set before no longer counts.
        Assert.Equal(0, Run.GetMissionProgress(-1, previous: false));
    }

    [Fact]
    public void A_mission_that_goes_on_from_run_to_run_remembers_where_this_one_began()
    {
        using TestHost host = Program.StartInMenu();
        Mission mission = ResLoad.instance!.missionsAsset.Missions.First(one => one.MissionGoal == MissionGoal.Grind_Banknotes);
        mission.progress = 7;
        Begin(MissionGoal.Grind_Banknotes);
        // Changed after the start, so it must not move the 7 that was noted when the mission was
        // set.
        mission.progress = 9;
        GameStateFlags.AddRunStatistic(StatId.CountMissionItemCollected, 2);
        Assert.Equal(7, Run.GrindProgressAtStart);
        // Progress is what this run has collected, not the total of the mission.
        Assert.Equal(2, Run.GetMissionProgress(-1, previous: false));
        Run.ResetRunResult();
        Assert.Null(SlowMotionController.CurrentMission);

        // With all its stars it isn't won by the first thing that he finds.
        (mission.progress, mission.completion) = (100, 3);
        Begin(MissionGoal.Grind_Banknotes);
        // The start is put at 50 and not at the full 100.
        Assert.Equal(50, Run.GrindProgressAtStart);
    }

    [Fact]
    public void A_free_run_that_ends_with_the_window_keeps_its_distance()
    {
        using TempFolder folder = new();
        using (Program.StartInMenu(folder.Path))
        {
            // Nothing is saved by hand here; the end of the first host has to store the 321 as the
            // best distance.
            Run.PlayMode = PlayMode.free_run;
            GameStateFlags.AddRunStatistic(StatId.FreeRunDistanceRunned, 321);
        }
        using TestHost next = Program.StartInMenu(folder.Path);
        Assert.Equal(321, MainBase.UserDataInstance.getInt(SaveItemId.BestScore_FreeRun));
    }

    /// <summary>
    /// Without a wish the run starts in the mini town. A site that is unlocked is reached by a
    /// leap; Plante is asked for but not unlocked here, so the run falls back to the mini town.
    /// </summary>
    [Theory]
    [InlineData(SiteMask.None, Site.MiniScene_MiniTown, LevelStartType.RotateCameraAndRunToTargetSite)]
    [InlineData(SiteMask.SweetTown, Site.MiniScene_SweetTown, LevelStartType.TeleportToTargetSite)]
    [InlineData(SiteMask.Plante, Site.MiniScene_MiniTown, LevelStartType.RotateCameraAndRunToTargetSite)]
    public void A_run_begins_where_its_mission_and_the_player_allow(SiteMask mission, Site site, LevelStartType way)
    {
        using TestHost host = Program.StartInMenu();
        // A leap takes somebody who can fly.
        Settings.Features!.disableSuperHero = false;
        Array.Fill(ResLoad.instance!.SiteTemplates, new SiteTemplate());
        if (mission == SiteMask.SweetTown) MainBase.UserDataInstance.setFlag(SaveFlagId.Site_SweetTown_Unlocked, true);
        // The restriction is written after the mission was set but before the level is loaded,
        // which is when the site is chosen.
        Begin(MissionGoal.Run_Distance).SiteRestrictions = mission;
        Main.instance!.loadLevel();
        Assert.Equal((site, way), (Run.levelStartingSite, Run.levelStartType));
    }

    private static Mission Begin(MissionGoal goal)
    {
        Mission[] missions = ResLoad.instance!.missionsAsset.Missions;
        // Takes the first mission with this goal. If there is none the index is -1, and the read
        // at the end throws at the latest.
        int index = Array.FindIndex(missions, mission => mission.MissionGoal == goal);
        Run.PlayMode = PlayMode.mission;
        Run.SetMission(index);
        return missions[index];
    }
}
