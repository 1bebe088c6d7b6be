/*
 * Makes a road of nothing but holes after its first block, brings the runner into the air over one
 * of them and ends his mission there, once by winning and once by lack of energy. JumpOver does
 * the shared part and returns the middle of the hole, from which the tests measure where he ends
 * up. In both cases that must be beyond the gap.
 */
namespace Game.Tests;

/// <summary>What happens to a runner in the middle of a jump over a hole that all lanes have.</summary>
public sealed class HoleTests : IDisposable
{
    private const float Frame60 = 1 / 60f;
    private readonly TestHost host = Program.StartInMenu();

    private static LevelController Level => LevelController.instance!;
    private static MainCharacterController Player => Level.MainCharacterController;

    public void Dispose() => host.Dispose();

    [Fact]
    public void Who_wins_there_is_glad_on_the_road_behind_it()
    {
        float hole = JumpOver(mission: 2);
        // Two stars are already there, so reaching the last target at once wins the mission in
        // mid-air.
        MissionsAsset.Find(2)!.completion = 2;
        Level.energyController.SetEnergyValue(EnergyType.Mission_Run, float.PositiveInfinity);
        host.Until(static () => GUIPanels.instance!.isPanelActive(PanelId.UiCanvas_GameOver), 30, Frame60);
        Vector3 place = Player.MyTransform.Position;
        // He jumped from a side lane and must stand in the middle one, on the ground.
        Assert.Equal((0, 0), (MathF.Round(place.X, 2), MathF.Round(place.Y, 2)));
        Assert.InRange(place.Z, hole + 3, hole + 8);
    }

    [Fact]
    public void Whose_energy_is_used_up_there_falls_on_the_road_behind_it()
    {
        float hole = JumpOver(mission: 5);
        // He was immortal to get here for sure. Now the empty battery has to be able to kill him.
        Settings.Features!.Immortal = false;
        Level.energyController.SetEnergyValue(EnergyType.Mission_Refill_Timed, 0f);
        host.Until(static () => Player.State == PlayerState.Dead, 3, Frame60);
        // He dies in the air, so he gets a second to come down.
        host.Run(1, Frame60);
        Assert.InRange(Player.MyTransform.Position.Z, hole + 3, hole + 12);
    }

    /// <returns>The middle of the hole. The runner is just there.</returns>
    private float JumpOver(int mission)
    {
        MainBase.UserDataInstance.setFlag(SaveFlagId.TutorialDone, true);
        TutorialSystem.instance!.Done();
        Settings.Features!.Immortal = true;
        BlockTemplate[] blocks = ResLoad.instance!.SiteTemplates[(int)Site.MiniScene_MiniTown]!.LevelBlockInfo.Blocks;
        BlockTemplate gap = Array.Find(blocks, static block => block.BlockIdentifier == BlockIdentifier.STREET_014_A_Plu)!;
        // Changes the templates that the road is built from, so it has to happen before the
        // mission starts. The starting block stays, to give him ground to run on.
        for (int i = 0; i < blocks.Length; i++)
            if (blocks[i].BlockType != BlockType.StartingBlock) blocks[i] = gap;
        host.StartMission(mission);
        // The trigger's centre is relative to its block, so the block's position is added.
        float hole = Level.ActiveBlocks.Find(block => block.Template == gap)!.Position.Z + gap.LevelTriggers[0].center.Z;
        // From 12 to 4.5 before the hole he has 7.5 to finish the lane change before he jumps.
        RunTo(hole - 12);
        Player.ActiveController.MoveRight(1);
        RunTo(hole - 4.5f);
        Player.ActiveController.Jump(1);
        RunTo(hole);
        return hole;
    }

    /// <summary>
    /// Stops at the first frame past z, so he may be up to one frame's way beyond it.
    /// </summary>
    private void RunTo(float z) => host.Until(() => Player.MyTransform.Position.Z > z, 20, Frame60);
}
