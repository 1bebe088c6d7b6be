/*
 * Gives a small set of scenes to the content check and expects rules C004 and C005 to report a
 * component that is there twice or not at all.
 */
namespace Game.Tests;

public sealed class SceneRuleTests
{
    [Theory]
    [InlineData("C004", "\"EventSystem\": {}", "Menu", "there is an event system already")]
    [InlineData("C005", "\"Analytics\": {}", "Level", "there is another Analytics")]
    [InlineData("C005", "\"Camera\": {}", "Level", "there is no Analytics in init or Level")]
    public void There_is_one_of_each(string code, string component, string scene, string text)
    {
        // The same nodes go into init and into the named scene. For Level they replace the empty
        // entry above, as the later assignment wins.
        string nodes = "{ \"nodes\": { \"A\": { " + component + " } } }";
        using TestHost host = new(new MemorySource
        {
            ["scenes/init.scene"] = nodes, ["scenes/Level.scene"] = "{ \"nodes\": {} }", ["scenes/" + scene + ".scene"] = nodes,
        }, typeof(ResLoad).Assembly);
        Assert.Contains(TestHost.CheckContent(code), fault => fault.Contains(text, StringComparison.Ordinal));
    }
}
