/*
 * Checks the order in which draw items reach the device, and that a settled scene is drawn without
 * allocating. The tests place cubes whose material names serve as labels, run a frame and compare
 * LastMaterials with the expected sequence. Layer stands for a canvas and adds its items through
 * the list's sequence call.
 */
namespace Engine.Tests.Drawing;

public sealed class DrawingOrderTests : DrawingTest
{
    [Fact]
    public void Opaque_things_come_near_to_far_then_transparent_ones_by_order_queue_and_far_to_near()
    {
        Material glass = Paint("glass", BlendMode.Alpha), late = Paint("late", BlendMode.Alpha);
        late.Queue = 3100;
        Cube(new Vector3(0, 0, 5), glass).SortOrder = 1;
        Cube(new Vector3(0, 0, 6), late);
        Cube(new Vector3(0, 0, 20), Paint("near glass", BlendMode.Alpha));
        Cube(new Vector3(0, 0, 30), Paint("far glass", BlendMode.Alpha));
        // Opaque things ignore the sort order: with -5 this wall would otherwise come first, but
        // it is the farthest and comes last of the three.
        Cube(new Vector3(0, 0, 90), Paint("far wall")).SortOrder = -5;
        Cube(new Vector3(0, 0, 3), Paint("near wall"));
        Cube(new Vector3(0, 0, 30), Paint("middle wall"));
        Cube(new Vector3(0, 0, 50), Paint("lowest", BlendMode.Alpha)).SortOrder = -1;

        Frame();

        // Among the blended ones, order -1 leads and order 1 ends. Between them, at order 0, queue
        // 3000 comes before 3100, and within it distance 30 before 20.
        Assert.Equal(["near wall", "middle wall", "far wall", "lowest", "far glass", "near glass", "late", "glass"], Drawn.LastMaterials);
    }

    [Fact]
    public void Opaque_things_at_about_the_same_distance_are_grouped_by_material()
    {
        Material wood = Paint("wood"), tin = Paint("tin");
        // Distances run from about 40 to 40.3 with alternating materials. Strict sorting by
        // distance would change material three times; grouping leaves one change.
        for (int i = 0; i < 4; i++) Cube(new Vector3(i % 2, 0, 40 + i * 0.1f), i % 2 == 0 ? wood : tin);

        Frame();

        Assert.Equal(1, Drawn.LastMaterials.Zip(Drawn.LastMaterials.Skip(1)).Count(pair => pair.First != pair.Second));
    }

    [Fact]
    public void Transparent_things_are_ordered_by_view_depth_where_the_camera_asks_for_it()
    {
        // The one at the side is farther away, but not as deep in the picture.
        Cube(new Vector3(8, 0, 10), Paint("side", BlendMode.Alpha));
        Cube(new Vector3(0, 0, 11), Paint("ahead", BlendMode.Alpha));
        // The side cube is sqrt(64 + 100) = 12.8 away but 10 deep, against 11 and 11 for the
        // other. The wide angle keeps it in the picture.
        Camera.FieldOfView = 120;

        Frame();
        Assert.Equal(["side", "ahead"], Drawn.LastMaterials);

        Camera.SortsByDepth = true;
        Frame();
        Assert.Equal(["ahead", "side"], Drawn.LastMaterials);
    }

    [Fact]
    public void A_canvas_keeps_its_sequence_above_what_has_the_same_order()
    {
        Material glass = Paint("glass", BlendMode.Alpha);
        Cube(new Vector3(0, 0, 5), glass).SortOrder = 2;
        Cube(new Vector3(0, 0, 5), Paint("above", BlendMode.Alpha)).SortOrder = 3;
        // The label's material is opaque, yet it must stay behind the panel in the sequence
        // instead of moving to the opaque things at the front.
        DrawnFrame.Current.InWorld.Add(new Layer(Paint("panel", BlendMode.Alpha), Paint("label")));

        Frame();

        Assert.Equal(["glass", "panel", "label", "above"], Drawn.LastMaterials);
    }

    [Fact]
    public void A_steady_picture_allocates_nothing()
    {
        for (int i = 0; i < 50; i++) Cube(new Vector3(0, 0, 5 + i), Paint("thing", i % 2 == 0 ? BlendMode.None : BlendMode.Alpha));
        // Noting a pass copies its items into a new array, which would count as garbage here.
        Drawn.Notes = false;
        // A few drawings beforehand let lists and buffers reach their final size.
        for (int i = 0; i < 3; i++) DrawnFrame.Current.Draw();

        Assert.Equal(0, Garbage.Of(DrawnFrame.Current.Draw));
    }

    private sealed class Layer(params Material[] materials) : IPictureLayer
    {
        private readonly StreamMesh mesh = new();

        public void Collect(DrawList list)
        {
            foreach (Material material in materials) list.AddInSequence(new DrawItem { Mesh = mesh, Material = material }, 2);
        }
    }
}
