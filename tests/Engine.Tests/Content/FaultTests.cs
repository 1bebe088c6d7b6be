/*
 * Pins down the messages that broken content produces. Check puts one faulty file beside a small
 * layer table and an empty prefab, runs ContentChecker over all of them and hands back the faults,
 * whose text has the form path(line,column): severity code: reason. The first two tests compare
 * the beginning of that text. The third takes the other route, loading a prefab as a running
 * program does and counting what reaches the log.
 */
namespace Engine.Tests.Content;

public sealed class FaultTests
{
    /// <summary>
    /// The error cases use these fields by name, and suggestions such as "did you mean Power?" are
    /// drawn from them. Reading Power in code would take away the C107 that one case expects.
    /// </summary>
    public sealed class Lamp : Component
    {
        public float Power;
        public Node? Target;
        public Lamp? Other;
        public TextAsset? Words;
        public DataAssetTests.Kind Kind;
    }

    /// <summary>What a game's own kind of file looks like.</summary>
    public sealed class ListReader : IContentReader
    {
        public string Ending => ".list";
        /// <summary>
        /// An empty file throws a plain FormatException; the checker reports it as C105 at (1,1)
        /// with the exception's message, which the "Bad.list" case relies on.
        /// </summary>
        public EngineObject Read(ContentFile file) =>
            new TextAsset { Text = file.Bytes.Length == 0 ? throw new FormatException("the list is empty") : "read" };
    }

    /// <summary>
    /// Columns count from one and mostly point at the value, not its key: in the "Powr" case the 3
    /// stands at column 21. A text that breaks off is reported just behind its end, here 25 after
    /// 24 characters. Expected texts that stop after "C101: " leave the wording of the parser open.
    /// </summary>
    [Theory]
    [InlineData("""{ "Lamp": { "Power": 3 }""", "(1,25): error C101: ")]
    [InlineData("""{ "Lamp": { "Powr": 3 } }""", "(1,21): error C103: Lamp has no field Powr, did you mean Power?")]
    [InlineData("""{ "Lmap": {} }""", "(1,11): error C103: neither a component nor a word of nodes is called Lmap, did you mean Lamp?")]
    [InlineData("""{ "Lamp": { "Power": "much" } }""", "(1,22): error C102: a number is expected here")]
    [InlineData("""{ "Lamp": { "Kind": "Star2" } }""", "(1,21): error C103: Kind has no value Star2, did you mean Star?")]
    [InlineData("""{ "Lamp": { "Power": 3 } }""", "(1,22): error C107: no code reads Lamp.Power")]
    [InlineData("""{ "layer": "Obstacel" }""", "(1,12): error C103: there is no layer Obstacel, did you mean Obstacle?")]
    [InlineData("""{ "at": [1, 2] }""", "(1,9): error C102: a list of 3 numbers is expected here")]
    [InlineData("""{ "Lamp": { "Target": "#Hand" }, "children": { "Hands": {} } }""",
        "(1,23): error C203: /Bad has no child Hand, did you mean Hands?")]
    [InlineData("""{ "Lamp": { "Other": "#Hands" }, "children": { "Hands": {} } }""", "(1,22): error C202: #Hands is no Lamp")]
    [InlineData("""{ "Lamp": { "Words": "Other.prefab" } }""", "(1,22): error C202: Other.prefab is no TextAsset")]
    [InlineData("""{ "Lamp": { "Words": "Gone.txt" } }""", "(1,22): error C201: there is no Gone.txt")]
    [InlineData("""{ "from": "Gone.prefab" }""", "(1,11): error C201: there is no Gone.prefab")]
    [InlineData("""{ "from": "Bad.prefab" }""", "(1,11): error C104: Bad.prefab would have to contain itself")]
    [InlineData("""{ "children": { "A": { "from": "Other.prefab", "children": { "B": null } } } }""",
        "(1,67): error C203: there is no B to take away")]
    [InlineData("""{ "children": { "A*x": {} } }""", "(1,24): error C102: \"A*x\" does not say how many, as in \"Star*3\"")]
    public void A_broken_template_names_file_line_and_reason_once_and_never_throws(string text, string expected)
    {
        List<ContentFault> faults = Check("resources/Bad.prefab", text);
        // Single fails on none as well as on two, so one mistake must not draw a second fault
        // after it.
        Assert.StartsWith("resources/Bad.prefab" + expected, Assert.Single(faults).ToString());
    }

    /// <summary>
    /// The "builtin/layers" cases replace the table that Check supplies. Layer 32 is the first
    /// number beyond the range, and the second comma in ",," stands at column 16.
    /// </summary>
    [Theory]
    [InlineData("resources/Bad.asset", """{ "type": "Nothing" }""", "(1,11): error C103: there is no DataAsset Nothing")]
    [InlineData("resources/Bad.asset", """{ "type": "Shop", "Skills": [{ "Enabled": true }] }""",
        "(1,30): error C103: \"type\" must say which Skill this is")]
    [InlineData("scenes/Bad.scene", """{ "nodes": { "A": 1 } }""", "(1,19): error C102: a node is an object")]
    [InlineData("scenes/Bad.scene", """{ "node": {} }""", "(1,11): error C103: scenes know no node")]
    [InlineData("resources/Bad.list", "", "(1,1): error C105: the list is empty")]
    [InlineData("builtin/layers", "{ \"Default\": 0,, }", "(1,16): error C101: ")]
    [InlineData("builtin/layers", "{ \"Default\": 0, \"Far\": 32 }", "(1,24): error C102: layers go from 0 to 31")]
    [InlineData("resources/Bad.json", "{}", "(1,1): error C108: neither a file nor the code names this one")]
    [InlineData("resources/Bad.thing", "x", "(1,1): error C105: nothing reads files with this ending")]
    public void Other_broken_files_do_so_too(string path, string text, string expected) =>
        Assert.StartsWith(path + expected, Assert.Single(Check(path, text)).ToString());

    /// <summary>
    /// Two Lamps want the same absent file. If a pattern in later.txt covers it, both together give
    /// one warning; a pattern that does not match leaves two errors.
    /// </summary>
    [Theory]
    [InlineData("Gone.*", LogKind.Warning)]
    [InlineData("Other.*", LogKind.Error, LogKind.Error)]
    public void What_is_known_to_be_missing_is_told_once_and_no_error_for_the_running_program(string later, params LogKind[] expected)
    {
        using TestHost host = new(new MemorySource
        {
            ["resources/Bad.prefab"] = """{ "Lamp": [{ "Words": "Gone.txt" }, { "Words": "Gone.txt" }] }""", ["later.txt"] = later,
        }, typeof(FaultTests).Assembly);
        List<LogKind> kinds = [];
        // Has to listen before the load, or entries written during it would be missed.
        Log.Received += entry => kinds.Add(entry.Kind);
        // A missing text does not stop the prefab that refers to it from loading.
        Assert.NotNull(ContentStore.Current.Load("resources/Bad.prefab", null));
        host.Frame();
        Assert.Equal(expected, kinds);
    }

    private static List<ContentFault> Check(string path, string text)
    {
        // The entry for path is set last, so a test may pass the path of one of the two files
        // above and replace it.
        MemorySource files = new()
        {
            ["builtin/layers"] = """{ "Default": 0, "Obstacle": 16 }""",
            ["resources/Other.prefab"] = "{}",
            [path] = text,
        };
        using TestHost host = new(files, typeof(FaultTests).Assembly);
        // The spread runs the checker to its end and collects the faults while the host is still
        // open; a lazy sequence would be read after it is disposed.
        return [.. new ContentChecker(ContentStore.Current).Run()];
    }
}
