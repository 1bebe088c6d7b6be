/*
 * Runs animators, a clip player, a camera rig with two virtual cameras, tweens and particles
 * together in rounds of 60 frames, and demands that a round allocates nothing once five have gone
 * before it.
 */
namespace Engine.Tests.Animation;

public sealed class SteadyFrameTests
{
    [Fact]
    public void Nothing_that_moves_by_itself_allocates_in_a_steady_frame()
    {
        MemorySource files = Puppet.Files();
        using TestHost host = new(files);
        Controller controller = Puppet.Simple(files, "any -> Hop : Go, 0.1s", "Hop -> Wave : end, 0.1s", "Wave -> Walk : end");
        Animator[] animators = [.. Enumerable.Range(0, 5).Select(_ => Puppet.Animate(controller))];
        ClipPlayer player = animators[0].Node.Add<ClipPlayer>();
        player.AddClip((Clip)ContentStore.Current.Load("resources/Walk.clip", null)!, "walk");
        player.Play("walk");

        Node eye = new("eye") { Position = new Vector3(0, 0, -10) };
        Camera camera = eye.Add<Camera>();
        eye.Add<CameraRig>();
        VirtualCamera[] views = [new Node("a").Add<VirtualCamera>(), new Node("b").Add<VirtualCamera>()];
        views[1].Node.Add<CameraNoise>();

        ParticleSystem sparks = new Node("sparks").Add<ParticleSystem>();
        (sparks.Rate, sparks.Loop, sparks.SharedMaterial) = (100, true, DrawnFrame.Current.Defaults.Sprite);
        DrawList list = new();
        int go = Animator.Id("Go");

        void Second()
        {
            for (int i = 0; i < 60; i++)
            {
                // Frames 0, 20 and 40 trigger animators 0, 1 and 2; the last two get no trigger
                // and stay in Walk.
                if (i % 20 == 0) animators[i / 20].SetTrigger(go);
                if (i % 30 == 0) views[i / 30].Priority++;
                if (i % 15 == 0) Tween.Move(sparks.Node, new Vector3(i, 0, 0), 0.2f);
                host.Frame(1 / 60f);
                list.Begin(camera);
                sparks.Collect(list, default);
            }
        }

        // Memory that is taken once, as lists grow or code first runs, has to be spent before the
        // measuring.
        for (int i = 0; i < 5; i++) Second();
        Assert.Equal(0, Garbage.Of(Second));
        // Shows that particles were alive, since an empty system would prove little.
        Assert.True(sparks.Count > 90);
    }
}
