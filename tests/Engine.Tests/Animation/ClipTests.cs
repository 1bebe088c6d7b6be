/*
 * Checks how the text of a clip becomes tracks, and which faults are reported for clips,
 * transitions and prefabs. Read puts a text into a new content store and loads it, and X asks the
 * first track for a single number. The tests for transitions and for the checker run under a
 * TestHost instead, as they need more than one clip.
 */
namespace Engine.Tests.Animation;

public sealed class ClipTests
{
    /// <summary>
    /// A faulty clip loads as null while the store's handler hears the reason, so the first fault
    /// is kept and thrown as the message that tests look into. It replaces ContentStore.Current and
    /// writes New.clip into the files passed in.
    /// </summary>
    private static Clip Read(string text, MemorySource? files = null)
    {
        files ??= new MemorySource();
        files["resources/New.clip"] = text;
        ContentFault? fault = null;
        ContentStore.Current = new ContentStore(files) { Faults = found => fault ??= found };
        MotionContent.Register();
        Clip? clip = (Clip?)ContentStore.Current.Load("resources/New.clip", null);
        return clip != null ? clip : throw new InvalidOperationException(fault?.ToString());
    }

    /// <summary>
    /// Gives the first component alone, the x of a place or the turn about x. Wrap has to come
    /// first, as At is asked for a time within the clip.
    /// </summary>
    private static float X(Clip clip, float time) => clip.Tracks[0].At(clip.Wrap(time), stepped: false).X;

    /// <summary>
    /// Two cases worked out: smooth follows 3t² - 2t³, which at 0.25 gives 0.1875 - 0.03125 =
    /// 0.15625. In the loop of 2 seconds 3.5 becomes 1.5, halfway back from 4 at 1 to 0 at 2, which
    /// gives 2.
    /// </summary>
    [Theory]
    [InlineData("""{ "poses": { "0": { "A": { "at": [0, 0, 0] } }, "2": { "A": { "at": [4, 0, 0] } } } }""", 0.5f, 1f)]
    // A pose between that does not name the node changes nothing for it.
    [InlineData("""
        { "poses": { "0": { "A": { "at": [0, 0, 0] } }, "1": { "B": { "at": [9, 9, 9] } },
          "2": { "A": { "at": [4, 0, 0] } } } }
        """, 1.5f, 3f)]
    [InlineData("""{ "poses": { "0": { "A": { "at": [1, 0, 0] } }, "1": { "A": { "at": [3, 0, 0] } }, "2": "0" } }""", 1.5f, 2f)]
    [InlineData("""{ "length": 3, "poses": { "1": { "A": { "at": [1, 0, 0] } }, "2": { "A": { "at": [4, 0, 0] } } } }""", 3f, 4f)]
    // A loop runs back to its first pose.
    [InlineData("""{ "length": 2, "loop": true, "poses": { "0": { "A": { "at": [0, 0, 0] } }, "1": { "A": { "at": [4, 0, 0] } } } }""",
        3.5f, 2f)]
    // Smooth movements begin and end at rest and do not overshoot.
    [InlineData("""{ "ease": "smooth", "poses": { "0": { "A": { "at": [0, 0, 0] } }, "1": { "A": { "at": [1, 0, 0] } } } }""",
        0.25f, 0.15625f)]
    [InlineData("""{ "ease": "smooth", "poses": { "0": { "A": { "at": [0, 0, 0] } }, "1": { "A": { "at": [1, 0, 0] } }, "2": "1" } }""",
        1.5f, 1f)]
    // Whole turns are kept, and a loop turns on at the same speed.
    [InlineData("""
        { "loop": true, "ease": "smooth",
          "poses": { "0": { "A": { "turn": [0, 0, 0] } }, "1": { "A": { "turn": [720, 0, 0] } } } }
        """, 0.1f, 72f)]
    public void Values_run_between_the_poses_that_name_them(string text, float time, float expected) =>
        Assert.Equal(expected, X(Read(text), time), 1e-3f);

    [Fact]
    public void A_mirror_image_changes_sides_in_names_places_and_turns()
    {
        MemorySource files = new()
        {
            ["resources/Left.clip"] = """
                { "poses": { "0": { "Arm_L": { "at": [1, 2, 3], "turn": [10, 20, 30] } } }, "tracks": { "Foot_R:active": [[0, 1]] } }
                """,
        };
        Clip clip = Read("""{ "from": "Left.clip", "mirror": true }""", files);
        // Arm_R comes twice because its pose makes one track for the place and one for the turn.
        Assert.Equal(["Arm_R", "Arm_R", "Foot_L"], clip.Tracks.Select(track => track.Target.Node));
        // The mirror reverses x in a place; in a turn it keeps the part about x and reverses those
        // about y and z.
        Assert.Equal(new Vector4(-1, 2, 3, 0), clip.Tracks[0].At(0, false));
        Assert.Equal(new Vector4(10, -20, -30, 0), clip.Tracks[1].At(0, false));
    }

    [Theory]
    [InlineData("""{ "length": 1, "poses": { "2": { "A": { "at": [0, 0, 0] } } } }""", "goes on after its length")]
    [InlineData("""{ "poses": { "0": "3" } }""", "no pose at 3")]
    [InlineData("""{ "tracks": { "A.Field": [[0, 1]] } }""", "a track is called")]
    [InlineData("""{ "tracks": { "A:active": [[1, 1], [0, 0]] } }""", "rise from 0 on")]
    [InlineData("""{ "ease": "wild" }""", "linear")]
    public void Faults_are_named(string text, string reason) =>
        Assert.Contains(reason, Assert.Throws<InvalidOperationException>(() => Read(text)).Message, StringComparison.Ordinal);

    [Theory]
    [InlineData("Walk -> Fly : Go", "no state Fly")]
    [InlineData("Walk -> Hop : Goo", "did you mean Go?")]
    [InlineData("Walk -> Hop : Kind", "cannot be asked like this")]
    [InlineData("Walk to Hop", "from -> to")]
    public void Faults_of_transitions_are_named(string go, string reason)
    {
        MemorySource files = Puppet.Files();
        using TestHost host = new(files);
        // Puppet reports a fault through Assert.True, so the exception is one of xUnit's own.
        // ThrowsAny accepts it, where Throws would insist on the exact type.
        Assert.Contains(reason, Assert.ThrowsAny<Exception>(() => Puppet.Simple(files, go)).Message, StringComparison.Ordinal);
    }

    [Fact]
    public void The_check_finds_clips_whose_nodes_or_fields_a_template_lacks()
    {
        MemorySource files = new()
        {
            ["resources/Open.clip"] = """
                { "tracks": { "Door:active": [[0, 1]], "Lamp:active": [[0, 1]],
                              "Door:ClipPlayer.Speed": [[0, 1]], "Door:ClipPlayer.Unscaled": [[0, 1]] } }
                """,
            ["resources/Gate.prefab"] = """{ "ClipPlayer": { "Clip": "Open.clip" }, "children": { "Door": { "ClipPlayer": {} } } }""",
        };
        using TestHost host = new(files);
        // Two of the four tracks fit, Door:active and the Unscaled of its player. Column 27 is
        // where "Open.clip" begins in the prefab. Sorting makes the test independent of the order
        // in which faults are found.
        Assert.Equal(
        [
            "resources/Gate.prefab(1,27): error C203: the clip Open needs a node Lamp below /Gate",
            "resources/Gate.prefab(1,27): error C203: the clip Open writes ClipPlayer.Speed, which /Gate/Door lacks",
        ], new ContentChecker(ContentStore.Current).Run().Select(fault => fault.ToString()).Order());
    }
}
