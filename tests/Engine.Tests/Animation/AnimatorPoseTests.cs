/*
 * Checks which pose an animator gives its nodes, using the small puppet and the clips that Puppet
 * supplies. Each test sets a state or trigger, moves time on by frames of a given length and then
 * compares the body and the arm. The body rests at (5, 5, 5) and the arm at no turn. Wave moves
 * only the arm, while Walk and Hop move the body, so a body at 5 means that no clip is writing it.
 */
namespace Engine.Tests.Animation;

public sealed class AnimatorPoseTests
{
    /// <summary>
    /// Compares by distance, as adding up frame times leaves small rounding errors.
    /// </summary>
    private static void Near(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 1e-3f, "expected " + expected + ", found " + actual);

    [Fact]
    public void What_the_present_clip_leaves_alone_goes_back_to_the_template()
    {
        MemorySource files = Puppet.Files();
        using TestHost host = new(files);
        Animator animator = Puppet.Animate(Puppet.Simple(files));
        animator.Play("Wave");
        host.Frame(0.1f);
        // Wave doesn't write the body, so this is its resting place.
        Near(new Vector3(5), Puppet.Body(animator).LocalPosition);
        Near(new Vector3(0, 0, 90), Puppet.Arm(animator).LocalEuler);
        Assert.False(Puppet.Arm(animator).Active);
        host.Run(0.6f, 0.1f);
        // Wave switches the arm off at its start and on again later.
        Assert.True(Puppet.Arm(animator).Active);

        animator.Play("Walk");
        host.Frame(0.25f);
        host.Frame(0.25f);
        // The first frame after Play shows the start of the clip, so two frames of 0.25 seconds
        // lead to 0.25 and not 0.5.
        Near(new Vector3(0.25f, 0, 0), Puppet.Body(animator).LocalPosition);
        Near(Vector3.Zero, Puppet.Arm(animator).LocalEuler);

        // Found anew in the middle of a movement, the nodes still know how they rest.
        animator.Node.Active = false;
        // Walk has moved the body by now. If its place were taken as the resting one here, the
        // check for 5 below would fail.
        animator.Node.Active = true;
        animator.Play("Wave");
        host.Frame(0.1f);
        Near(new Vector3(5), Puppet.Body(animator).LocalPosition);
    }

    [Fact]
    public void A_state_without_a_clip_leaves_everything_to_code()
    {
        MemorySource files = Puppet.Files();
        using TestHost host = new(files);
        Animator animator = Puppet.Animate(Puppet.Simple(files, "Hop -> Rest : end", "Rest -> Walk : Go, 0.4s"));
        animator.Play("Hop");
        host.Run(0.8f, 0.1f);
        // Rest has no clip, so the body stays where Hop ended and doesn't return to 5.
        Near(new Vector3(0, 2, 0), Puppet.Body(animator).LocalPosition);
        Puppet.Body(animator).LocalPosition = new Vector3(0, 9, 0);
        host.Frame();
        Near(new Vector3(0, 9, 0), Puppet.Body(animator).LocalPosition);

        animator.SetTrigger("Go");      // and the blend begins where code has left it
        host.Frame(0.2f);
        // 0.2 of 0.4 seconds is half of the blend: Y is half of the 9 that code has set, and X
        // half of the 0.2 that Walk has reached.
        Near(new Vector3(0.1f, 4.5f, 0), Puppet.Body(animator).LocalPosition);
    }

    [Fact]
    public void An_interrupted_blend_goes_on_from_the_pose_that_is_shown()
    {
        MemorySource files = Puppet.Files();
        using TestHost host = new(files);
        Animator animator = Puppet.Animate(Puppet.Simple(files, "Walk -> Hop : Go, 1s", "Hop -> Wave : Back, 1s"));
        host.Frame(0.1f);
        host.Frame(0.25f);
        animator.SetTrigger("Go");
        host.Frame(0.25f);
        host.Frame(0.25f);
        Vector3 shown = Puppet.Body(animator).LocalPosition;
        // Half a second into a blend of one second, so Y is half of the 2 on which Hop ends.
        Near(new Vector3(0.125f, 1, 0), shown);
        animator.SetTrigger("Back");
        // A frame of almost no length: the new blend has hardly begun, so a jump to the pure pose
        // of Hop would show.
        host.Frame(1e-4f);
        Near(shown, Puppet.Body(animator).LocalPosition);
        host.Run(0.5f, 0.1f);
        // Half way from the shown pose to the resting place, as Wave leaves the body alone: about
        // (2.56, 3, 2.5).
        Near((shown + new Vector3(5)) / 2, Puppet.Body(animator).LocalPosition);
    }

    [Fact]
    public void Later_layers_win_for_the_values_that_their_clips_write()
    {
        MemorySource files = Puppet.Files();
        using TestHost host = new(files);
        Animator animator = Puppet.Animate(Puppet.Controller(files, """
            {
              "parameters": { "Go": "trigger" }, "clips": { "Walk": "Walk.clip", "Wave": "Wave.clip", "Hop": "Hop.clip" },
              "layers": [
                { "states": { "Walk": { "clip": "Walk" }, "Hop": { "clip": "Hop" } }, "go": ["Walk -> Hop : Go"] },
                { "states": { "Idle": {}, "Wave": { "clip": "Wave" } }, "go": ["Idle -> Wave : Go", "Wave -> Idle : end, 0.5s"] },
              ]
            }
            """));
        animator.SetTrigger("Go");      // serves both layers
        host.Frame(0.1f);
        host.Frame(0.1f);
        Assert.True(animator.State(0).Is("Hop") && animator.State(1).Is("Wave"));
        // The upper layer plays Wave, which doesn't write the body, so Hop from the lower layer
        // shows through; the arm belongs to Wave.
        Near(new Vector3(0, 0.4f, 0), Puppet.Body(animator).LocalPosition);
        Near(new Vector3(0, 0, 90), Puppet.Arm(animator).LocalEuler);
        host.Run(1.15f, 0.115f);
        // During a blend the state is already the one that is being entered.
        Assert.True(animator.State(1) is { InTransition: true, Name: "Idle" });
        // 1.25 seconds after Wave began, 0.25 of the 0.5 seconds of blending are over, so the arm
        // is half way from 90 back to 0.
        Near(new Vector3(0, 0, 45), Puppet.Arm(animator).LocalEuler);
        host.Run(0.5f, 0.1f);
        Near(Vector3.Zero, Puppet.Arm(animator).LocalEuler);
    }

    [Fact]
    public void Other_clips_on_the_same_controller_change_the_movement_only()
    {
        MemorySource files = Puppet.Files();
        using TestHost host = new(files);
        Controller plain = Puppet.Simple(files);
        Animator animator = Puppet.Animate(plain);
        animator.Play("Hop");
        animator.SetBool("On", true);
        host.Frame(0.1f);
        host.Frame(0.1f);

        // As a character brings a clip of its own, twice, so that the wrapped one is wrapped again.
        Clip leap = (Clip)ContentStore.Current.Load("resources/Leap.clip", null)!;
        // Each round wraps the controller of the round before. No clip is called Missing, so the
        // last round adds a wrapper that replaces nothing.
        foreach ((string name, Clip clip) in new[] { ("Hop", leap), ("Wave", leap), ("Missing", leap) })
        {
            OverrideController own = new(animator.Controller!);
            animator.Controller = own;
            List<ClipOverride> list = own.Overrides;
            int at = list.FindIndex(pair => pair.BaseClip.Name == name);
            if (at >= 0) list[at] = list[at] with { Override = clip };
            own.SetOverrides(list);
        }
        // Hop and Wave keep their names, by which the next round finds them, but have the length
        // of Leap.
        Assert.Equal(["Walk 1", "Hop 0.25", "Wave 0.25", "Leap 0.25", "Leap 0.25"],
            animator.Controller!.Clips.Select(clip => string.Create(CultureInfo.InvariantCulture, $"{clip.Name} {clip.Length}")));
        // Three changes of controller have kept the state and the parameter, because the states
        // beneath are the same.
        Assert.True(animator.State().Is("Hop") && animator.GetBool("On"));
        host.Frame(0.05f);
        // Well above the 2 on which Hop ends, so it is Leap that moves the body.
        Near(new Vector3(0, 4.8f, 0), Puppet.Body(animator).LocalPosition);

        animator.Controller = Puppet.Controller(files, """
            { "parameters": { "On": "bool" }, "clips": { "Wave": "Wave.clip" }, "layers": [{ "states": { "Wave": { "clip": "Wave" } } }] }
            """, "Other");
        // This controller has other states, so the animator begins anew: in its first state, and
        // with On unset although the name exists in both.
        Assert.True(animator.State().Is("Wave") && !animator.GetBool("On"));
        host.Frame();
        Near(new Vector3(5), Puppet.Body(animator).LocalPosition);
    }

    [Fact]
    public void A_file_that_only_names_other_clips_is_an_override()
    {
        MemorySource files = Puppet.Files();
        using TestHost host = new(files);
        Controller plain = Puppet.Simple(files);
        Controller own = Puppet.Controller(files, """{ "from": "Test.controller", "clips": { "Hop": "Leap.clip" } }""", "Own");
        Animator animator = Puppet.Animate(plain);
        animator.Play("Hop");
        animator.Controller = own;
        Assert.True(animator.State().Is("Hop"));
        // The state is still Hop, but its length comes from Leap.
        Assert.Equal(0.25f, animator.State().Length);
        // One entry for each clip of the base, in its order, and null where the file names no
        // other.
        Assert.Equal([null, "Leap", null], ((OverrideController)own).Overrides.Select(pair => pair.Override.Live()?.Name));
    }
}
