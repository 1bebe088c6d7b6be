/*
 * Shows how rules about components reach the content checker and how their faults lead back to a
 * place in the file. Hinge covers the built-in rule that a field which is not nullable must be
 * set; GateRule stands for a rule that a game brings along. Each test writes one prefab, opens a
 * host with this assembly so that the nested types are found, and compares everything CheckContent
 * reports, with the path shortened to P.
 */
namespace Engine.Tests.Content;

public sealed class RuleTests
{
    public sealed class Gate : Component
    {
        public int[] Widths = [];
        public string Picture = "";
    }

    /// <summary>What a game's own rule looks like.</summary>
    public sealed class GateRule : IContentCheck
    {
        public string Code => "C007";

        public void Check(ContentCheck check)
        {
            foreach (Gate gate in check.All<Gate>())
            {
                // The index goes into the field path: "Widths[1]" is what lets the checker find
                // the line and column of the 0.
                for (int i = 0; i < gate.Widths.Length; i++)
                    if (gate.Widths[i] < 1) check.Error(this, gate, "Widths[" + i + "]", "nobody fits through");
                if (gate.Picture.Length > 0) check.Needs(this, gate, "Picture", gate.Picture);
            }
        }
    }

    /// <summary>
    /// Line breaks and indents matter: the picture's value stands at (1,24) and the 0 at (3,7), and
    /// the expected texts name both.
    /// </summary>
    private const string Template = """
        { "Gate": { "Picture": "Pictures/Gate.txt",
            "Widths": [3,
              0] } }
        """;

    public sealed class Hinge : Component
    {
        /// <summary>
        /// The declared type decides: Door, without a question mark, must be set by content, and
        /// Wall may be left out.
        /// </summary>
        public Node Door = null!;
        public Node? Wall;

        protected override void OnStart() => Door.Active = true;
    }

    /// <summary>
    /// "#" means the prefab's own root and so satisfies Door. A name that is not found gives only
    /// C203, without a further C204 for the field left empty.
    /// </summary>
    [Theory]
    [InlineData("{}", "P(1,12): error C204: Hinge.Door must be set")]
    [InlineData("""{ "Door": "#" }""")]
    [InlineData("""{ "Door": "#Gone" }""", "P(1,22): error C203: /Hinge has no child Gone")]
    public void What_a_component_cannot_do_without_has_to_be_set_and_is_reported_once(string hinge, params string[] expected)
    {
        MemorySource files = new() { ["resources/Hinge.prefab"] = "{ \"Hinge\": " + hinge + " }" };
        using TestHost host = new(files, typeof(RuleTests).Assembly);
        Assert.Equal(expected, TestHost.CheckContent().Select(fault => fault.Replace("resources/Hinge.prefab", "P")));
    }

    [Theory]
    [InlineData("# nothing\n", "P(1,24): error C007: there is no Pictures/Gate.txt", "P(3,7): error C007: nobody fits through")]
    [InlineData("Pictures/*.txt", "P(1,24): warning C007: there is no Pictures/Gate.txt", "P(3,7): error C007: nobody fits through",
        "later.txt(1,1): warning C106: \"Pictures/*.txt\" is still to come; places that want it: 1")]
    [InlineData("\nrule 7\nrule 8", "P(1,24): warning C007: there is no Pictures/Gate.txt", "P(3,7): warning C007: nobody fits through",
        "later.txt(2,1): warning C106: \"rule 7\" is still to come; places that want it: 2",
        "later.txt(3,1): error C106: \"rule 8\" excuses nothing any more: take the line away")]
    [InlineData("Pictures/*.png", "P(1,24): error C007: there is no Pictures/Gate.txt", "P(3,7): error C007: nobody fits through",
        "later.txt(1,1): error C106: \"Pictures/*.png\" excuses nothing any more: take the line away")]
    public void Rules_of_the_game_lead_to_the_line_and_the_list_of_what_is_to_come_excuses(string later, params string[] expected)
    {
        MemorySource files = new() { ["resources/Gate.prefab"] = Template, ["later.txt"] = later };
        using TestHost host = new(files, typeof(RuleTests).Assembly);
        IEnumerable<string> faults = TestHost.CheckContent().Select(fault => fault.Replace("resources/Gate.prefab", "P"));
        // Both sides are sorted, so the order of reports is left open; a missing or additional
        // fault still fails.
        Assert.Equal(expected.Order(), faults.Order());
    }
}
