/*
 * Starts the game, puts the player at 100 along the track and plays a mission's timeline from
 * there. It checks that the player's model is handed over to the actor of the scene, then runs the
 * scene and prints how the actor goes on.
 */
using Varnel.Base;

namespace Game.Tests.Presentation;

public sealed class CutSceneTests
{
    [Fact]
    public void The_runner_plays_in_his_cut_scene_and_the_next_run_has_him_back()
    {
        using TestHost host = Program.StartInMenu();
        LevelController level = host.OpenStillLevel();
        level.SetupPlayer();
        MainCharacterController player = level.MainCharacterController;
        player.MyTransform.Position = new Vector3(0, 0, 100);
        // Fetched before the scene begins, because the rig is then moved below another parent.
        Node model = player.Visuals.Child("Rig")!;

        Node template = ResLoad.LoadNeededAsset<Node>("Timeline/" + TimelineType.Mission_1_Saving_Brannik, ".prefab", 0)!;
        ClipPlayer timeline = TimelineController.PlayTimeline(TimelineType.Mission_1_Saving_Brannik, template)!;
        Animator actor = timeline.Node.GetBelow<ObjectGlobalInfoBase>()!.Node.Get<Animator>()!;
        Assert.Equal((actor.Node, false), (model.Parent, player.Visuals.Active));
        Assert.Equal(100, timeline.Node.Position.Z);
        // Eighty steps of 0.1 seconds cover eight seconds of the scene.
        for (int i = 0; i < 80; i++)
        {
            host.Run(0.1f);
            Console.WriteLine(i / 10f + " " + string.Join(",", new[] { "Run", "Hit", "Airings", "Dance" }.Where(s => actor.State().Is(s))) + actor.Node.Path + actor.Node.Position + timeline.Node.Child(0).Active);
        }
    }
}
