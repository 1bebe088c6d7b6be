/*
 * Checks what AnimatorParameterCache knows of a controller's parameters and clips, and how clips
 * are replaced by name. The constructor loads a controller from files in memory and gives it to a
 * new animator. xUnit makes a new instance of the class for each test, so values set on the
 * animator in one test don't reach the next. The loader host has to exist before the controller is
 * loaded, and Dispose ends it.
 */
namespace Game.Tests;

public sealed class AnimatorParameterTests : IDisposable
{
    /// <summary>
    /// The defaults in Test.controller are the values expected after a reset. The clips differ in
    /// length, 2 and 0.5, so that a replaced clip can be told by its length.
    /// </summary>
    private readonly MemorySource files = new()
    {
        ["resources/Walk.clip"] = """{ "length": 2, "poses": { "0": { "": { "at": [0, 0, 0] } } } }""",
        ["resources/Hop.clip"] = """{ "length": 0.5, "poses": { "0": { "": { "at": [0, 1, 0] } } } }""",
        ["resources/Test.controller"] = """
            { "parameters": { "Go": "trigger", "Back": "trigger", "On": "bool true", "Kind": "int 3", "Pace": "float 1.5" },
              "clips": { "Walk": "Walk.clip", "Hop": "Hop.clip" },
              "layers": [{ "entry": "Walk", "states": { "Walk": { "clip": "Walk" } } }] }
            """,
    };

    private readonly LoaderHost game;
    private readonly Animator animator;

    public AnimatorParameterTests()
    {
        game = new LoaderHost(files);
        animator = new Node("Figure").Add<Animator>();
        animator.Controller = ResLoadBase.LoadNeededAsset<Controller>("Test", ".controller", 0);
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void Parameters_go_back_to_where_the_controller_has_them()
    {
        animator.SetTrigger("Go");
        animator.SetBool("On", false);
        animator.SetInt("Kind", 9);
        animator.SetFloat("Pace", 9);
        // Only triggers are cleared here: Go is off again, but Kind keeps its 9.
        AnimatorParameterCache.ResetTriggers(animator);
        Assert.Equal((false, 9), (animator.GetBool("Go"), animator.GetInt("Kind")));
        animator.SetTrigger("Back");
        // This clears triggers as well and puts the other kinds back to the controller's values,
        // so On becomes true again and not simply false.
        AnimatorParameterCache.ResetToDefaults(animator);
        Assert.Equal((false, true, 3, 1.5f),
            (animator.GetBool("Back"), animator.GetBool("On"), animator.GetInt("Kind"), animator.GetFloat("Pace")));
    }

    [Theory]
    [InlineData("Go", true, true)]
    [InlineData("On", false, true)]
    [InlineData("Pace", false, true)]
    [InlineData("Nothing", false, false)]
    public void Only_triggers_count_as_triggers(string name, bool trigger, bool parameter)
    {
        Assert.Equal(trigger, AnimatorParameterCache.HasTrigger(animator, name));
        Assert.Equal(parameter, AnimatorParameterCache.HasParameter(animator, name));
        // An animator without a controller has no parameters, and asking it must not throw.
        Assert.False(AnimatorParameterCache.HasParameter(new Node("Bare").Add<Animator>(), name));
    }

    [Fact]
    public void A_controller_is_read_once_and_forgotten_when_too_many_follow()
    {
        AnimatorParameterSet first = AnimatorParameterCache.GetParameterSet(animator);
        Controller shared = animator.Controller!;
        // Each OverrideController counts as a controller of its own, though all stand on the same
        // one. After 40 of them the first set is still kept.
        for (int i = 0; i < 40; i++)
        {
            animator.Controller = new OverrideController(shared);
            AnimatorParameterCache.GetParameterSet(animator);
        }
        animator.Controller = shared;
        Assert.Same(first, AnimatorParameterCache.GetParameterSet(animator));
        // The 41st pushes the first set out. Having been asked for just before does not save it,
        // so nobody may rely on getting the same set object for good.
        animator.Controller = new OverrideController(shared);
        AnimatorParameterCache.GetParameterSet(animator);
        animator.Controller = shared;
        Assert.NotSame(first, AnimatorParameterCache.GetParameterSet(animator));
    }

    [Fact]
    public void A_clip_takes_the_place_of_the_one_that_it_is_named_for()
    {
        OverrideController controller = new(animator.Controller!);
        AnimationClipOverrides clips = new(2);
        clips.AddRange(controller.Overrides);
        // The list has one pair for each clip of the controller, in its order: index 1 is Hop. A
        // replacement of null means that the clip plays as it is.
        Clip hop = clips[1].BaseClip;
        Assert.Null(clips.GetOverride("Walk"));
        clips.SetOverride("Walk", hop);
        // A name without a clip is passed over and adds no pair.
        clips.SetOverride("Nothing", hop);
        Assert.Same(hop, clips.GetOverride("Walk"));
        controller.SetOverrides(clips);
        animator.Controller = controller;
        // Walk now has the 0.5 of Hop instead of its own 2. A name that no clip has gives 0.
        Assert.Equal((0.5f, 0), (AnimatorParameterCache.GetClipLength(animator, "Walk"), AnimatorParameterCache.GetClipLength(animator, "Run")));
    }
}
