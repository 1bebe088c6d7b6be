/*
 * Follows a won run from the target to the result: a star panel for the first two targets, then
 * the celebration on the middle lane and the game-over panel. Nobody runs the whole way for it;
 * one test sets the distance as an energy value, and two call WinConditionReached where the place
 * matters. These need a host with a full level, while the last test uses a Track to watch a single
 * object shrink. Hints and hits that could disturb a run are switched off before it, by save
 * flags, invulnerability or the Immortal setting.
 */
namespace Game.Tests;

public sealed class VictoryTests
{
    [Fact]
    public void Two_targets_bring_stars_and_the_third_ends_the_run_with_its_result()
    {
        using TestHost host = Program.StartInMenu();
        MainBase.UserDataInstance.setFlag(SaveFlagId.FirstCollisionDone, true);
        // The tutorial is ended and its flag set before the mission starts, since a hint would
        // stop the time that the waits below depend on.
        TutorialSystem.instance!.Done();
        MainBase.UserDataInstance.setFlag(SaveFlagId.TutorialDone, true);
        host.StartMission(0);
        LevelController level = LevelController.instance!;
        MainCharacterController player = level.MainCharacterController;
        GUIPanels panels = GUIPanels.instance!;
        // Nobody steers him past the obstacles.
        player.SetInvulnerable(1000);

        // The texts name the target that follows the one just reached: the first panel shows 300
        // m, the second 500 m.
        foreach (string next in new[] { "300 m", "500 m" })
        {
            // The value is asked for anew in each round, because the same call gives the next
            // target once a star is won.
            Reach(DataHandler.instance!.GetMissionTargetValue(0));
            host.Until(() => panels.isPanelActive(PanelId.UiCanvas_MissionTargetReched));
            UiCanvas_MissionTargetReched shown = panels.GetInstance<UiCanvas_MissionTargetReched>()!;
            Assert.Equal(next, shown.MissionInfoHolder.Node.GetBelow<MissionTargetInfo>()!.TargetText!.Text);
            Assert.False(level.RunEnding);
            // The panel must be gone before the next target is reached, or the wait at the top of
            // the loop would be met by the old one.
            host.Until(() => !panels.isPanelActiveOrLoading(PanelId.UiCanvas_MissionTargetReched));
            host.Run(3);
        }
        // The third target is the last, so now the game-over panel is awaited, with more time for
        // the celebration before it.
        Reach(DataHandler.instance!.GetMissionTargetValue(0));
        host.Until(() => panels.isPanelActive(PanelId.UiCanvas_GameOver), 30);
        Assert.Equal((PlayerState.Paused, Lane.Middle), (player.State, player.ActiveController.CurrentLane));
        Assert.Equal(0, player.MyTransform.Position.X, 0.01f);
        Assert.Equal(3, MissionsAsset.Find(0)!.completion);
        Assert.Equal("Mission 2", panels.GetInstance<UiCanvas_GameOver>()!.MissionCompleted_NextMissionButtonText.Text);

        // Sets the distance that the mission counts and leaves his position alone, so a target is
        // reached without running there.
        void Reach(int distance) => level.energyController.SetEnergyValue(EnergyType.Mission_Run, (float)distance);
    }

    /// <summary>Beside a ramp, on one of three, and on a tunnel's wall he runs on until there is a road for him, and nothing before the camera.</summary>
    [Theory]
    [InlineData(Site.MiniScene_MiniTown, BlockIdentifier.STREET_STUNT_001, 8, 32)]
    [InlineData(Site.Highway_MagicForest, BlockIdentifier.MAGICF_STUNT_002, 15, 32)]
    [InlineData(Site.MiniScene_FossilMuseum, BlockIdentifier.STORMD_070_A_Wal, 40, 126)]
    public void The_winner_celebrates_on_the_road(Site site, BlockIdentifier way, float wins, float road)
    {
        using TestHost host = Program.StartInMenu();
        Main.RunSite = site;
        // He must live until he comes to the block under test. The setting is taken back before he
        // wins, so that the celebration has to do without it.
        Settings.Features!.Immortal = true;
        MainBase.UserDataInstance.setFlag(SaveFlagId.StuntTutorialDone, true);
        Main.instance!.loadLevel();
        host.ArriveInRun();
        LevelController level = LevelController.instance!;
        MainCharacterController player = level.MainCharacterController;
        player.StartAutopilot();
        // The block may be an ordinary one of the site or a transition. First throws if the site
        // has neither, so a wrong row fails here and not in a later wait.
        BlockTemplate template = level.CurrentSiteTemplate!.LevelBlockInfo.Blocks.Concat(level.CurrentSiteTemplate.TransitionBlocks!.Blocks)
            .First(block => block.BlockIdentifier == way);
        // The promise is kept because it is the handle to the block: its Block is null until the
        // block is built, and its position tells where the block begins.
        BlockPromise promise = new(template);
        BlockGenerator.Queue(level.MyJobQueue, (byte)RandomStream.Default, afterCurrent: false, promise, MovementDirection.Forward);
        host.Until(() => InBlock() > wins, 40);
        // Nobody steers him on his way there, and what protected him before ends.
        player.StopAutopilot();
        Settings.Features.Immortal = false;
        player.SetInvulnerable(0.1f);
        player.WinConditionReached(DeathCause.MissionTargetReached);
        level.energyController.gameplayCanvas!.ShowRewardQueueItem(new StarsQueueItem { args = UiCanvas_MissionTargetReched.GetArgs(true, true) });
        host.Run(0.5f);
        // Who gives up now has won all the same.
        ProgressScreens.PauseRun();
        // He gives up after the win has been declared but before the run has ended. The star panel
        // and then the game-over panel must come nevertheless.
        host.Await<UiCanvas_PauseMenu>().GiveUp_Clicked();
        host.Until(() => level.RunEnding, 10);
        Assert.True(GUIPanels.instance!.isPanelActive(PanelId.UiCanvas_MissionTargetReched));
        host.Until(() => GUIPanels.instance!.isPanelActive(PanelId.UiCanvas_GameOver), 30);
        Assert.Equal((Lane.Middle, false), (player.ActiveController.CurrentLane, player.BasicRunner.IsRiding));
        Assert.Equal(ControlFlags.MovementControl, player.ActiveController.ControlState);
        // In the first row he wins just past 8 units into the block and has to celebrate at 32 or
        // later, yet still before the block ends.
        Assert.InRange(InBlock(), road, template.Length);
        // His figure has to stand at ground height, so a place on top of the ramp would fail.
        Assert.Equal(LevelController.GetGroundYPos(), player.Visuals.Position.Y, 0.01f);

        // It gives 0 until the block is built, so the wait for more than wins can't be met too
        // early.
        float InBlock() => promise.Block == null ? 0 : player.MyTransform.Position.Z - promise.Position.Z;
    }

    /// <summary>The cut-scene plays on the middle lane, wherever the thief and his pursuer have come to.</summary>
    [Fact]
    public void After_a_chase_the_confetti_flies_in_the_picture()
    {
        using TestHost host = Program.StartInMenu();
        Settings.Features!.Immortal = true;
        host.StartMission(6);
        LevelController level = LevelController.instance!;
        // The win has to come while the pursued one is off the middle lane. In the middle, the
        // positions compared at the end would be the same either way.
        host.Until(() => level.missionObject.Live() is { currentLane: not Lane.Middle }, 60);
        level.MainCharacterController.WinConditionReached(DeathCause.MissionTargetReached);
        ObjectPool? confetti = null;
        // The assignment inside the condition keeps the pool for the last check, and the wait ends
        // when at least one effect is alive.
        host.Until(() => (confetti = level.EffectPools[(int)EffectId.Effect_Win_Confetti_in_Game]) is { AliveObjects.Count: > 0 }, 30);
        // The two checks belong together: the player is away from the middle at X, yet the
        // confetti is at 0, so it doesn't follow him.
        Assert.NotEqual(0, level.MainCharacterController.MyTransform.Position.X);
        Assert.Equal(0, confetti!.AliveObjects.First!.Value.Node.Position.X);
    }

    [Fact]
    public void What_stands_around_the_winner_is_out_of_play_at_once_and_shrinks_away()
    {
        using Track track = new();
        LaneObject thing = track.Put(Lane.Middle, 5);
        // The collider must be off while the thing is still seen shrinking: at 0.1 seconds its
        // scale lies between 0.2 and 0.8, and at 0.25 seconds it is gone.
        thing.ShrinkAway();
        track.Run(0.1f);
        Assert.Equal((true, false), (thing.Node.Active, thing.MyCollider!.Enabled));
        Assert.InRange(thing.Node.LocalScale.X, 0.2f, 0.8f);
        track.Run(0.15f);
        Assert.False(thing.Node.Active);
    }
}
