/*
 * Checks that the autopilot follows triggers on a small Track, and that it gets through 5000 units
 * of a generated site without losing a glove. In the trigger tests PutTrigger lays a trigger
 * ahead, RunTo takes the runner past it, and his lane or jump is read afterwards.
 */
namespace Game.Tests;

public sealed class AutopilotTests
{
    [Fact]
    public void It_obeys_the_triggers_on_its_way()
    {
        using Track track = new();
        track.Character.StartAutopilot();
        track.Character.Node.Get<AutopilotController>()!.onlyFollowTriggers = true;
        PutTrigger(GlobalType.AI_Left_Trigger, 10);
        PutTrigger(GlobalType.AI_Jump_Trigger, 40);
        PutTrigger(GlobalType.AI_Right_Trigger, 70);
        // Left at 10 takes him to the left lane, the jump at 40 is still in progress at 42, and
        // Right at 70 brings him back to the middle.
        track.RunTo(25);
        Assert.Equal(Lane.Left, track.Runner.CurrentLane);
        track.RunTo(42);
        Assert.True(track.Runner.JumpInProgress);
        track.RunTo(85);
        Assert.Equal(Lane.Middle, track.Runner.CurrentLane);
        // With the autopilot stopped, the trigger at 100 must change nothing, so he is still in
        // the middle at 110.
        track.Character.StopAutopilot();
        track.Frame();
        PutTrigger(GlobalType.AI_Left_Trigger, 100);
        track.RunTo(110);
        Assert.Equal(Lane.Middle, track.Runner.CurrentLane);
    }

    [Theory]
    [InlineData(Site.MiniScene_MiniTown)]
    [InlineData(Site.MiniScene_SweetTown)]
    public void It_runs_through_a_whole_site_by_itself(Site site)
    {
        const int speed = 2;
        using TestHost host = Program.StartInMenu();
        Main.instance!.LevelGenerationSeed = 7;
        Main.instance.loadLevel();
        host.ArriveInRun();
        LevelController level = LevelController.instance!;
        // The mask has the single bit of this site, its number being the shift, so that the road
        // stays there; the last assertion confirms it.
        level.unlockedSitesFlag = (SiteMask)(1 << (int)site);
        if (level.CurrentSite != site) level.ChangeSite(site, teleport: true, endOfRoad: false, 0, null, insertAfterCurrent: true);
        MainCharacterController player = level.MainCharacterController;
        player.StartAutopilot();
        while (player.MyTransform.Position.Z < 5000)
        {
            // The road would make him faster.
            if (GameStateFlags.GetRunStatistic(StatId.SpeedIncreaseCount) != speed) player.SetSpeed(speed);
            host.Frame(Track.Frame60);
            Assert.Equal((PlayerState.Alive, 0), (player.State, GameStateFlags.GetRunStatistic(StatId.GlovesUsed)));
        }
        Assert.Equal(site, level.CurrentSite);
    }

    [Fact]
    public void A_mirrored_block_leads_it_to_the_other_side()
    {
        using Track track = new();
        track.Character.StartAutopilot();
        Node block = new("Block");
        // The trigger below is a child of this block, whose multiplier of -1 mirrors it: a trigger
        // for Left must lead to the right lane.
        block.Add<Block>().LaneObjectPosMult = -1;
        PutTrigger(GlobalType.AI_Left_Trigger, 10, block);
        track.RunTo(25);
        Assert.Equal(Lane.Right, track.Runner.CurrentLane);
    }

    /// <summary>
    /// A given block becomes the parent of the trigger, and without one the trigger stands alone
    /// and is not mirrored. The box is centred on the middle lane.
    /// </summary>
    private static void PutTrigger(GlobalType type, float z, Node? block = null)
    {
        Node node = new("Trigger", block) { Layer = LayerIds.layer_Trigger, Position = new Vector3(0, 0, z) };
        node.Add<BoxCollider>().Size = new Vector3(7.5f, 12, 0.5f);
        node.Add<LevelTrigger>().GlobalType = type;
    }
}
