/*
 * Runs whole frames of a TestHost, with clips and prefabs held in memory, to check how animation,
 * physics, tweens, routines, layout and drawing see one another's changes. Start has to come first
 * in a test, since Copy loads from the store of the current host. Walker records in its late
 * callback what a ray meets, and DrawnPasses keeps what the frame then drew, so the two can be
 * compared.
 */
using Engine.Tests.Drawing;

namespace Engine.Tests.Host;

/// <summary>What the parts of the engine do to each other within one frame.</summary>
public sealed class FrameTests
{
    private readonly DrawnPasses drawn = new();

    public sealed class Walker : Component
    {
        [NotStored] public float Seen;
        /// <summary>
        /// Runs after the ray, so a move made here shows in the picture of the same frame but not
        /// in Seen.
        /// </summary>
        [NotStored] public Action? Late;

        public void Vanish() => Node.Child("Wall")!.Active = false;

        protected override void OnLate()
        {
            // The ray starts at z -50, so the distance less 50 is the z of the wall's front, 1
            // before its centre because the box is 2 deep. NaN stands for no hit.
            Seen = Physics.Ray(new Vector3(0, 0, -50), Vector3.UnitZ, 200, -1, out Hit hit) ? hit.Distance - 50 : float.NaN;
            Late?.Invoke();
        }
    }

    private TestHost Start() => new(new HostOptions
    {
        Graphics = drawn, Types = [typeof(Walker).Assembly],
        Content = new MemorySource
        {
            ["resources/Push.clip"] = """
                { "length": 1, "poses": { "0": { "Wall": { "at": [0, 0, 10] } }, "1": { "Wall": { "at": [0, 0, 20] } } },
                  "events": [{ "t": 0.5, "call": "Vanish" }] }
                """,
            ["resources/Push.controller"] = """
                { "clips": { "Push": "Push.clip" }, "layers": [{ "states": { "Push": { "clip": "Push" } } }] }
                """,
            ["resources/Street.prefab"] = """
                { "Walker": {}, "Animator": { "Controller": "Push.controller" },
                  "children": { "Wall": { "BoxCollider": { "Size": [1, 1, 2] }, "shapes": [{ "box": [1, 1, 2] }] } } }
                """,
            ["resources/Panel.prefab"] = """
                { "rect": { "anchor": "stretch" }, "Canvas": {}, "Raycaster": {}, "children": {
                    "Board": { "rect": { "size": [300, 0] }, "Image": {},
                      "ColumnLayout": { "Padding": [0, 5, 0, 5] }, "SizeFitter": { "FitsHeight": true },
                      "children": { "Line*2": { "rect": { "size": [100, 40] }, "UiText": { "Text": "x" } } } } } }
                """,
        },
    });

    private static Node Copy(string name) => ((Node)ContentStore.Current.Load("resources/" + name + ".prefab", null)!).Copy();

    [Fact]
    public void What_an_animator_moves_or_its_events_switch_off_is_there_or_gone_for_late_queries_and_the_picture()
    {
        using TestHost host = Start();
        new Node("Camera") { LocalPosition = new Vector3(0, 0, -50) }.Add<Camera>();
        Walker walker = Copy("Street").Get<Walker>()!;
        host.Frame(0.1f);
        // The first frame shows the clip at time 0, with the wall at 10 and its front at 9. The
        // wall moves 10 a second: 0.2 later it is at 12, and another 0.1 brings 13, drawn at 113
        // once Late has moved its parent by 100.
        Assert.Equal(9, walker.Seen, 3);
        host.Frame(0.2f);
        Assert.Equal(11, walker.Seen, 3);
        Assert.Equal(12, drawn.Passes[0].Items[0].World.Translation.Z, 3);
        walker.Late = () => walker.Node.LocalPosition = new Vector3(0, 0, 100);
        host.Frame(0.1f);
        Assert.Equal(12, walker.Seen, 3);
        Assert.Equal(113, drawn.Passes[0].Items[0].World.Translation.Z, 3);
        // This frame brings the clip to 0.5, where its event calls Vanish before the late query
        // and the drawing.
        host.Frame(0.2f);
        Assert.Equal(float.NaN, walker.Seen);
        Assert.Empty(drawn.Passes[0].Items);
        // Whatever has held the program up, the game goes on from there.
        double before = Time.Now;
        // A frame of 3 seconds moves the game's clock by 0.25 only.
        host.Frame(3);
        Assert.Equal(0.25, Time.Now - before, 3);
    }

    [Fact]
    public void A_routine_can_remove_what_a_tween_moves_and_a_tweens_end_what_plays_and_sounds()
    {
        using TestHost host = Start();
        Node coin = new("coin"), band = Copy("Street");
        bool arrived = false;
        Tween.Move(coin, Vector3.One, 0.2f, new TweenOptions(Done: () => arrived = true));
        Tween.Move(band, Vector3.One, 0.1f, new TweenOptions(Done: band.RemoveNow));
        band.Add<AudioSource>().PlayOnce(new AudioClip(new float[44100]));
        Routines.Shared.Run(RemoveLater(coin));
        // The routine removes the coin at 0.1, halfway through its tween of 0.2, so Done must not
        // be called for it.
        host.Run(0.4f, 0.1f);
        Assert.True(coin == null && band == null);
        Assert.False(arrived);
    }

    [Fact]
    public void A_panel_can_be_opened_measured_and_closed_in_one_call()
    {
        using TestHost host = Start();
        List<UiHit> hits = [];
        for (int i = 0; i < 2; i++)
        {
            Node panel = Copy("Panel");
            UiRect board = panel.Child("Board")!.Get<UiRect>()!;
            // Two lines of 40 and twice a padding of 5 give 90, and 50 with one line switched off.
            // No frame has run since the copy, so reading Size has to bring the layout up to date.
            Assert.Equal(new Vector2(300, 90), board.Size);
            board.Node.Child(0).Active = false;
            Assert.Equal(new Vector2(300, 50), board.Size);
            UiRaycast.All(new Vector2(360, 640), hits);
            panel.RemoveNow();
            UiRaycast.All(new Vector2(360, 640), hits);
            // The list is not cleared between calls: each round adds one hit while the panel is
            // open and none after its removal.
            Assert.Equal(i + 1, hits.Count);
            if (i == 0) host.Frame();
        }
        host.Frame();
        Assert.Empty(drawn.Passes);
    }

    private static IEnumerator<Wait> RemoveLater(Node node)
    {
        yield return 0.1f;
        node.RemoveNow();
    }
}
