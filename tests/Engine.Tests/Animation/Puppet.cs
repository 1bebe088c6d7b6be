namespace Engine.Tests.Animation;

/// <summary>A small figure with clips that are easy to tell apart, and animators for it.</summary>
internal static class Puppet
{
    /// <summary>
    /// Walk moves the body's x from 0 to 1 in each second, Hop its y to 2 in half a second, Wave turns and switches the arm.
    /// </summary>
    public static MemorySource Files() => new()
    {
        ["resources/Walk.clip"] = """
            { "length": 1, "loop": true, "poses": { "0": { "Body": { "at": [0, 0, 0] } }, "1": { "Body": { "at": [1, 0, 0] } } } }
            """,
        ["resources/Hop.clip"] = """{ "poses": { "0": { "Body": { "at": [0, 0, 0] } }, "0.5": { "Body": { "at": [0, 2, 0] } } } }""",
        ["resources/Leap.clip"] = """{ "poses": { "0": { "Body": { "at": [0, 0, 0] } }, "0.25": { "Body": { "at": [0, 8, 0] } } } }""",
        ["resources/Wave.clip"] = """
            { "length": 1, "poses": { "0": { "Arm_L": { "turn": [0, 0, 90] } } }, "tracks": { "Arm_L:active": [[0, 0], [0.5, 1]] } }
            """,
        ["resources/Figure.prefab"] = """
            { "children": { "Rig": { "children": { "Body": { "at": [5, 5, 5], "children": { "Arm_L": {} } } } } } }
            """,
    };

    public static Controller Controller(MemorySource files, string text, string name = "Test")
    {
        files["resources/" + name + ".controller"] = text;
        ContentFault? fault = null;
        ContentStore.Current.Faults = found => fault ??= found;
        Controller? controller = (Controller?)ContentStore.Current.Load("resources/" + name + ".controller", null);
        Assert.True(fault is null && controller != null, fault?.ToString());
        return controller!;
    }

    /// <summary>A controller of one layer whose states play the clips of their names.</summary>
    public static Controller Simple(MemorySource files, params string[] go) => Controller(files, $$"""
        {
          "parameters": { "Go": "trigger", "Back": "trigger", "On": "bool", "Kind": "int 1", "Pace": "float 1" },
          "clips": { "Walk": "Walk.clip", "Hop": "Hop.clip", "Wave": "Wave.clip" },
          "layers": [{ "entry": "Walk", "go": [{{string.Join(", ", go.Select(line => "\"" + line + "\""))}}],
            "states": { "Walk": { "clip": "Walk", "speed": "Pace" }, "Hop": { "clip": "Hop" }, "Wave": { "clip": "Wave" }, "Rest": {} } }]
        }
        """);

    public static Animator Animate(Controller controller)
    {
        Animator animator = ((Node)ContentStore.Current.Load("resources/Figure.prefab", null)!).Copy().Add<Animator>();
        animator.Controller = controller;
        return animator;
    }

    public static Node Body(Animator animator) => animator.Node.Child("Rig")!.Child("Body")!;
    public static Node Arm(Animator animator) => Body(animator).Child("Arm_L")!;
}
