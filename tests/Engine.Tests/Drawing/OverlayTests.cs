/*
 * Checks that overlay lines are drawn last while the overlay is on, and that they are collected
 * afresh in each frame through a probe's callback.
 */
using Engine.Tests.Scene;

namespace Engine.Tests.Drawing;

public sealed class OverlayTests : DrawingTest
{
    [Fact]
    public void Lines_are_collected_and_drawn_over_the_world_only_while_the_overlay_is_on()
    {
        Cube(new Vector3(0, 0, 5), Paint("glass", BlendMode.Alpha)).SortOrder = 9;
        Probe.On("probe", []).Does["overlay"] = () =>
        {
            Overlay.Line(Vector3.Zero, new Vector3(0, 1, 5));
            Overlay.WireBox(new Vector3(0, 0, 5), new Vector3(1, 2, 3));
        };
        Frame();
        Assert.Equal(["glass"], Drawn.LastMaterials);

        Overlay.On = true;
        Frame();
        Assert.Equal(["glass", "builtin/Overlay.mat"], Drawn.LastMaterials);
        // One line and the 12 edges of a box make 13. A box has four edges along each axis, so
        // their lengths add up to 4 * 6 = 24.
        Assert.Equal(13, Overlay.Lines.Count);
        Assert.Equal(4 * (1 + 2 + 3), Overlay.Lines.Skip(1).Sum(line => Vector3.Distance(line.From, line.To)), 1e-4f);
        Assert.All(Overlay.Lines.Skip(1), line => Assert.Equal(new Vector3(0.5f, 1, 1.5f), Vector3.Abs(line.To - new Vector3(0, 0, 5))));
        Frame();
        // Still 13 and not 26, so the previous frame's lines are gone.
        Assert.Equal(13, Overlay.Lines.Count);
    }
}
