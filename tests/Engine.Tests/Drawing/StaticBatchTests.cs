/*
 * Checks that StaticBatch.Combine joins the meshes of one material, keeps their places below the
 * root and passes over a node with nothing to draw.
 */
namespace Engine.Tests.Drawing;

public sealed class StaticBatchTests : DrawingTest
{
    [Fact]
    public void Nodes_become_one_mesh_a_material_where_they_were()
    {
        Node root = new("Root") { LocalPosition = new Vector3(0, 0, 10) };
        Material wood = Paint("wood"), tin = Paint("tin");
        Node a = Cube(new Vector3(1, 0, 0), wood, root).Node, b = Cube(new Vector3(4, 0, 0), wood, root).Node;
        b.LocalScale = new Vector3(-2, 1, 1);

        StaticBatch.Combine([a, b, new Node("empty", root), Cube(default, tin, root).Node], root);
        Frame();

        Assert.Equal(["tin", "wood"], Drawn.LastMaterials.Order(StringComparer.Ordinal));
        Mesh joined = (Mesh)Drawn.Passes[0].Items.Single(item => item.Material == wood).Mesh;
        // The first cube spans 0.5 to 1.5 and the second, at 4 with doubled width, 3 to 5. Its
        // mirrored triangle 2, 3, 2 becomes 2, 2, 3.
        Assert.Equal((0.5f, 5), (joined.Bounds.Min.X, joined.Bounds.Max.X));
        // The mirrored one keeps its outside outside.
        Assert.Equal([0, 1, 0, 2, 2, 3], joined.Indices());
    }
}
