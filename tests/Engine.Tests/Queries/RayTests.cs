/*
 * Checks rays and lines against boxes, a sphere and a mesh: what counts as a hit, which collider
 * is reported, and at what distance, point and normal. Scenes are built with the helpers of
 * QueryTest and asked through Physics, which sees all colliders, or through a single collider's
 * own Ray. The last test also compares a sweep and the bounds of a walk surface with the same
 * mesh.
 */
namespace Engine.Tests.Queries;

public sealed class RayTests : QueryTest
{
    private static readonly Vector3 Down = -Vector3.UnitY;

    [Fact]
    public void A_collider_around_the_origin_is_not_met()
    {
        BoxCollider around = Box(default, new(4, 4, 4)), below = Box(new(0, -10, 0), new(4, 4, 4));
        SphereCollider ball = new Node("Ball").Add<SphereCollider>();
        // The ray starts inside both the big box and the ball, so the first hit is the lower box,
        // whose top is at -10 + 2 = -8.
        Assert.True(Physics.Ray(default, Down, 20, All, out Hit hit));
        Assert.Equal((below, 8, Vector3.UnitY), (hit.Collider, hit.Distance, hit.Normal));
        Near(new(0, -8, 0), hit.Point);

        Hit[] hits = new Hit[4];
        Assert.Equal(3, Physics.RayAll(new(0, 5, 0), Down, 20, All, hits));
        // The ball was made last but is expected second, so the order is by distance and not by
        // creation.
        Assert.Equal([around, ball, below], hits[..3].Select(found => found.Collider));
    }

    /// <summary>
    /// The box's top lies 1 below the origin, so 0.9 falls short. Zero length, a zero direction and
    /// NaN must count as misses too.
    /// </summary>
    [Theory]
    [InlineData(0, -1, 0, 0)]
    [InlineData(0, 0, 0, 5)]
    [InlineData(0, -1, 0, 0.9f)]
    [InlineData(0, 1, 0, 5)]
    [InlineData(float.NaN, 0, 0, 5)]
    public void A_miss_leaves_an_empty_hit(float x, float y, float z, float length)
    {
        BoxCollider box = Box(new(0, -2, 0), new(2, 2, 2));
        Assert.False(Physics.Ray(default, new(x, y, z), length, All, out Hit hit));
        Assert.Equal(default, hit);
        Assert.False(box.Ray(default, new(x, y, z), length, out hit));
        Assert.Equal(default, hit);
    }

    [Fact]
    public void A_line_ends_at_its_second_point_and_sees_only_its_layers()
    {
        BoxCollider box = Box(new(0, -2, 0), new(2, 2, 2), layer: 16);
        // From 3 to -1 is a length of 4 and ends exactly on the top face, which still counts as a
        // hit.
        Assert.True(Physics.Line(new(0.5f, 3, 0.5f), new(0.5f, -1, 0.5f), 1 << 16, out Hit hit));
        Assert.Equal((box, 4), (hit.Collider, hit.Distance));
        Assert.False(Physics.Line(new(0.5f, 3, 0.5f), new(0.5f, -0.9f, 0.5f), 1 << 16, out _));
        Assert.False(Physics.Line(new(0.5f, 3, 0.5f), new(0.5f, -1, 0.5f), ~(1 << 16), out _));
        // A line between two equal points has no direction and meets nothing.
        Assert.False(Physics.Line(new(0.5f, 3, 0.5f), new(0.5f, 3, 0.5f), 1 << 16, out _));
    }

    /// <summary>The runner climbs a ramp by asking for its height below him.</summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 0.5f)]
    [InlineData(2.5f, 1.25f)]
    public void A_ramp_is_as_high_as_its_slope_says(float z, float height)
    {
        BoxCollider ramp = Box(new(0, 0.661f, 1.5f), new(2.25f, 3.354f, 0.2f));
        ramp.Node.LocalEuler = new(63.435f, 0, 0);
        Assert.Equal(1.5f, ramp.Bounds.Max.Y, 0.01f);
        BoxCollider other = Box(new(0, 5, z), new(2, 0.1f, 2));
        Assert.True(ramp.Ray(new(0, 10, z), Down, 20, out Hit hit));
        // The slope rises 1 for every 2 along z. The turned box's face lies about 0.023 above z /
        // 2, hence the tolerance of 0.03.
        Assert.Equal(height, hit.Point.Y, 0.03f);
        Near(new(0, 0.8944f, -0.4472f), hit.Normal);
        // The scene's ray stops at the other box, which hangs at height 5 between the start and
        // the ramp.
        Assert.True(Physics.Ray(new(0, 10, z), Down, 20, All, out hit));
        Assert.Equal(other, hit.Collider);
    }

    [Fact]
    public void Rays_meet_a_mesh_from_both_sides_and_sweeps_pass_through_it()
    {
        Mesh mesh = new() { Positions = [new(-1, 0, -1), new(-1, 0, 1), new(1, 0, 1), new(1, 0, -1)] };
        mesh.SetIndices([0, 1, 2, 0, 2, 3]);
        // The negative scale mirrors the mesh and turns its winding round; the expected normals
        // must still face the ray on both sides.
        Node node = new("Ground") { Position = new(0, 2, 0), LocalScale = new(-3, 1, 3) };
        node.Add<MeshFilter>().Mesh = mesh;
        MeshCollider ground = node.Add<MeshCollider>();
        foreach (float side in new[] { 1f, -1f })
        {
            Assert.True(Physics.Ray(new(2.5f, 2 + 3 * side, 2.5f), new(0, -side, 0), 10, All, out Hit hit));
            Assert.Equal((ground, 3, new Vector3(0, side, 0)), (hit.Collider, hit.Distance, hit.Normal));
        }
        // Scaled by 3 the square ends at 3, so 3.1 is just outside.
        Assert.False(Physics.Ray(new(3.1f, 5, 0), Down, 10, All, out _));
        Assert.Equal(0, Physics.SweepSphere(new(0, 5, 0), 1, Down, 10, All, new Hit[1]));

        WalkSurface surface = node.Add<WalkSurface>();
        surface.Build();
        Near(new(0, 2, 0), surface.SourceBounds.Center);
        // The size stays positive in spite of the mirrored x axis: 2 * 3 = 6.
        Near(new(6, 0, 6), surface.SourceBounds.Size);
    }
}
