/*
 * Follows prefabs through variation, references and copying. Button is the base, Big varies it,
 * and Panel merges Big and Button in as children, so values in the result may come from three
 * files and from the initial values in Badge and Slot. Most tests load a template through
 * ContentStore, copy it and compare the nodes; the references are compared by identity, to show
 * which node they lead to. The last test does the same with prefabs of the project itself.
 */
namespace Engine.Tests.Content;

public sealed class TemplateTests
{
    public sealed class Badge : Component
    {
        public string Text = "none";
        public Node? Target;
        public Badge? Friend;
        public Color Tint;
        public Slot[] Slots = [];
        /// <summary>
        /// Starts with 7 instead of the usual 1, which shows whether a file writes into this object
        /// or puts a new one in its place.
        /// </summary>
        public Slot Own = new() { Count = 7 };
    }

    public sealed class Slot
    {
        public int Count = 1;
        public string Label = null!;
        public Node? Place;
    }

    /// <summary>
    /// "face" is a colour name that Button defines and Panel redefines for Yes. "#" paths start at
    /// the root of the file they are written in, and "*2" makes two children of the same name.
    /// </summary>
    private static readonly MemorySource Files = new()
    {
        ["builtin/layers"] = """{ "Default": 0, "UI": 5, "Obstacle": 16 }""",
        ["resources/Button.prefab"] = """
            {
              "colors": { "face": "#FF0000" }, "layer": "Obstacle", "at": [0, 1, 0],
              "Badge": { "Text": "button", "Target": "#Label", "Tint": "face", "Own": { "Label": "own" } },
              "children": {
                "Icon": { "at": [1, 2, 3] },
                "Label": { "turn": [0, 90, 0], "Badge": [{ "Text": "a" }, { "Text": "b", "Friend": "#" }] },
              }
            }
            """,
        ["resources/Big.prefab"] = """
            { "from": "Button.prefab", "scale": [2, 2, 2], "Badge": { "Text": "big" }, "children": { "Label": { "layer": "UI" } } }
            """,
        ["resources/Panel.prefab"] = """
            {
              "Badge": { "Friend": "#Yes/Label:1", "Slots": [{ "Place": "#No" }, { "Count": 3 }] },
              "children": {
                "Yes": { "from": "Big.prefab", "colors": { "face": "#00FF00" }, "children": { "New": {}, "Icon": null } },
                "No*2": { "from": "Button.prefab", "Badge": { "Text": "no", "Target": "#Yes" } },
                "Same*2": { "from": "Button.prefab" },
              }
            }
            """,
    };

    /// <summary>
    /// Tests work on a copy, while the loaded template stays in the store.
    /// </summary>
    private static Node Copy(string name) => ((Node)ContentStore.Current.Load("resources/" + name, null)!).Copy();

    [Fact]
    public void A_variation_keeps_the_order_of_children_and_changes_only_what_it_names()
    {
        using TestHost host = new(Files, typeof(TemplateTests).Assembly);
        Node yes = Copy("Panel.prefab").Child("Yes")!;
        Badge badge = yes.Get<Badge>()!;

        // Null takes Icon away, Label keeps its place although two files change it, and New goes
        // to the end.
        Assert.Equal(["Label", "New"], Children(yes));
        // The text is from Big, the green from Panel's new "face", the label from Button, and 7
        // from the initial value of Own.
        Assert.Equal(("big", new Color(0, 1, 0), 7, "own"), (badge.Text, badge.Tint, badge.Own.Count, badge.Own.Label));
        Assert.Equal((new Vector3(0, 1, 0), new Vector3(2, 2, 2)), (yes.LocalPosition, yes.LocalScale));
        // New names no layer and gets 16 from its parent, while Big sets Label to UI, which is 5.
        Assert.Equal((16, 5, 16), (yes.Layer, yes.Child(0).Layer, yes.Child(1).Layer));
        // Recolouring Yes in Panel must not reach Button itself, which stays red.
        Assert.Equal(new Color(1, 0, 0), Copy("Button.prefab").Get<Badge>()!.Tint);
    }

    [Fact]
    public void References_of_a_varied_file_stay_inside_it_wherever_it_is_merged_in()
    {
        using TestHost host = new(Files, typeof(TemplateTests).Assembly);
        Node panel = Copy("Panel.prefab");
        Badge own = panel.Get<Badge>()!;
        Node yes = panel.Child(0);

        Assert.Equal(["Yes", "No", "No", "Same", "Same"], Children(panel));
        Assert.Same(yes.Child("Label"), yes.Get<Badge>()!.Target);
        // "#Yes/Label:1" picks the second Badge on Label, counted from zero. Its own "#" was
        // written in Button, so it leads to Yes and not to the panel.
        Assert.Same(yes.Get<Badge>(), own.Friend!.Friend);
        Assert.Equal("b", own.Friend.Text);
        // Two children are called No; the path takes the first.
        Assert.Same(panel.Child(1), own.Slots[0].Place);
        Assert.Equal((1, "", 3), (own.Slots[0].Count, own.Slots[0].Label, own.Slots[1].Count));
        // Children 1 and 2 are the No nodes, whose Target was overridden in Panel and so is
        // resolved there, giving Yes. Children 3 and 4 keep Button's "#Label", each with its own
        // Label.
        for (int i = 1; i <= 4; i++)
            Assert.Same(i <= 2 ? yes : panel.Child(i).Child("Label"), panel.Child(i).Get<Badge>()!.Target);
    }

    /// <summary>
    /// The two files refer to each other. The same path gives the root node in a Node field and the
    /// component on it in a Badge field; "#Walls" behind the path leads to a child's mesh.
    /// </summary>
    [Fact]
    public void Fields_take_templates_their_components_and_their_meshes()
    {
        using TestHost host = new(new MemorySource
        {
            ["resources/House.prefab"] = """
                { "Badge": { "Friend": "Shed.prefab" }, "children": { "Walls": { "shapes": [{ "box": [1, 2, 3] }] } } }
                """,
            ["resources/Shed.prefab"] = """
                { "Badge": { "Target": "House.prefab", "Friend": "House.prefab" }, "MeshFilter": { "Mesh": "House.prefab#Walls" } }
                """,
        }, typeof(TemplateTests).Assembly);
        Node shed = Copy("Shed.prefab"), house = (Node)ContentStore.Current.Load("resources/House.prefab", null)!;
        Badge badge = shed.Get<Badge>()!;
        // Copying Shed does not copy what it refers to in another file, so Target is still the
        // stored House.
        Assert.Same(house, badge.Target);
        Assert.Same(house.Get<Badge>(), badge.Friend);
        // House refers to the stored Shed, so the comparison is with the template's badge and not
        // with the one on the copy.
        Assert.Same(ContentStore.Current.Load("resources/Shed.prefab", typeof(Badge)), badge.Friend!.Friend);
        Assert.Equal(new Vector3(1, 2, 3), shed.Get<MeshFilter>()!.Mesh!.Bounds.Size);
        Assert.Same(house.Child(0).Get<MeshFilter>()!.Mesh, shed.Get<MeshFilter>()!.Mesh);
    }

    [Fact]
    public void The_projects_obstacles_load_vary_and_copy()
    {
        using TestHost host = new(TestHost.Content);
        const string folder = "Prefabs/LaneObjects/Obstacles/MiniScene/Shared/Obstacle_H1/";
        Node plain = Copy(folder + "01.prefab"), varied = Copy(folder + "02.prefab");

        Assert.Equal(["Hull", "Graphics", "Shadow"], Children(plain));
        Assert.Equal(["Hull", "Graphics", "Shadow"], Children(varied));
        // These numbers are read from the project's own prefabs; whoever edits those files has to
        // adjust them here.
        Assert.Equal(new Vector3(2.25f, 1.5f, 1.2f), varied.Child(0).Get<BoxCollider>()!.Size);
        Assert.Equal((16, 0.02f), (plain.Child(0).Layer, plain.Child(2).LocalPosition.Y));
    }

    private static IEnumerable<string> Children(Node node) => Enumerable.Range(0, node.ChildCount).Select(i => node.Child(i).Name);
}
