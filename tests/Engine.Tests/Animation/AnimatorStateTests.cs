/*
 * Checks how an Animator picks and times its states, which clock it follows, and what switching
 * off, wrong names and behaviours do to it. Each test takes its files from Puppet, hands them to a
 * TestHost and then builds controllers and animators, in that order, since Puppet loads through
 * ContentStore.Current. Time passes through host.Frame and host.Run, or by hand through Advance.
 * Note.Entered is static and outlives a test, so whoever reads it has to clear it first.
 */
namespace Engine.Tests.Animation;

public sealed class AnimatorStateTests
{
    /// <summary>
    /// The steps: "+X" sets a trigger or switch, "-X" resets it, "X=2" sets a number, ">X" plays a state,
    /// a number runs a frame of that many seconds. After each frame the state is noted, with a star during a blend.
    /// </summary>
    [Theory]
    [InlineData("the first that fits is taken", "Walk -> Hop : Go|Walk -> Wave : Go", "+Go 0.1 0.1", "Hop Hop")]
    [InlineData("those from any state come first", "Walk -> Hop : Go|any -> Wave : Go", "+Go 0.1", "Wave")]
    [InlineData("a trigger waits for its transition", "Walk -> Hop : On|Hop -> Wave : Go", "+Go 0.1 0.1 +On 0.1 0.1", "Walk Walk Hop Wave")]
    [InlineData("a trigger serves once", "Walk -> Hop : Go|Hop -> Walk : Back", "+Go 0.1 +Back 0.1 0.1", "Hop Walk Walk")]
    [InlineData("a trigger can be taken back", "Walk -> Hop : Go", "+Go -Go 0.1", "Walk")]
    [InlineData("one transition a frame", "Walk -> Hop : On|Hop -> Wave : On", "+On 0.1 0.1", "Hop Wave")]
    [InlineData("all conditions must hold", "Walk -> Hop : Go, Kind = 2|Walk -> Wave : Go, Kind > 2", "+Go 0.1 Kind=3 0.1", "Walk Wave")]
    [InlineData("a switch that is off", "Walk -> Hop : !On", "+On 0.1 -On 0.1", "Walk Hop")]
    [InlineData("left out of any", "any but Hop, Wave -> Rest : Go", ">Hop +Go 0.1 >Walk 0.1", "Hop Rest")]
    [InlineData("a trigger starts the same state again", "any -> Hop : Go", "+Go 0.1 0.2 +Go 0.1", "Hop Hop Hop@0.2")]
    [InlineData("a switch does not", "any -> Hop : On", "+On 0.1 0.1 0.1", "Hop Hop Hop@0.4")]
    [InlineData("the end of a clip", "Hop -> Wave : end", ">Hop 0.1 0.2 0.2 0.2", "Hop Hop Hop Wave@0.1")]
    [InlineData("a loop has no end", "Walk -> Hop : end", "0.2 0.2 0.2 0.2 0.2 0.2 0.2", "Walk Walk Walk Walk Walk Walk Walk@1.2")]
    [InlineData("a state without a clip ends at once", "Rest -> Hop : end", ">Rest 0.1", "Hop")]
    [InlineData("a trigger that is set waits for the end", "any but Hop -> Wave : Go|Hop -> Wave : end, Go",
        ">Hop +Go 0.1 0.2 0.2 0.2", "Hop Hop Hop Wave")]
    [InlineData("a blend is interrupted", "Walk -> Hop : Go, 0.5s|Hop -> Wave : Back, 0.3s",
        "+Go 0.1 +Back 0.1 0.1 0.1", "Hop* Wave* Wave* Wave")]
    [InlineData("playing ends a blend", "Walk -> Hop : Go, 0.5s", "+Go 0.1 >Wave 0.1 0.1", "Hop* Wave Wave@0.1")]
    [InlineData("speed by parameter", "", "Pace=0.5 0.2 0.2 0.2", "Walk Walk Walk@0.2")]
    public void States(string rule, string go, string steps, string expected)
    {
        MemorySource files = Puppet.Files();
        using TestHost host = new(files);
        // An empty string stands for no transitions, as in the case for speed; kept, it would
        // reach the controller as a blank rule.
        Animator animator = Puppet.Animate(Puppet.Simple(files, go.Split('|', StringSplitOptions.RemoveEmptyEntries)));
        string[] wanted = expected.Split(' ');
        int frame = 0;
        foreach (string step in steps.Split(' '))
        {
            // Triggers and switches share these calls: "-On" turns a bool off through
            // ResetTrigger, and SetFloat also sets Kind, which is declared as an int. A step with
            // neither sign nor "=" is read as seconds in the last branch.
            if (step[0] == '+') animator.SetBool(step[1..], true);
            else if (step[0] == '-') animator.ResetTrigger(step[1..]);
            else if (step[0] == '>') animator.Play(step[1..]);
            else if (step.Split('=') is [var name, var value]) animator.SetFloat(name, float.Parse(value, CultureInfo.InvariantCulture));
            else
            {
                host.Frame(float.Parse(step, CultureInfo.InvariantCulture));
                // More frames than expected words fail here with an index out of range, fewer in
                // the last assertion.
                string[] parts = wanted[frame++].Split('@');
                AnimatorState state = animator.State();
                // Rule and frame stand on both sides just so that a failure shows them. During a
                // blend Name is already that of the state blended to: "Hop*" on the way from Walk.
                Assert.Equal((rule, frame, parts[0]), (rule, frame, state.Name + (state.InTransition ? "*" : "")));
                if (parts.Length > 1) Assert.Equal(float.Parse(parts[1], CultureInfo.InvariantCulture), state.NormalizedTime, 1e-4f);
            }
        }
        Assert.Equal(wanted.Length, frame);
    }

    [Fact]
    public void Until_the_frame_moves_on_a_trigger_changes_nothing_but_advancing_by_hand_does()
    {
        MemorySource files = Puppet.Files();
        using TestHost host = new(files);
        Animator animator = Puppet.Animate(Puppet.Simple(files, "Walk -> Hop : Go"));
        host.Frame(0.1f);
        animator.SetTrigger("Go");
        Assert.True(animator.State().Is("Walk"));
        float idle = animator.State().Length;
        // Each step is as long as Walk, one second. Together they outrun Hop's 0.5 seconds, and as
        // Hop does not loop, the body rests in its last pose, y = 2.
        for (int i = 0; i < 3; i++) animator.Advance(idle);
        Assert.True(animator.State().Is("Hop"));
        Assert.Equal((0.5f, new Vector3(0, 2, 0)), (animator.State().Length, Puppet.Body(animator).LocalPosition));
    }

    [Fact]
    public void The_clock_is_the_games_or_the_real_one()
    {
        MemorySource files = Puppet.Files();
        using TestHost host = new(files);
        Controller controller = Puppet.Simple(files);
        Animator scaled = Puppet.Animate(controller), real = Puppet.Animate(controller);
        real.Unscaled = true;
        // Gets the frame that adds no time out of the way. Without it one of the two half seconds
        // would be lost, and the unscaled animator would show 0.5 instead of 1.
        host.Frame();
        Time.Scale = 0;
        host.Frame(0.5f);
        host.Frame(0.5f);
        Assert.Equal((0, 1), (scaled.State().NormalizedTime, real.State().NormalizedTime));
    }

    [Theory]
    [InlineData(false, "Walk", false)]
    [InlineData(true, "Hop", true)]
    public void Switched_off_and_on_an_animator_begins_anew_unless_it_keeps_its_state(bool keep, string state, bool on)
    {
        MemorySource files = Puppet.Files();
        using TestHost host = new(files);
        Animator animator = Puppet.Animate(Puppet.Simple(files));
        animator.KeepState = keep;
        animator.Play("Hop");
        animator.SetBool("On", true);
        host.Frame(0.2f);

        animator.Enabled = false;       // freezes, no more
        host.Frame(0.2f);
        animator.Enabled = true;
        Assert.True(animator.State().Is("Hop") && animator.GetBool("On"));

        // Disabling the component kept everything in both cases; switching the node off, here
        // through its parent, is what makes the difference. Without KeepState the animator comes
        // back in its entry state Walk, with On false again.
        Node parent = new("parent");
        animator.Node.SetParent(parent);
        parent.Active = false;
        host.Frame(0.2f);
        parent.Active = true;
        host.Frame(0.2f);
        Assert.Equal((state, on), (animator.State().Name, animator.GetBool("On")));
    }

    [Fact]
    public void Names_that_are_missing_do_nothing()
    {
        MemorySource files = Puppet.Files();
        using TestHost host = new(files);
        List<string> log = [];
        Log.Received += entry => log.Add(entry.Text);
        Animator animator = Puppet.Animate(Puppet.Simple(files));
        // Repeats do not each reach the log: of five wrong calls, three of them alike, two entries
        // are left.
        for (int i = 0; i < 3; i++) animator.SetTrigger("Fly");
        animator.Play("Fly");
        animator.Play("Hop", layer: 7);
        host.Frame();
        host.Frame();
        Assert.True(animator.State().Is("Walk"));
        Assert.Equal(default, animator.State(7));
        Assert.Equal(2, log.Count);

        Animator empty = new Node("empty").Add<Animator>();
        empty.SetTrigger("Go");
        Assert.Equal((0, 0, false), (empty.Parameters.Count, empty.State().Id, empty.GetBool("Go")));
    }

    public sealed class Note : StateBehaviour
    {
        /// <summary>
        /// Shows whether animators share a behaviour: with one Note for both, the entry of b would
        /// be written under the name of a, the first it heard from.
        /// </summary>
        private Animator? first;

        public static List<string> Entered { get; } = [];

        public override void OnEnter(Animator animator, AnimatorState state, int layer)
        {
            if (first == null) first = animator;
            Entered.Add(first.Node.Name + " " + state.Name + " " + layer.ToString(CultureInfo.InvariantCulture));
            if (state.Is("Closed")) animator.Node.RemoveNow();
        }
    }

    [Fact]
    public void Behaviours_hear_of_their_states_and_each_animator_has_its_own()
    {
        MemorySource files = Puppet.Files();
        using TestHost host = new(files, typeof(Note).Assembly);
        Note.Entered.Clear();
        Controller controller = Puppet.Controller(files, """
            {
              "parameters": { "Close": "trigger" }, "clips": { "Hop": "Hop.clip" },
              "layers": [{ "states": { "Open": { "behaviour": "Note" }, "Closing": { "clip": "Hop" }, "Closed": { "behaviour": "Note" } },
                           "go": ["Open -> Closing : Close", "Closing -> Closed : end"] }]
            }
            """);
        Animator a = Puppet.Animate(controller), b = Puppet.Animate(controller);
        (a.Node.Name, b.Node.Name) = ("a", "b");
        // Both enter Open in this frame, so the names, which Note writes down on entry, have to be
        // set before it.
        host.Frame();
        a.SetTrigger("Close");
        host.Run(0.7f, 0.1f);
        Assert.Equal(["a Open 0", "b Open 0", "a Closed 0"], Note.Entered);
        // A removed component compares equal to null, though the variable still holds the object.
        Assert.True(a == null && b != null);
    }

    public sealed class Switch : Component
    {
        public void TurnOff() => Node.Active = false;
    }

    [Fact]
    public void A_clip_that_switches_its_node_off_begins_anew_with_it()
    {
        MemorySource files = Puppet.Files();
        files["resources/Off.clip"] = """{ "length": 1, "events": [{ "t": 0.1, "call": "TurnOff" }] }""";
        using TestHost host = new(files, typeof(Note).Assembly);
        Note.Entered.Clear();
        Animator animator = Puppet.Animate(Puppet.Controller(files, """
            { "clips": { "Off": "Off.clip" }, "layers": [{ "states": { "Shown": { "clip": "Off", "behaviour": "Note" } } }] }
            """));
        animator.Node.Add<Switch>();
        host.Run(0.5f, 0.1f);
        Assert.False(animator.Node.Active);
        Assert.Single(Note.Entered);
        animator.Node.Active = true;
        // Shorter than the 0.1 seconds to the event, so the clip, begun anew, has not yet switched
        // the node off again.
        host.Frame(0.05f);
        Assert.True(animator.Node.Active);
        Assert.Equal(2, Note.Entered.Count);
    }
}
