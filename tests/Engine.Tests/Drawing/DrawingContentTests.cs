/*
 * Loads materials, pictures, prefabs and shape kits from an in-memory source and checks the
 * objects that come out. Each test starts a host on that source, then asks Load, which looks a
 * name up in the content store and loads the path it finds as the wanted type. The source belongs
 * to the test instance, so entries that one test adds do not reach another. Entries are added
 * before the host starts.
 */
namespace Engine.Tests.Drawing;

public sealed class DrawingContentTests
{
    /// <summary>
    /// Hides the engine's class of the same name within this class, which is why the tests write
    /// Engine.Shader.
    /// </summary>
    private const string Shader = """
        // blend alpha
        uniform vec4 _Color = vec4(1.0);
        uniform float _Fade;
        uniform int SHAKES;
        uniform sampler2D _MainTex;
        [vertex]
        void main() { }
        [fragment]
        void main() { }
        """;

    private readonly MemorySource content = new()
    {
        ["resources/Shaders/Paint.shader"] = Shader,
        ["resources/Materials/Paint.mat"] = """
            { "shader": "Shaders/Paint.shader", "queue": 2900, "_Color": "#FF0000", "_Fade": 0.5, "SHAKES": true,
              "_MainTex": "textures/leaf.png" }
            """,
        ["resources/Materials/Wrong.mat"] = """{ "shader": "Shaders/Paint.shader", "_Colour": "#FF0000" }""",
        ["pictures/textures/leaf.svg"] = """
            <svg xmlns="http://www.w3.org/2000/svg" width="30" height="20.5" data-slice="1 2 3 4" data-repeat="true"/>
            """,
        ["pictures/textures/endless.svg"] = """<svg xmlns="http://www.w3.org/2000/svg"/>""",
        ["resources/Prefabs/Box.prefab"] = """
            { "children": { "A": { "shapes": [{ "box": [1, 1, 1] }] },
                            "B": { "mesh": "Prefabs/Shapes.prefab#Ball", "material": "Materials/Paint.mat" } } }
            """,
        ["resources/Prefabs/Shapes.prefab"] = """{ "children": { "Ball": { "shapes": [{ "ball": 1 }] } } }""",
    };

    [Fact]
    public void A_material_has_its_shaders_values()
    {
        using TestHost host = new(content);
        Material paint = Load<Material>("resources/Materials/Paint.mat")!;
        // The material's own queue has to win over the one its shader brings with alpha blending.
        Assert.Equal(2900, paint.Queue);
        Assert.Equal(new Vector4(1, 0, 0, 1), paint.Get(Engine.Shader.Id("_Color")));
        Assert.Equal(0.5f, paint.Get(Engine.Shader.Id("_Fade")).X);
        // The switch is written as true in the material and arrives as the number 1, since the
        // shader declares it as an int.
        Assert.Equal(1, paint.Get(Engine.Shader.Id("SHAKES")).X);
        // The material asks for leaf.png, while the source holds leaf.svg below the pictures
        // folder; the lookup has to bring the two together.
        Assert.Equal("leaf", paint.MainTexture!.Name);
    }

    [Fact]
    public void Values_that_the_shader_lacks_are_named_with_their_place()
    {
        using TestHost host = new(content);
        List<ContentFault> faults = [];
        // The handler has to be in place before the load, which is when the misspelt name is
        // reported.
        ContentStore.Current.Faults = faults.Add;
        Load<Material>("resources/Materials/Wrong.mat");
        ContentFault fault = Assert.Single(faults);
        Assert.Contains("_Colour", fault.ToString(), StringComparison.Ordinal);
        Assert.Equal(1, fault.Line);
    }

    [Fact]
    public void A_drawing_is_a_texture_of_twice_its_size_and_a_sprite_in_its_own_units()
    {
        using TestHost host = new(content);
        Texture texture = Load<Texture>("pictures/textures/leaf.png")!;
        Sprite sprite = Load<Sprite>("pictures/textures/leaf.png")!;
        // 30 by 20.5 units become 60 by 41 pixels, so half units still end on whole pixels. The
        // sprite keeps the units and shares the texture instead of making a second one.
        Assert.Equal((60, 41, true), (texture.Width, texture.Height, texture.Repeats));
        Assert.Same(texture, sprite.Texture);
        Assert.Equal(new Vector2(30, 20.5f), sprite.Size);
        Assert.Equal(new Vector4(1, 2, 3, 4), sprite.Border);
        // The sign of a broken picture needs some room.
        Assert.True(Load<Sprite>("pictures/textures/endless.png")!.Size.X > 0);
    }

    [Fact]
    public void A_packed_drawing_keeps_its_size_and_borders()
    {
        PictureInfo drawn = PictureInfo.Of("leaf.svg", content.Read("pictures/textures/leaf.svg")!);
        // The PNG carries the drawing's description as text under PictureInfo.Key. Its pixels
        // alone could not tell the borders, so reading it back has to use that text. The pixel
        // array must match the doubled size, 60 * 41.
        byte[] packed = PngWriter.Write(drawn.PixelWidth, drawn.PixelHeight, new Color32[60 * 41], PictureInfo.Key, drawn.ToString());
        Assert.Equal(drawn, PictureInfo.Of("leaf.png", packed));
    }

    [Fact]
    public void Shapes_have_the_common_material_and_meshes_can_be_borrowed()
    {
        using TestHost host = new(content);
        Node box = Load<Node>("resources/Prefabs/Box.prefab")!;
        // Node A names no material and gets the common one from the defaults.
        Assert.Same(DrawnFrame.Current.Defaults.World, box.Child("A")!.Get<MeshRenderer>()!.SharedMaterial);
        Assert.Equal("Paint", box.Child("B")!.Get<MeshRenderer>()!.SharedMaterial!.Name);
        Node ball = Load<Node>("resources/Prefabs/Shapes.prefab")!.Child("Ball")!;
        // The mesh after the # is the very object that the other prefab holds, not an equal copy.
        Assert.Same(ball.Get<MeshFilter>()!.Mesh, box.Child("B")!.Get<MeshFilter>()!.Mesh);
    }

    [Fact]
    public void A_kit_takes_the_colours_of_the_place_where_it_is_used()
    {
        // Stone.json paints with the colour name "stone" and leaves its value to whoever uses it.
        // The wall adds a mirrored twin, and the prefab supplies the town's colours, once as they
        // are and once with "stone" replaced by "brick".
        content["resources/Kit/Wall.json"] = """{ "group": [{ "from": "Kit/Stone.json", "at": [0, 1, 0] }], "mirror": "y" }""";
        content["resources/Kit/Stone.json"] = """{ "group": [{ "plate": [[0, 0], [0, 1], [1, 0]], "depth": 0, "color": "stone" }] }""";
        content["resources/Kit/Town.json"] = """{ "stone": "#112233", "brick": "#445566" }""";
        content["resources/Prefabs/Two.prefab"] = """
            { "colors": { "from": "Kit/Town.json" },
              "shapes": [{ "from": "Kit/Wall.json" }, { "from": "Kit/Wall.json", "colors": { "stone": "brick" } }] }
            """;
        using TestHost host = new(content);
        Mesh mesh = Load<Node>("resources/Prefabs/Two.prefab")!.Get<MeshFilter>()!.Mesh!;
        Color32 stone = new(0x11, 0x22, 0x33), brick = new(0x44, 0x55, 0x66);
        // A flat triangle has 3 vertices and its mirrored twin 3 more, so each wall gives 6, in
        // the order in which the prefab lists them.
        Assert.Equal([.. Enumerable.Repeat(stone, 6), .. Enumerable.Repeat(brick, 6)], mesh.Colors);
    }

    /// <summary>
    /// Gives null for a name the store does not know. The type is passed along because one path can
    /// yield a texture or a sprite.
    /// </summary>
    private static T? Load<T>(string name) where T : EngineObject =>
        ContentStore.Current.Names.Find(name) is { } path ? (T?)ContentStore.Current.Load(path, typeof(T)) : null;
}
