/*
 * Checks single prefab templates against the rules for colliders, ramps, triggers, collectables
 * and shapes. Both theories build a template as JSON text and pass it through Check, which stores
 * it as 01.prefab under the given path, beside a material and a shader, in the content of
 * CheckedMaps. The constants are fragments without outer braces, to be joined or altered by text
 * replacement. An empty expected text means that the template must pass.
 */
namespace Game.Tests;

/// <summary>Each rule about the templates of a run finds its fault.</summary>
public sealed class TemplateRuleTests
{
    private const string Box = """ "MyCollider": "#Hull", "MyColliderHolder": "#Hull" """;
    /// <summary>
    /// A box as high as one layer, from 0 to 1.5, that starts at z 0. The faulty cases replace
    /// "Obstacle" and "layer" in this text, so each of them should occur only once.
    /// </summary>
    private const string Hull =
        """ "Hull": { "layer": "Obstacle", "BoxCollider": { "Center": [0, 0.75, 0.6], "Size": [2.25, 1.5, 1.2] } } """;
    /// <summary>
    /// Leaves out the turn, which each case puts in front. At 63.43 degrees the length of 3.354
    /// rises 1.5, which is one layer; at 50 degrees it rises about 2.16, neither one layer nor two.
    /// </summary>
    private const string Ramp = """ "layer": "Ramp", "at": [0, 0.661, 1.5], "BoxCollider": { "Size": [2.25, 3.354, 0.2] } """;

    /// <summary>
    /// The map text is empty, so no block takes part and the faults concern the files alone. The
    /// shader has just a colour and two empty stages, enough for the case that wants a material not
    /// bent with the world.
    /// </summary>
    private static string[] Check(string code, string path, string template) => CheckedMaps.Check(code, "",
        ("resources/Prefabs/" + path + "/01.prefab", template),
            ("resources/Materials/World.mat", """{ "shader": "Shaders/World.shader" }"""),
        ("resources/Shaders/World.shader", "uniform vec4 _Color;\n[vertex]\nvoid main() { }\n[fragment]\nvoid main() { }"));

    private static string Object(string fields, string children) =>
        "{ \"LaneObject\": { " + fields + " }, \"children\": { " + children + " } }";

    /// <summary>
    /// Each entry holds a code, a template and a part of the expected message. Most faulty
    /// templates differ from a passing one in a single point, so that the message can only come
    /// from that point: C038 passes as soon as CustomShape is added, and C043 accepts a child with
    /// shapes when it is named as the Shadow.
    /// </summary>
    public static TheoryData<string, string, string> Faults => new()
    {
        { "C038", Object(Box, Hull), "the box becomes flat" },
        { "C038", Object(Box + ", \"CustomShape\": true", Hull), "" },
        { "C039", Object("\"MyCollider\": \"#Hull\", \"MyColliderHolder\": \"#\"", Hull), "below the root" },
        { "C039", Object(Box, Hull.Replace("Obstacle", "Trigger", StringComparison.Ordinal)), "layer Obstacle" },
        { "C039", Object(Box, Hull.Replace("\"layer\"", "\"at\": [1, 0, 0], \"layer\"", StringComparison.Ordinal)), "at x 0" },
        { "C040", Object("\"RampCollider\": \"#Ramp\"", "\"Ramp\": { \"turn\": [63.43, 0, 0], " + Ramp + " }"), "" },
        { "C040", Object("\"RampCollider\": \"#Ramp\"", "\"Ramp\": {}"), "a box that leans" },
        { "C040", Object("\"RampCollider\": \"#Ramp\"", "\"Ramp\": { \"turn\": [63.43, 10, 0], " + Ramp + " }"), "not turned aside" },
        { "C040", Object("\"RampCollider\": \"#Ramp\"", "\"Ramp\": { \"turn\": [50, 0, 0], " + Ramp + " }"), "one layer or two" },
        { "C040", Object("\"RampCollider\": \"#Ramp\"", "\"Ramp\": { \"turn\": [63.43, 0, 0], " + Ramp + " }," + Hull), "below its node" },
        { "C041", Trigger("\"layer\": \"Trigger\"", 12), "" },
        { "C041", Trigger("\"layer\": \"Trigger\"", 4), "make the box 12 high" },
        { "C041", Trigger("\"layer\": \"Obstacle\"", 12), "layer Trigger" },
        { "C041", Trigger("\"layer\": \"Trigger\", \"turn\": [0, 90, 0]", 12), "neither turned nor scaled" },
        { "C041", Trigger("\"layer\": \"Trigger\"", 12).Replace("true", "false", StringComparison.Ordinal), "takes this for an obstacle" },
        { "C042", "{ \"LaneAsset\": { \"LaneType\": \"Stunt\", \"CannotOptimizeInstantiate\": true } }", "exactly one child" },
        { "C043", "{ \"LaneAsset\": {}, \"children\": { \"Lamp\": { \"BoxCollider\": {} } } }", "CannotOptimizeInstantiate" },
        { "C043", "{ \"Prop\": {}, \"children\": { \"Lamp\": { \"shapes\": [{ \"box\": [1, 1, 1] }] } } }", "CannotOptimizeInstantiate" },
        { "C043", "{ \"Prop\": { \"Shadow\": \"#Blob\" }, \"children\": { \"Blob\": { \"shapes\": [{ \"box\": [1, 1, 1] }] } } }", "" },
        { "C044", Object("", "\"Box\": { \"LevelTrigger\": { \"GlobalType\": \"Trigger_SiteChangeTeleport\" } }"), "more than one child" },
        { "C045", "{ \"Collectable\": { \"CollectableType\": \"Collectable_Coin\" } }", "first child of a coin" },
        { "C045", "{ \"LaneObject\": {}, \"Collectable\": { \"CollectableType\": \"Collectable_EnergyIcon\" } }",
            "a grandchild of its root" },
        { "C046", Object("\"ObjectType\": \"Collectable_SuperHero\"", "\"Pad\": { \"layer\": \"Collectable\", \"SphereCollider\": {} }"),
            "no collider on the layer Collectable" },
        { "C046", Object("\"ObjectType\": \"Collectable_SuperHero\"", "\"Pad\": { \"LevelTrigger\": {} }"), "ActivatorBone" },
        { "C048", Object("\"ObstacleEffectType\": \"InteractAnimation\"", ""), "the parameter Moving" },
        { "C048", Object("\"ObstacleEffectType\": \"ParticleEffect\"", ""), "needs a ParticleEffect" },
        { "C047", "{ \"CollectableCreator\": { \"Collectables\": [{ \"MissionType\": \"Run\" }] } }", "no list for Collect" },
        { "C049", "{ \"shapes\": [{ \"box\": [1, 1, 1] }] }", "not bent with the world" },
    };

    /// <summary>
    /// The box stands on the ground, with its centre at half its height. That half is a
    /// whole-number division, so pass even heights: 12 gives 6. The word true occurs only at
    /// sliceBuilderIgnore, and one case relies on this when it replaces true by false.
    /// </summary>
    private static string Trigger(string node, int height) => Object("", $$"""
        "Box": { {{node}}, "BoxCollider": { "Center": [0, {{height / 2}}, 0], "Size": [1, {{height}}, 1] },
          "LevelTrigger": { "GlobalType": "Junction_Left", "sliceBuilderIgnore": true } }
        """);

    [Theory]
    [MemberData(nameof(Faults))]
    public void Set_up(string code, string template, string text)
    {
        // The obstacles that CheckedMaps adds are checked too, so only faults that name this
        // template's folder count. Without the filter, a fault in one of them could break the
        // cases that expect none.
        string[] faults = [.. Check(code, "LaneObjects/Obstacles/MiniScene/Shared/Obstacle_Trigger", template)
            .Where(static fault => fault.Contains("Obstacle_Trigger", StringComparison.Ordinal))];
        if (text.Length == 0) Assert.Empty(faults);
        else Assert.Contains(faults, fault => fault.Contains(text, StringComparison.Ordinal));
    }

    /// <summary>
    /// Shapes are centred on their place, so the front of the unit box lies at z -0.5. A sheet at
    /// -0.51 is only 0.01 away and flickers, one at -0.53 passes, and one at x 2 lies beside the
    /// box and does not overlap it. A cylinder of 10 sides has 20 triangles around and 8 on each
    /// end, 36 in all: too many for a coin, but not for a magnet. The box at height 1.2 is 0.5 high
    /// and so hangs down to 0.95.
    /// </summary>
    [Theory]
    [InlineData("C084", "Props/MiniScene/Prop_Tree",
        "{ \"box\": [1, 1, 1], \"color\": \"#FF0000\" }, { \"sheet\": [0.5, 0.5], \"at\": [0, 0, -0.51], \"color\": \"#0000FF\" }",
        "flicker")]
    [InlineData("C084", "Props/MiniScene/Prop_Tree",
        "{ \"box\": [1, 1, 1], \"color\": \"#FF0000\" }, { \"sheet\": [0.5, 0.5], \"at\": [0, 0, -0.53], \"color\": \"#0000FF\" }", "")]
    [InlineData("C084", "Props/MiniScene/Prop_Tree",
        "{ \"box\": [1, 1, 1], \"color\": \"#FF0000\" }, { \"sheet\": [0.5, 0.5], \"at\": [2, 0, -0.5], \"color\": \"#0000FF\" }", "")]
    [InlineData("C085", "Collectables/Collectable_Coin", "{ \"cylinder\": [1, 1], \"sides\": 10 }",
        "36 triangles are too many, this may have 32")]
    [InlineData("C085", "Collectables/Collectable_Magnet", "{ \"cylinder\": [1, 1], \"sides\": 10 }", "")]
    [InlineData("C086", "Obstacles/MiniScene/Shared/Obstacle_H4", "{ \"box\": [2.5, 1, 1] }", "this is 2.5 wide and may be 2.4")]
    [InlineData("C087", "Obstacles/MiniScene/Shared/Obstacle_H4", "{ \"box\": [1, 0.5, 1], \"at\": [0, 1.2, 0] }", "hangs down to 0.95")]
    [InlineData("C087", "Obstacles/MiniScene/Shared/Obstacle_H4", "{ \"box\": [0.1, 2, 1], \"at\": [1, 1, 0] }", "")]
    public void Looks(string code, string path, string shapes, string text)
    {
        string template = $$"""
            { "LaneObject": { {{Box}}, "HoleSize": "HalfLayer" }, "shapes": [{{shapes}}], "children": { {{Hull}} } }
            """;
        // Nothing is filtered here, so a faulty case must give exactly one fault in the whole
        // content, and a good one none at all.
        string[] faults = Check(code, "LaneObjects/" + path, template);
        if (text.Length == 0) Assert.Empty(faults);
        else Assert.Contains(text, Assert.Single(faults), StringComparison.Ordinal);
    }
}
