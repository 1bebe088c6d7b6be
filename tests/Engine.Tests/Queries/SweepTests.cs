/*
 * Puts sweep, overlap and ray queries to colliders whose place is known, so that distance, point
 * and normal can be worked out by hand. A typical test sets up boxes, asks the same question once
 * for each Mover value and reads the answers from the shared hits array. The movers set out from
 * or near the origin, mostly along z. Other tests fix the order of results, the behaviour of a
 * full buffer and the absence of allocations.
 */
namespace Engine.Tests.Queries;

public sealed class SweepTests : QueryTest
{
    private static readonly Vector3 Ahead = Vector3.UnitZ;

    private readonly Hit[] hits = new Hit[8];

    /// <summary>One and the same box in the world, from 4 to 6 along z, made in different ways.</summary>
    [Theory]
    [InlineData("plain")]
    [InlineData("scaled")]
    [InlineData("turned")]
    [InlineData("mirrored")]
    [InlineData("below a turned and mirrored parent")]
    public void A_wall_ahead_is_met_where_it_stands(string made)
    {
        Node node = new("Wall");
        BoxCollider box = node.Add<BoxCollider>();
        box.Size = new(4, 2, 2);
        // Each case has to end at centre z = 5 with size (4, 2, 2). Scaled gives 1 + 1 * 4 = 5 and
        // a depth of 0.5 * 4 = 2; mirrored gives 2 + (-3 * -1) = 5.
        switch (made)
        {
            case "plain": node.Position = new(0, 0, 5); break;
            case "scaled":
                (node.Position, node.LocalScale) = (new(0, 0, 1), new(2, 1, 4));
                (box.Size, box.Center) = (new(2, 2, 0.5f), new(0, 0, 1));
                break;
            case "turned": (node.Position, node.Euler, box.Size) = (new(0, 0, 5), new(0, 90, 0), new(2, 2, 4)); break;
            case "mirrored": (node.Position, node.LocalScale, box.Center) = (new(0, 0, 2), new(1, 1, -1), new(0, 0, -3)); break;
            default:
                // The parent's mirrored x turns -5 into 5, and its turn of -90 degrees carries
                // that onto z = 5. The local values are written after SetParent, so its effect on
                // them does not matter.
                node.SetParent(new Node("Block") { Euler = new(0, -90, 0), LocalScale = new(-1, 1, 1) });
                (node.LocalPosition, node.LocalRotation, box.Size) = (new(-5, 0, 0), Quaternion.Identity, new(2, 2, 4));
                break;
        }
        Near(new(0, 0, 5), box.Bounds.Center);
        Near(new(4, 2, 2), box.Bounds.Size);
        foreach (Mover mover in Enum.GetValues<Mover>())
        {
            // The reach ahead of the mover's centre: the face at z = 4 is met after 3.5, or 3.7
            // for the capsule, so a length of 3.4 falls short for each.
            float nose = mover == Mover.Capsule ? 0.3f : 0.5f;
            Assert.Equal(1, Sweep(mover, Vector3.Zero, Ahead, 10, hits));
            Assert.Equal(4 - nose, hits[0].Distance, 1e-3f);
            Assert.Equal(4, hits[0].Point.Z, 1e-3f);
            Assert.Equal(-Ahead, hits[0].Normal);
            Assert.Equal(0, Sweep(mover, Vector3.Zero, Ahead, 3.4f, hits));
        }
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(0.00005f, true)]
    [InlineData(0.01f, false)]
    public void What_just_touches_on_its_way_counts(float gap, bool met)
    {
        // The top face lies at y = 0 and each mover reaches 0.5 down, so it passes over the box at
        // a height of gap. The tolerance for touching lies between 0.00005 and 0.01.
        Box(new(0, -1, 5), new(2, 2, 2));
        foreach (Mover mover in Enum.GetValues<Mover>())
            Assert.True(Sweep(mover, new(0, 0.5f + gap, 0), Ahead, 10, hits) == (met ? 1 : 0), mover + " with a gap of " + gap);
        Assert.Equal(met ? 1 : 0, Sweep(Mover.Ball, new(1.5f + gap, 0, 0), Ahead, 10, hits));
    }

    [Theory]
    [InlineData(0, 0, 1, 5)]
    [InlineData(0, 0, 1, 0)]
    [InlineData(0, 0, 0, 5)]
    [InlineData(float.NaN, 0, 1, 5)]
    public void What_overlaps_the_start_is_reported_whatever_the_way(float x, float y, float z, float length)
    {
        // The second box begins at x = 0.25, just within the capsule's radius of 0.3. Both
        // distances are 0, so creation decides the order.
        BoxCollider around = Box(new(0, 0, 0.2f), new(3, 3, 3)), touched = Box(new(1, 0, 0), new(1.5f, 1, 1));
        // The normal points against the way only if there is one. Zero length, a zero direction or
        // NaN, which fails x == 0, gives a zero normal.
        Vector3 direction = new(x, y, z), against = length > 0 && z > 0 && x == 0 ? -direction : Vector3.Zero;
        foreach (Mover mover in Enum.GetValues<Mover>())
        {
            Assert.Equal(2, Sweep(mover, Vector3.Zero, direction, length, hits));
            Assert.Equal([around, touched], hits[..2].Select(hit => hit.Collider));
            Assert.All(hits[..2], hit => Assert.Equal((0, Vector3.Zero, against), (hit.Distance, hit.Point, hit.Normal)));
        }
    }

    /// <summary>The runner takes a normal that looks along his way for something he has passed.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(90)]
    [InlineData(270)]
    public void Walls_to_the_side_look_exactly_sideways(float turn)
    {
        BoxCollider wall = Box(new(4, 0, 0), new(2, 2, 2));
        wall.Node.SetParent(new Node("Junction") { Euler = new(0, 13, 0) });
        // Euler has to count in the world: the parent's 13 degrees must cancel out completely,
        // because the normal is compared without a tolerance.
        wall.Node.Euler = new(0, turn, 0);
        Vector3 at = wall.Bounds.Center;
        for (int i = 0; i < 50; i++)
            foreach (Mover mover in Enum.GetValues<Mover>())
            {
                // At i = 49 the capsule travels 1.7 along x and reaches z = 0.49 + 1.7 * 0.245,
                // about 0.91. The contact thus stays on the face, which ends at 1.
                Assert.Equal(1, Sweep(mover, at + new Vector3(-3, 0, i * 0.01f), Vector3.Normalize(new(1, 0, 0.005f * i)), 5, hits));
                Assert.Equal(-Vector3.UnitX, hits[0].Normal);
            }
    }

    [Fact]
    public void A_change_acts_on_the_very_next_question()
    {
        BoxCollider box = Box(new(0, 0, 5), Vector3.One, layer: 3);
        Node node = box.Node, block = new("Block");
        node.SetParent(block);
        Assert.Equal(4, Distance());
        block.Position = new(0, 0, 2);
        Assert.Equal(6, Distance());
        // Half a turn around the block at z = 2 puts the box at 2 - 5 = -3, behind the start.
        block.Euler = new(0, 180, 0);
        Assert.Null(Distance());
        block.Euler = default;
        box.Size = new(1, 1, 3);
        // The centre is at 7 and the front at 7 - 1.5 = 5.5, less the ball's radius of 0.5.
        Assert.Equal(5, Distance());
        node.Layer = 4;
        Assert.Null(Distance());
        node.Layer = 3;
        box.Enabled = false;
        Assert.Null(Distance());
        box.Enabled = true;
        block.Active = false;
        Assert.Null(Distance());
        block.Active = true;
        Assert.Equal(5, Distance());
        block.RemoveNow();
        Assert.Null(Distance());

        // The mask lets only layer 3 through, and any count other than one gives null.
        float? Distance() =>
            Physics.SweepSphere(Vector3.Zero, 0.5f, Ahead, 20, 1 << 3, hits) == 1 ? MathF.Round(hits[0].Distance, 3) : null;
    }

    [Fact]
    public void The_nearest_come_first_and_stay_when_there_is_no_room()
    {
        BoxCollider far = Box(new(0, 0, 9), Vector3.One), near = Box(new(0, 0, 3), Vector3.One), twin = Box(new(0, 0, 3), Vector3.One);
        near.IsTrigger = true;
        // A trigger counts as a hit too. It precedes its twin at the same distance because it was
        // created first.
        Assert.Equal(3, Sweep(Mover.Ball, Vector3.Zero, Ahead, 20, hits));
        Assert.Equal([near, twin, far], hits[..3].Select(hit => hit.Collider));
        // Only slots 4 and 5 are offered, so the farthest hit is dropped and slot 6 must stay
        // empty.
        Assert.Equal(2, Sweep(Mover.Ball, Vector3.Zero, Ahead, 20, hits.AsSpan(4, 2)));
        Assert.Equal([near, twin], hits[4..6].Select(hit => hit.Collider));
        Assert.Null(hits[6].Collider);
        Assert.Equal(0, Sweep(Mover.Ball, Vector3.Zero, Ahead, 20, []));
    }

    [Fact]
    public void Balls_and_capsules_are_met_on_their_round_sides()
    {
        SphereCollider ball = new Node("Ball") { Position = new(0.6f, 0, 5), LocalScale = new(1, -2, 1) }.Add<SphereCollider>();
        Assert.Equal(1, Sweep(Mover.Ball, Vector3.Zero, Ahead, 10, hits));
        // The radii add up to 1.5: 0.5 for the mover and 1 for the collider, whose largest scale
        // is 2 once the sign is ignored. With the centres 0.6 apart sideways, contact comes at
        // about 5 - 1.375 = 3.625.
        Assert.Equal(5 - MathF.Sqrt(1.5f * 1.5f - 0.6f * 0.6f), hits[0].Distance, 1e-4f);
        Near(Vector3.Normalize(new Vector3(0, 0, hits[0].Distance) - ball.Node.Position), hits[0].Normal);
        foreach (Mover mover in Enum.GetValues<Mover>()) Assert.Equal(1, Sweep(mover, Vector3.Zero, Ahead, 10, hits));

        ball.RemoveNow();
        CapsuleCollider capsule = new Node("Capsule") { Position = new(0, 0, 5), Euler = new(90, 0, 0) }.Add<CapsuleCollider>();
        Near(new(1, 1, 2), capsule.Bounds.Size);
        foreach (Mover mover in Enum.GetValues<Mover>())
        {
            Assert.Equal(1, Sweep(mover, Vector3.Zero, Ahead, 10, hits));
            Near(new(0, 0, 4), hits[0].Point, 5e-3f);
        }
    }

    [Fact]
    public void Overlaps_are_told_in_order_of_creation_and_end_with_the_surface()
    {
        BoxCollider first = Box(new(0, 0, 1), new(1, 1, 1)), second = Box(default, new(0.5f, 0.5f, 0.5f));
        Collider?[] found = new Collider?[4];
        foreach (Mover mover in Enum.GetValues<Mover>())
        {
            float reach = mover == Mover.Capsule ? 0.3f : 0.5f;
            // The first box begins at z = 0.5, so the mover just touches it here and misses it by
            // 0.01 below.
            Assert.Equal(2, Overlap(mover, new(0, 0, 0.5f - reach), found));
            Assert.Equal([first, second], found[..2]);
            Assert.Equal(1, Overlap(mover, new(0, 0, 0.49f - reach), found));
            Assert.Equal(second, found[0]);
        }
    }

    [Fact]
    public void Questions_allocate_nothing()
    {
        for (int i = 0; i < 200; i++) Box(new(i % 3 * 3, 0, i), Vector3.One);
        Node moved = Box(new(0, 0, 4), Vector3.One).Node;
        Collider?[] found = new Collider?[4];
        // An unmeasured round first, so that allocations made only once are not counted.
        Ask();
        Assert.Equal(0, Garbage.Of(Ask));

        void Ask()
        {
            // A plain loop, because Enum.GetValues allocates an array and would spoil the
            // measurement.
            for (Mover mover = Mover.Ball; mover <= Mover.Capsule; mover++)
            {
                // Moving a box before the questions makes the measurement cover the handling of a
                // change as well.
                moved.Position += new Vector3(0, 0.01f, 0);
                Sweep(mover, Vector3.Zero, Ahead, 50, hits);
                Overlap(mover, Vector3.Zero, found);
                Physics.RayAll(new(0, 0, -3), Ahead, 50, All, hits);
            }
        }
    }
}
