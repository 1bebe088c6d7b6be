/*
 * Draws a prefab's copy, then a copy of that copy, and compares the two pictures as text. The
 * prefab brings its own camera and mixes a body renderer, plain meshes, world text and a canvas,
 * so a value lost in copying shows up as a changed or missing line. Describe turns the recorded
 * passes into one string per draw item.
 */
namespace Engine.Tests.Drawing;

/// <summary>Content, template, copy and the copy of a copy have to look alike.</summary>
public sealed class CopiedPictureTests
{
    private readonly DrawnPasses drawn = new();

    [Fact]
    public void The_copy_of_a_living_tree_is_drawn_as_its_template_says()
    {
        MemorySource content = new()
        {
            ["resources/Skin.shader"] = "[vertex]\nvoid main() { }\n[fragment]\nvoid main() { }",
            ["resources/Skin.mat"] = """{ "shader": "Skin.shader" }""",
            ["resources/All.prefab"] = """
                { "Camera": { "ViewRect": [0, 0.5, 1, 0.5], "FieldOfView": 40 },
                  "children": {
                    "Figure": { "at": [0, 0, 9], "scale": 2, "children": {
                      "Body": { "scale": [1, 1.5, 1], "BodyRenderer": { "Parts": ["#Figure/Rig"], "SharedMaterial": "Skin.mat" } },
                      "Rig": { "shapes": [{ "box": [1, 1, 1] }], "children": {
                        "Hat": { "at": [0, 1, 0], "shapes": [{ "ball": 0.3 }] } } } } },
                    "Far aside": { "at": [500, 0, 9], "shapes": [{ "box": [1, 1, 1] }],
                      "MeshRenderer": { "SortOrder": 3, "LocalBounds": [0, 0, 0, 2000, 9, 9] } },
                    "Sign": { "at": [1, 1, 8], "WorldText": { "Text": "<color=#FF0000>A</color>B", "FontSize": 50 } },
                    "Panel": { "rect": { "anchor": "stretch" }, "Canvas": {}, "children": {
                      "Column": { "rect": { "size": [300, 0] }, "ColumnLayout": { "Spacing": 9 },
                        "SizeFitter": { "FitsHeight": true }, "RectMask": {}, "children": {
                        "Row*3": { "rect": { "size": [200, 50] }, "CanvasGroup": { "Alpha": 0.5 },
                          "RawImage": { "Uv": [0, 0, 0.5, 1] } } } } } } } }
                """,
        };
        using TestHost host = new(new HostOptions { Content = content, Graphics = drawn });
        Node first = ((Node)ContentStore.Current.Load("resources/All.prefab", null)!).Copy();
        host.Frame();
        // Described at once as text, because the next frame clears the recorded passes.
        string[] picture = Describe();
        // Copied after a frame, so the source has already been drawn. It is then removed, or both
        // trees would appear in the second picture.
        Node second = first.Copy();
        first.RemoveNow();
        host.Frame();
        // The box at x 500 counts among the four thanks to its LocalBounds; a copy that dropped
        // them would lose it to culling.
        Assert.Equal(4, picture.Length);
        Assert.Equal(picture, Describe());
        // The ViewRect is the upper half of a screen of 720 by 1280: 0.5 * 1280 = 640 for both
        // offset and height.
        Assert.Equal(new Rect(0, 640, 720, 640), drawn.Passes[0].Pass.Viewport);
        Assert.True(second != null);
    }

    private string[] Describe() => [.. drawn.Passes.SelectMany(pass => pass.Items, (pass, item) => string.Join(' ',
        pass.Pass.Viewport, pass.Pass.Projection, item.Material.Name, item.World, item.Clip, item.First, item.Count, ShapeOf(item.Mesh)))];

    /// <summary>
    /// Compares meshes by content, since a copy may hold a different mesh object with equal
    /// corners.
    /// </summary>
    private static string ShapeOf(DeviceResource mesh) => mesh is StreamMesh stream
        ? string.Join(' ', stream.Vertices.ToArray().Select(corner => corner.Position + " " + corner.Uv + " " + corner.Color))
        : string.Join(' ', ((Mesh)mesh).Positions);
}
