/*
 * Builds a content in memory with general configs, one town map and simple box and ramp obstacles,
 * then runs the check for one code over it. Box and Ramp write the prefabs as JSON text, and Check
 * adds the caller's files before it starts the host. Tests rely on the sizes given here, so
 * changing one can move the faults they expect.
 */
using System.Text;

namespace Game.Tests;

/// <summary>A small content of maps and plain obstacles, for the rules that look at blocks.</summary>
internal static class CheckedMaps
{
    private const string Town = "resources/Prefabs/LaneObjects/Obstacles/MiniScene/Shared/Obstacle_";

    /// <summary>Solid from and to, for each kind.</summary>
    private static readonly Dictionary<string, (float Low, float High)> Kinds = new()
    {
        ["H1"] = (0, 1.5f), ["H1g"] = (0.75f, 1.5f), ["H2"] = (0, 3), ["H2g"] = (0.75f, 3), ["H3"] = (0, 4.5f), ["LH1"] = (1.5f, 3),
    };

    /// <summary>The faults that a rule finds in the maps of a town.</summary>
    public static string[] Check(string code, string maps, params (string Path, string Text)[] more)
    {
        MemorySource content = new()
        {
            ["resources/Configs.asset"] = """{ "type": "GeneralConfigsAsset", "LaneWidth": 2.5, "LayerHeight": 1.5 }""",
            ["resources/Town_Level.blocks"] = "site MiniScene_MiniTown\n" + maps,
            [Town + "RA/01.prefab"] = Ramp(1.5f), [Town + "RA/02.prefab"] = Ramp(3), [Town + "RA/03.prefab"] = Ramp(1.5f, 12),
        };
        foreach (string asset in new[] { "LaneObjectInfoAsset", "ThemeInfoAsset" })
            content["resources/" + asset
                + ".asset"] = Encoding.UTF8.GetString(TestHost.Content.Read("resources/RUdeza/" + asset + ".asset")!);
        // Makes 72 prefabs: six kinds, three widths, four variants. Variant 3 is 8 units deep and
        // the others 1.2, so a test can ask for a long obstacle with ":3".
        foreach ((string kind, (float low, float high)) in Kinds)
            for (int width = 1; width <= 3; width++)
                for (int variant = 1; variant <= 4; variant++)
                    content[Town + Name(kind, width) + "/0" + variant + ".prefab"] = Box(width, low, high, variant == 3 ? 8 : 1.2f);
        foreach ((string path, string text) in more) content[path] = text;
        using TestHost host = new(content, typeof(ResLoad).Assembly);
        // CheckContent is static and is not handed the content, so it has to run while the host
        // made from it is still alive.
        return TestHost.CheckContent(code);
    }

    /// <summary>"H2g" three lanes wide is "H2W3g".</summary>
    private static string Name(string kind, int width) =>
        width == 1 ? kind : kind.EndsWith('g') ? kind[..^1] + "W" + width + "g" : kind + "W" + width;

    /// <summary>
    /// The box starts at from and reaches depth further along z. With more given, the last two
    /// braces are left off so that the caller can add a child and close the text itself. The
    /// invariant culture keeps decimal points, as a comma would split a number in the arrays.
    /// </summary>
    private static string Box(int width, float low, float high, float depth, float from = 0, string more = "") => string.Create(
        CultureInfo.InvariantCulture, $$"""
        { "LaneObject": { "CustomShape": true, "LaneObjectWidth": {{width}}, "MyCollider": "#Hull", "MyColliderHolder": "#Hull" {{more}} },
          "children": { "Hull": { "layer": "Obstacle", "BoxCollider": {
            "Center": [0, {{(low + high) / 2}}, {{from + depth / 2}}], "Size": [{{width * 2.25f}}, {{high - low}}, {{depth}}] } }
        """) + (more.Length > 0 ? "" : " } }");

    private static string Ramp(float rise, float roof = 0.1f)
    {
        // The slope climbs rise over twice that length, so rise 1.5 gives 1.5 × √5 = 3.354. The
        // hull begins where it ends, at z 3.
        float length = rise * MathF.Sqrt(5);
        return Box(1, 0, rise, roof, rise * 2, """, "RampCollider": "#Ramp" """) + string.Create(CultureInfo.InvariantCulture, $$"""
            , "Ramp": { "layer": "Ramp", "at": [0, {{rise / 2 - 0.089f}}, {{rise}}], "turn": [63.43, 0, 0],
              "BoxCollider": { "Size": [2.25, {{length}}, 0.2] } } } }
            """);
    }
}
