/*
 * Checks boxes that grow, crossings of stretches, points in triangles, and a few angles and
 * distances against values that can be worked out by hand.
 */
using System.Numerics;

namespace Game.Tests;

public sealed class GeometryTests
{
    [Fact]
    public void A_box_grows_around_what_it_is_given()
    {
        BoundsCalculator box = new();
        box.Reset();
        box.Encapsulate(new Vector3(4, 5, 6));
        Assert.Equal((new Vector3(4, 5, 6), Vector3.Zero), (box.Center, box.Size));
        // The second vector of Bounds is half the size. Centre (1, 2, 3) becomes (2, 4, 7) and the
        // half size 2, so the box runs from (0, 2, 5) to (4, 6, 9) and already holds the first
        // point.
        box.EncapsulateTransformed(Matrix4x4.CreateScale(2) * Matrix4x4.CreateTranslation(0, 0, 1), new Bounds(new(1, 2, 3), new(1, 1, 1)));
        Assert.Equal(Bounds.Between(new(0, 2, 5), new(4, 6, 9)), box.ToBounds());

        box.Reset();
        // A box that was given nothing has infinite corners after Reset; this turns them into
        // zeros.
        box.ZeroInfinities();
        Assert.Equal(default, box.ToBounds());
    }

    [Theory]
    [InlineData(1, 0, true)]
    [InlineData(4, 0, true)]
    [InlineData(4, 0.1f, false)]
    [InlineData(5, 0, false)]
    public void Stretches_cross_inside_their_ends(float x, float margin, bool cross)
    {
        // This odd start value shows that the point is written only when there is a crossing. At x
        // = 4 the end itself counts, but a margin of 0.1 shuts it out.
        Vector2 at = new(-7, -7);
        Assert.Equal(cross, Geometry2D.SegmentIntersection(0, 0, 4, 0, x, -1, x, 3, ref at, margin));
        Assert.Equal(cross ? new Vector2(x, 0) : new Vector2(-7, -7), at);
        Assert.False(Geometry2D.SegmentIntersection(0, 0, 4, 0, 0, 1, 4, 1, ref at, 0));
    }

    [Fact]
    public void Only_a_triangle_that_turns_left_holds_points()
    {
        // The point lies on the side from a to b. It counts with a margin of 0 and drops out with
        // 0.01. With b and c exchanged the triangle turns right and holds nothing.
        Vector2 a = Vector2.Zero, b = Vector2.UnitX, c = Vector2.UnitY, edge = new(0.5f, 0);
        Assert.True(Geometry2D.PointInTriangle(a, b, c, edge, 0));
        Assert.False(Geometry2D.PointInTriangle(a, b, c, edge, 0.01f));
        Assert.False(Geometry2D.PointInTriangle(a, c, b, edge, 0));
    }

    [Fact]
    public void Angles_and_distances_are_those_of_the_plane()
    {
        Assert.True(Vector3.Distance(Vector3.UnitY, Geometry2D.RotateToVector(1f, 0f, MathF.PI / 2)) < 1e-6f);
        Assert.True(Vector3.Distance(Vector3.UnitY, Geometry2D.RotateToVector(1d, 0d, Math.PI / 2)) < 1e-6f);
        Assert.Equal(45, Geometry2D.AngleAtVertex(Vector2.Zero, Vector2.UnitX, Vector2.One), 0.01f);
        // The line goes through the origin at 90 degrees, so it is the y axis, and (3, 8) lies 3
        // away.
        Assert.Equal(3, Geometry2D.DistanceToLine(MathF.PI / 2, 3, 8), 0.001f);
        Assert.Equal(new Vector3(0, 0, 1), GeometryUtils.TriangleNormal(Vector3.Zero, Vector3.UnitX, Vector3.UnitY));
        // The second vector is a direction, not an end point. It needn't have length 1, and the
        // result may lie beyond it: 5 is 2.5 times the 2.
        Assert.Equal(new Vector3(5, 1, 0), GeometryUtils.ClosestPointOnLine(new(0, 1, 0), new(2, 0, 0), new(5, 7, 0)));
    }
}
