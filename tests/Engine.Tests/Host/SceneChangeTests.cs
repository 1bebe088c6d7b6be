/*
 * Asks for the next scene from one kind of callback at a time and checks that it stands alone
 * afterwards. The test loads First, writes the name of the case into Leaver.Place and starts a
 * delay, routines, a tween, a message, a tap and a pause for every case alike. They end in Leave,
 * which loads Next only when its own name is the one in Place.
 */
using Engine.Tests.Drawing;

namespace Engine.Tests.Host;

/// <summary>The next scene may be asked for from anywhere.</summary>
public sealed class SceneChangeTests
{
    public sealed class Leaver : Component
    {
        [NotStored] public string Place = "";

        public void InClip() => Leave("clip");
        public void InAnimation() => Leave("animation");
        public void InDelay() => Leave("delay");
        public void InMessage() => Leave("message");

        /// <summary>
        /// The first wait makes the request come from a routine that is already under way; the
        /// second leaves that routine unfinished when its scene goes.
        /// </summary>
        public IEnumerator<Wait> Steps(string place)
        {
            yield return Wait.NextFrame;
            Leave(place);
            yield return Wait.NextFrame;
        }

        public void Leave(string place)
        {
            if (place != Place) return;
            // Emptied before the load, so only one request is made however often the callback
            // comes. The clip, for one, calls InClip twice at time 0.
            Place = "";
            Scenes.Load("Next");
        }

        protected override void OnStart() => Leave("start");
        protected override void OnFrame() => Leave("frame");
        protected override void OnLate() => Leave("late");
        protected override void OnGui() => Leave("gui");
        protected override void BeforeCull() => Leave("cull");
        protected override void BeforeRender() => Leave("render");
        protected override void AfterRender() => Leave("done");
        protected override void OnPause(bool paused) => Leave("pause");
        protected override void OnDisable() => Leave("disable");
        protected override void OnDestroy() => Leave("destroy");
    }

    /// <summary>
    /// Next uses the same controller as First, so there the clip calls InAnimation on a node
    /// without a Leaver.
    /// </summary>
    private static readonly MemorySource Content = new()
    {
        ["builtin/First.scene"] = """
            { "nodes": {
                "Leaver": { "Leaver": {}, "Camera": {},
                  "ClipPlayer": { "Clip": "Clip.clip" }, "Animator": { "Controller": "Play.controller" } },
                "Events": { "EventSystem": {}, "PointerModule": {} },
                "Panel": { "rect": {}, "Canvas": {}, "Raycaster": {}, "Image": {}, "Button": {} },
                "Rest": { "Camera": { "Depth": 1 }, "shapes": [{ "box": [1, 1, 1] }], "BoxCollider": {}, "AudioSource": {},
                  "ParticleSystem": { "Rate": 9 } } } }
            """,
        ["builtin/Next.scene"] = """{ "nodes": { "Next": { "Camera": {}, "Animator": { "Controller": "Play.controller" } } } }""",
        ["resources/Clip.clip"] = """{ "length": 1, "events": [{ "t": 0, "call": "InClip" }, { "t": 0, "call": "InClip" }] }""",
        ["resources/Play.clip"] = """
            { "length": 1, "tracks": { "#:active": [[0, 1]] }, "events": [{ "t": 0.1, "call": "InAnimation" }] }
            """,
        ["resources/Play.controller"] = """
            { "clips": { "Play": "Play.clip" }, "layers": [{ "states": { "Play": { "clip": "Play" } } }] }
            """,
    };

    [Theory]
    [InlineData("start"), InlineData("frame"), InlineData("delay"), InlineData("routine"), InlineData("tween"), InlineData("clip")]
    [InlineData("animation"), InlineData("late"), InlineData("late routine"), InlineData("cull"), InlineData("render"), InlineData("done")]
    [InlineData("gui"), InlineData("pause"), InlineData("message"), InlineData("disable"), InlineData("destroy"), InlineData("button")]
    [InlineData("quit")]
    public void The_next_scene_stands_alone_wherever_it_was_asked_for(string place)
    {
        using TestHost host = new(new HostOptions { Content = Content, Types = [typeof(Leaver).Assembly], Graphics = new DrawnPasses() });
        // No frame is running, so the scene has to be there on return: the next lines look up
        // parts of it.
        Scenes.Load("First");
        Leaver leaver = Scenes.First<Leaver>()!;
        Button button = Scenes.First<Button>()!;
        leaver.Place = place;
        leaver.Delay(nameof(leaver.InDelay), 0.1f);
        leaver.Run(leaver.Steps("routine"));
        // Runs with the shared routines instead of the leaver's own, and in the late part of the
        // frame.
        Routines.Shared.Run(leaver.Steps("late routine"), Segment.Late);
        Tween.Move(leaver.Node, Vector3.One, 0.1f, new TweenOptions(Done: () => leaver.Leave("tween")));
        Messages.Send("Leaver", nameof(leaver.InMessage), "");
        button.Clicked += () => leaver.Leave("button");
        // This is the middle of a screen of 720 by 1280, where the button lies.
        host.Tap(new Vector2(360, 640));
        host.Pause(true);
        host.Pause(false);
        // Long enough for the delay, the tween and the animation's event, which are due at 0.1.
        host.Run(0.2f);
        // Where nothing else was asked for, this is the change itself, and its last callbacks ask for another one.
        if (leaver != null) Scenes.Load("Next");
        host.Run(0.1f);
        // First had several roots and two cameras, so something left over, or Next loaded twice,
        // would show in these two checks.
        Assert.Equal("Next", Assert.Single(Scenes.Roots).Name);
        Assert.Single(DrawnFrame.Current.Cameras);
    }
}
