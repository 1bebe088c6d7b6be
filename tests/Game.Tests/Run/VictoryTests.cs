/*
 * Wins missions by setting the distance run instead of covering it, and checks how the run ends.
 * The first test goes through all three targets and follows the panels; the second lets the last
 * target be reached in mid-jump. Both switch the tutorial off first and protect the runner from
 * obstacles, since otherwise the run could stop or end for other reasons.
 */
namespace Game.Tests.Run;

public sealed class VictoryTests
{
    [Fact]
    public void Two_targets_bring_stars_and_the_third_ends_the_run_with_its_result()
    {
        using TestHost host = Program.StartInMenu();
        MainBase.UserDataInstance.setFlag(SaveFlagId.FirstCollisionDone, true);
        TutorialSystem.instance!.Done();
        MainBase.UserDataInstance.setFlag(SaveFlagId.TutorialDone, true);
        host.StartMission(0);
        LevelController level = LevelController.instance!;
        MainCharacterController player = level.MainCharacterController;
        GUIPanels panels = GUIPanels.instance!;
        // Nobody steers him past the obstacles.
        player.SetInvulnerable(1000);

        foreach (string next in new[] { "300 m", "500 m" })
        {
            // The target is asked for anew each time, because reaching one moves the mission on to
            // the next.
            Reach(DataHandler.instance!.GetMissionTargetValue(0));
            host.Until(() => panels.isPanelActive(PanelId.UiCanvas_MissionTargetReched));
            UiCanvas_MissionTargetReched shown = panels.GetInstance<UiCanvas_MissionTargetReched>()!;
            // The panel already shows the target that comes next, not the one just reached.
            Assert.Equal(next, shown.MissionInfoHolder.Node.GetBelow<MissionTargetInfo>()!.TargetText!.Text);
            Assert.False(level.RunEnding);
            // The panel must be gone, and not merely loading, before the next target is reached;
            // otherwise the next wait could find the old one.
            host.Until(() => !panels.isPanelActiveOrLoading(PanelId.UiCanvas_MissionTargetReched));
            host.Run(3);
        }
        Reach(DataHandler.instance!.GetMissionTargetValue(0));
        host.Until(() => panels.isPanelActive(PanelId.UiCanvas_GameOver), 30);
        // After the third target the runner has been led to the middle lane and stopped.
        Assert.Equal((PlayerState.Paused, Lane.Middle), (player.State, player.ActiveController.CurrentLane));
        Assert.Equal(0, player.MyTransform.Position.X, 0.01f);
        Assert.Equal(3, MissionsAsset.Find(0)!.completion);

        void Reach(int distance) => level.energyController.SetEnergyValue(EnergyType.Mission_Run, (float)distance);
    }

    /// <summary>The way that he has to run ends in the middle of a jump.</summary>
    [Fact]
    public void Who_wins_above_a_hole_is_glad_on_the_road_behind_it()
    {
        using TestHost host = Program.StartInMenu();
        MainBase.UserDataInstance.setFlag(SaveFlagId.TutorialDone, true);
        TutorialSystem.instance!.Done();
        Settings.Features!.Immortal = true;
        BlockTemplate[] blocks = ResLoad.instance!.SiteTemplates[(int)Site.MiniScene_MiniTown]!.LevelBlockInfo.Blocks;
        BlockTemplate gap = Array.Find(blocks, static block => block.BlockIdentifier == BlockIdentifier.STREET_014_A_Plu)!;
        // The blocks are replaced in the site's own array, so this has to happen before
        // StartMission builds the level from it. Only the starting block remains, and a hole is
        // sure to follow.
        for (int i = 0; i < blocks.Length; i++)
            if (blocks[i].BlockType != BlockType.StartingBlock) blocks[i] = gap;
        host.StartMission(2);
        LevelController level = LevelController.instance!;
        MainCharacterController player = level.MainCharacterController;
        // The block's position plus the centre of its first trigger gives the place of the hole
        // along the road.
        float hole = level.ActiveBlocks.Find(block => block.Template == gap)!.Position.Z + gap.LevelTriggers[0].center.Z;
        host.Until(() => player.MyTransform.Position.Z > hole - 12, 20, 1 / 60f);
        // He leaves the middle lane on purpose, so that the X of 0 at the end proves that he was
        // brought back.
        player.ActiveController.MoveRight(1);
        host.Until(() => player.MyTransform.Position.Z > hole - 4.5f, 20, 1 / 60f);
        player.ActiveController.Jump(1);
        host.Until(() => player.MyTransform.Position.Z > hole, 1, 1 / 60f);
        // With two targets already counted, the infinite distance reaches the last one while he is
        // in the air.
        MissionsAsset.Find(2)!.completion = 2;
        level.energyController.SetEnergyValue(EnergyType.Mission_Run, float.PositiveInfinity);
        host.Until(static () => GUIPanels.instance!.isPanelActive(PanelId.UiCanvas_GameOver), 30, 1 / 60f);
        Vector3 place = player.MyTransform.Position;
        Assert.Equal((0, 0), (MathF.Round(place.X, 2), MathF.Round(place.Y, 2)));
        // He must stop on the ground 3 to 8 units past the trigger's centre, not above the hole.
        Assert.InRange(place.Z, hole + 3, hole + 8);
    }
}
