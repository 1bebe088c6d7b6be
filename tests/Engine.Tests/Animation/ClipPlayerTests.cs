/*
 * Checks that a ClipPlayer writes the tracks of a clip into nodes and cameras and calls the
 * methods its events name. Hearer notes the calls it gets; Stage copies the scene that two of the
 * tests play from a prefab, while the others put a player together by hand. The frame that first
 * shows a clip shows it at 0, so after a start the clip is one frame behind the time run.
 */
namespace Engine.Tests.Animation;

public sealed class ClipPlayerTests
{
    public sealed class Hearer : Component
    {
        public List<string> Heard { get; } = [];

        public void Ring() => Heard.Add("ring");
        public void Say(string text) => Heard.Add(text);
        public void Count(int number) => Heard.Add(number.ToString(CultureInfo.InvariantCulture));
        public void Leave() => Node.Remove();
    }

    /// <summary>Acts on a click when everything has moved already.</summary>
    public sealed class Latecomer : Component
    {
        protected override void OnLate()
        {
            Node.Get<ClipPlayer>()!.Play();
            // Once is enough: left enabled, it would begin the clip again in every frame and hold
            // it at 0.
            Enabled = false;
        }
    }

    private static readonly MemorySource Files = new()
    {
        ["resources/Scene.clip"] = """
            {
              "length": 1,
              "tracks": { "Cage:active": [[0, 1], [0.5, 0]], "Close:VirtualCamera.Priority": [[0, 0], [0.5, 2147483647]],
                          "Close:VirtualCamera.FieldOfView": [[0, 20], [1, 40]], "#:active": [[0, 1]] },
              "events": [{ "t": 1, "call": "Say", "value": "end" }, { "t": 0, "call": "Ring" },
                         { "t": 0.5, "on": "Cage", "call": "Count", "value": 3 }]
            }
            """,
        ["resources/Beat.clip"] = """
            { "length": 0.5, "loop": true, "events": [{ "t": 0, "call": "Ring" }, { "t": 0.4, "call": "Say", "value": "tick" }] }
            """,
        ["resources/Stage.prefab"] = """
            { "ClipPlayer": { "Clip": "Scene.clip" },
              "children": { "Cage": {}, "Wide": { "VirtualCamera": { "Priority": 50 } }, "Close": { "VirtualCamera": {} } } }
            """,
    };

    private static (ClipPlayer Player, Hearer Hearer) Stage()
    {
        // Copied, so that a test changes nodes of its own and not those of the loaded prefab.
        Node stage = ((Node)ContentStore.Current.Load("resources/Stage.prefab", null)!).Copy();
        stage.Child("Cage")!.Add<Hearer>();
        return (stage.Get<ClipPlayer>()!, stage.Add<Hearer>());
    }

    [Fact]
    public void A_cut_scene_switches_nodes_raises_a_camera_and_calls_methods()
    {
        using TestHost host = new(Files);
        (ClipPlayer player, Hearer hearer) = Stage();
        CameraRig rig = new Node("Rig").Add<CameraRig>();
        Node cage = player.Node.Child("Cage")!;
        Assert.Equal(1, player.Duration);

        host.Run(0.5f, 0.1f);
        // The clip is at 0.4. Priority holds a key until the next one; drawn as a line from 0 to
        // 2147483647 it would have passed Wide's 50 long before.
        Assert.Equal((true, "Wide", true), (cage.Active, rig.Live!.Name, player.IsPlaying));
        host.Run(0.2f, 0.1f);
        // A float would round 2147483647 to 2147483648, which no int can hold, so the number has
        // to come through whole.
        Assert.Equal((false, "Close", int.MaxValue), (cage.Active, rig.Live.Name, rig.Live.Priority));
        // At 0.6 of the way from 20 to 40.
        Assert.Equal(32, rig.Live.FieldOfView, 1e-3f);
        host.Run(0.5f, 0.1f);
        Assert.Equal((false, 40f), (player.IsPlaying, rig.Live.FieldOfView));
        Assert.Equal(["ring", "end"], hearer.Heard);
        Assert.Equal(["3"], cage.Get<Hearer>()!.Heard);

        // Begun late in a frame it is seen in that frame, from its first moment.
        VirtualCamera close = player.Node.Child("Close")!.Get<VirtualCamera>()!;
        player.Node.Add<Latecomer>();
        host.Frame(0.1f);
        Assert.Equal((20f, 3), (close.FieldOfView, hearer.Heard.Count));
        // This frame counts in full: 20 + 0.1 * 20 = 22.
        host.Frame(0.1f);
        Assert.Equal(22, close.FieldOfView, 1e-3f);

        player.Play();
        host.Frame(0.1f);
        Assert.Equal((true, 20f, "ring"),
            (cage.Active, close.FieldOfView, hearer.Heard[^1]));
    }

    [Fact]
    public void Set_by_hand_the_time_is_shown_at_once_even_when_time_stands_still()
    {
        using TestHost host = new(Files);
        (ClipPlayer player, Hearer hearer) = Stage();
        Time.Scale = 0;
        host.Frame();
        player.Time = 0.75f;
        // No frame lies between: setting Time writes the tracks itself, and at 0.75 the key at 0.5
        // has switched Cage off.
        Assert.False(player.Node.Child("Cage")!.Active);
        host.Frame();
        host.Frame();
        Assert.Equal((0.75f, true), (player.Time, player.IsPlaying));
        // The call at 0.5, which the jump passes, is meant for the Hearer of Cage and would not
        // show in this list.
        Assert.Equal(["ring"], hearer.Heard);
    }

    [Fact]
    public void A_player_made_while_running_plays_named_clips_and_a_loop_calls_in_every_round()
    {
        using TestHost host = new(Files);
        Node node = new("dummy");
        Hearer hearer = node.Add<Hearer>();
        ClipPlayer player = node.Add<ClipPlayer>();
        Assert.Equal((false, 0.0), (player.IsPlaying, player.Duration));
        player.AddClip((Clip)ContentStore.Current.Load("resources/Beat.clip", null)!, "beat");
        player.Play("beat");
        // Reaches 1.2 seconds: rounds begin at 0, 0.5 and 1, ticks fall on 0.4 and 0.9, and the
        // next tick would come at 1.4.
        host.Run(1.3f, 0.1f);
        Assert.Equal(["ring", "tick", "ring", "tick", "ring"], hearer.Heard);

        player.Stop();
        host.Run(1);
        Assert.Equal((false, 5, 0.5), (player.IsPlaying, hearer.Heard.Count, player.Duration));
    }

    [Fact]
    public void A_call_may_remove_the_player_and_a_wrong_one_ends_nothing()
    {
        MemorySource files = new()
        {
            ["resources/End.clip"] = """
                { "length": 1, "events": [{ "t": 0, "call": "Nothing" }, { "t": 0, "on": "Nobody", "call": "Ring" },
                  { "t": 0.2, "call": "Leave" }, { "t": 0.5, "call": "Ring" }] }
                """,
        };
        using TestHost host = new(files);
        Node node = new("dummy");
        Hearer hearer = node.Add<Hearer>();
        ClipPlayer player = node.Add<ClipPlayer>();
        player.Clip = (Clip)ContentStore.Current.Load("resources/End.clip", null)!;
        player.Play();
        // The two calls at 0 find no method and no node, and the clip runs on. At 0.2 Leave
        // removes the node, so the Ring at 0.5 is not heard.
        host.Run(1, 0.1f);
        Assert.True(player == null);
        Assert.Empty(hearer.Heard);
    }
}
