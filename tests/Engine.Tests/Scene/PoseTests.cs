/*
 * Checks that world and local poses of nodes agree, that a moved ancestor is noticed by nodes
 * already read, and that Euler degrees survive the way through a quaternion. Poses are written
 * through one property and read through another, so an error in either direction shows. The
 * comparisons go through Near, which allows for rounding.
 */
namespace Engine.Tests.Scene;

public sealed class PoseTests
{
    [Theory]
    [InlineData(1, 1, 1)]
    [InlineData(-1, 1, 1)]
    [InlineData(2, -1, 0.5f)]
    public void A_world_pose_reads_back_as_it_was_written_also_below_a_mirrored_parent(float x, float y, float z)
    {
        using TestHost host = new();
        // A single negative scale mirrors the parent, which no rotation can express, so the
        // child's rotation cannot be had from a plain product of matrices.
        Node parent = new("parent") { LocalPosition = new(1, 2, 3), LocalEuler = new(20, 70, 5), LocalScale = new(x, y, z) };
        Node child = new("child", parent) { Position = new(-4, 5, 6), Rotation = MathX.FromEuler(10, 120, -30) };

        Near(new(-4, 5, 6), child.Position);
        Near(Vector3.Transform(Vector3.UnitZ, MathX.FromEuler(10, 120, -30)), child.Forward);
        Near(child.Position, parent.PointToWorld(child.LocalPosition));
        Near(new(7, 8, 9), child.PointToLocal(child.PointToWorld(new(7, 8, 9))));
    }

    [Fact]
    public void A_moved_ancestor_moves_what_was_read_before()
    {
        using TestHost host = new();
        Node top = new("top"), middle = new("middle", top), leaf = new("leaf", middle) { LocalPosition = new(0, 0, 1) };
        // This read comes before the move on purpose: a world pose kept from here would be out of
        // date below.
        Near(new(0, 0, 1), leaf.Position);
        top.Euler = new(0, 90, 0);
        // A quarter turn about Y carries (0, 0, 1) to (1, 0, 0).
        Near(new(1, 0, 0), leaf.Position);
        // Leaving the parent keeps the world pose, and later moves of top no longer count.
        leaf.SetParent(null);
        top.Position = new(5, 5, 5);
        Near(new(1, 0, 0), leaf.Position);
    }

    /// <summary>
    /// At x = 90 the turns about y and z share one axis, so that case reads back only with z given
    /// as 0.
    /// </summary>
    [Theory]
    [InlineData(63.43f, 0, 0)]
    [InlineData(350, 200, 90)]
    [InlineData(90, 30, 0)]
    public void Euler_degrees_read_back(float x, float y, float z) => Near(new(x, y, z), MathX.ToEuler(MathX.FromEuler(x, y, z)), 0.05f);

    private static void Near(Vector3 expected, Vector3 actual, float by = 1e-4f) =>
        Assert.True(Vector3.Distance(expected, actual) < by,
            string.Create(CultureInfo.InvariantCulture, $"expected {expected}, got {actual}"));
}
