/*
 * Checks cut scenes that run on a timeline: the runner's model is lent to the scene's actor and is
 * back in place for the next run, and TimelineEvents reaches the right animators and hangs nodes
 * elsewhere without moving them. The first test goes from the menu through a level, a scene and
 * the menu into a second level. The second builds a small tree by hand and calls the events
 * directly, each step relying on what the one before left behind.
 */
using Varnel.Base;

namespace Game.Tests;

public sealed class CutSceneTests
{
    [Fact]
    public void The_runner_plays_in_his_cut_scene_and_is_whole_again_in_the_next_run()
    {
        using TestHost host = Program.StartInMenu();
        MainCharacterController player = Begin(100);
        // Looked up before the timeline starts, because after that the rig hangs below the actor
        // and no longer below the visuals.
        Node model = player.Visuals.Child("Rig")!;
        ParticleSystem dust = player.Visuals.Child("Dust")!.Get<ParticleSystem>()!;
        // A rate above zero, so that the 0 found later shows that the scene has stopped the dust.
        dust.Rate = 50;
        Node template = ResLoad.LoadNeededAsset<Node>("Timeline/" + TimelineType.Mission_1_Saving_Brannik, ".prefab", 0)!;
        ClipPlayer timeline = TimelineController.PlayTimeline(TimelineType.Mission_1_Saving_Brannik, template)!;
        Animator actor = timeline.Node.GetBelow<ObjectGlobalInfoBase>()!.Node.Get<Animator>()!;
        Assert.Equal((actor.Node, false, 100), (model.Parent, player.Visuals.Active, timeline.Node.Position.Z));
        // He stands where the cut-scene has him, however far the run has come.
        Assert.InRange(model.Position.Z, 90, 110);

        // The cage is gone and the scene tilted, but nobody in it.
        host.Run(3.5f);
        Assert.False(timeline.Node.Child(0).Active);
        Assert.True(actor.State().Is("Airings"));
        Assert.Equal(0, dust.Rate);
        // The actor stands upright on the ground although the timeline's node is tilted by 15
        // degrees, where the Y of its up direction is cos 15°, about 0.966.
        Assert.Equal((1, 0), (actor.Node.Up.Y, actor.Node.Position.Y));
        Assert.Equal(MathF.Cos(15 * MathF.PI / 180), timeline.Node.Up.Y, 0.001f);

        Main.instance!.loadMenu("", GameState.MainMenu);
        host.Arrive();
        player = Begin(0);
        Assert.True(player.Visuals.Active && player.Visuals.Child("Rig") != null);

        MainCharacterController Begin(float z)
        {
            host.OpenStillLevel().SetupPlayer();
            // Moved by hand, so that z = 100 stands for a run that has already come far.
            LevelController.instance!.MainCharacterController.MyTransform.Position = new Vector3(0, 0, z);
            return LevelController.instance.MainCharacterController;
        }
    }

    [Fact]
    public void Signals_reach_whom_they_mean_and_move_things_without_a_jerk()
    {
        using TestHost host = Program.StartInMenu();
        Controller controller = ResLoad.LoadNeededAsset<Controller>("Controllers/Balloon", ".controller", 0)!;
        Node root = new("Scene") { Position = new Vector3(0, 0, 7) }, side = new("Side", root);
        Node target = new("Target", root) { LocalPosition = Vector3.UnitX };
        (Animator above, Animator own, Animator hidden) = (Make(root), Make(side), Make(new Node("Hidden", side)));
        hidden.Node.Active = false;
        TimelineEvents events = side.Add<TimelineEvents>();

        own.SetTrigger("Forward");
        // SetTrigger clears what was set on its own animator before: Forward is gone once Idle is
        // set.
        events.SetTrigger("Idle");
        Assert.Equal((false, true), (own.GetBool("Forward"), own.GetBool("Idle")));
        // Reaches its own node and those below it, even the inactive one, but not the one above.
        events.SetTriggerForChildren("Forward");
        Assert.Equal((false, false), (above.GetBool("Forward"), own.GetBool("Idle")));
        Assert.Equal((true, true), (own.GetBool("Forward"), hidden.GetBool("Forward")));
        // Starts from the root but leaves out the inactive animator, and Forward stays set beside
        // Idle.
        events.SetTriggerForAllAnimators("Idle");
        Assert.Equal((true, true, false), (above.GetBool("Idle"), own.GetBool("Idle"), hidden.GetBool("Idle")));
        Assert.True(own.GetBool("Forward"));

        events.target = target;
        events.SetParentToTarget();
        // The target lies one unit aside, yet the node keeps its place in the world, which is
        // still that of the root.
        Assert.Equal((target, root.Position), (side.Parent, side.Position));
        events.SetParentToRoot();
        Assert.Equal((root, root.Position), (side.Parent, side.Position));
        events.childObject = hidden.Node;
        // With a child object given, that one is moved and the node itself stays; with neither
        // child nor target, the node itself loses its parent.
        events.SetObjectToTarget();
        Assert.Equal((target, root), (hidden.Node.Parent, side.Parent));
        (events.childObject, events.target) = (null, null);
        events.SetObjectToTarget();
        Assert.Equal((null, root.Position), (side.Parent, side.Position));

        Animator Make(Node node)
        {
            Animator animator = node.Add<Animator>();
            animator.Controller = controller;
            return animator;
        }
    }
}
