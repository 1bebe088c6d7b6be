/*
 * Checks how many particles live at a given time, how they move, and which vertices they are drawn
 * with. Make builds an effect on a sleeping node and wakes it once it is set up; the host must
 * exist by then. Frames of fixed length then drive the effect, and Counts notes the number alive
 * after each. The drawing tests collect the system into a draw list for a camera and read the
 * corners of the resulting mesh.
 */
namespace Engine.Tests.Particles;

public sealed class ParticleTests
{
    private static ParticleSystem Make(Action<ParticleSystem> set)
    {
        // The node sleeps while the system is set up, because waking it may start playing at once,
        // and that has to happen with the final settings.
        Node node = new("effect") { Active = false };
        ParticleSystem system = node.Add<ParticleSystem>();
        set(system);
        node.Active = true;
        return system;
    }

    private static int[] Counts(TestHost host, ParticleSystem system, int frames) =>
        [.. Enumerable.Range(0, frames).Select(_ =>
        {
            host.Frame(0.1f);
            return system.Count;
        })];

    [Fact]
    public void Rates_bursts_and_lives_give_the_numbers_over_time()
    {
        using TestHost host = new();
        // Two particles are born per frame for 0.5 seconds. A life of 0.27 shows in three frames
        // of 0.1, so the count climbs to 6, holds, and falls to 0.
        ParticleSystem steady = Make(s => (s.Rate, s.Duration, s.Life) = (20, 0.5f, new Vector2(0.27f)));
        // The five from time 0 show in frames 1 to 3, the three from 0.25 in frames 3 to 5. The
        // next round begins in frame 5, which therefore counts 3 + 5 = 8.
        ParticleSystem bursts = Make(s => (s.Bursts, s.Duration, s.Life, s.Loop) =
            ([new ParticleBurst { Count = 5 }, new ParticleBurst { Time = 0.25f, Count = 3 }], 0.5f, new Vector2(0.27f), true));
        int[][] counts = [new int[9], new int[9]];
        for (int i = 0; i < 9; i++)
        {
            host.Frame(0.1f);
            (counts[0][i], counts[1][i]) = (steady.Count, bursts.Count);
        }
        Assert.Equal([2, 4, 6, 6, 6, 4, 2, 0, 0], counts[0]);
        Assert.Equal([5, 5, 8, 3, 8, 5, 5, 3, 3], counts[1]);
        Assert.True(!steady.IsPlaying && bursts.IsPlaying);

        // Stopping lets living particles finish: the last three show once more, and no new round
        // adds its five. Play then starts again at the first burst.
        bursts.StopEmission();
        Assert.Equal([3, 0, 0], Counts(host, bursts, 3));
        bursts.Play();
        Assert.Equal([5], Counts(host, bursts, 1));
    }

    [Fact]
    public void An_effect_can_be_under_way_when_it_is_first_seen()
    {
        using TestHost host = new();
        ParticleSystem system = Make(s => (s.Rate, s.PlayOnEnable, s.Life) = (10, false, new Vector2(5)));
        Assert.Equal([0], Counts(host, system, 1));
        // Play goes on from the three simulated particles and stops at ten, one second's worth at
        // this rate. The second round shows that Clear also sets the clock back.
        for (int round = 0; round < 2; round++)
        {
            system.Clear();
            for (int i = 0; i < 3; i++) system.Simulate(0.1f);
            Assert.Equal(3, system.Count);
            system.Play();
            Assert.Equal([4, 5, 6, 7, 8, 9, 10, 10], Counts(host, system, 8));
        }
        Time.Scale = 0;
        host.Frame();
        // Particles live 5 seconds and time stands still, so it is switching off the node that
        // empties the system.
        system.Node.Active = false;
        Assert.Equal((0, false), (system.Count, system.IsPlaying));
    }

    [Fact]
    public void Particles_stay_in_the_world_or_go_with_their_node()
    {
        using TestHost host = new();
        void Still(ParticleSystem s) => (s.Bursts, s.Speed, s.Life) = ([new ParticleBurst { Count = 1 }], Vector2.Zero, new Vector2(9));
        ParticleSystem with = Make(Still), behind = Make(s =>
        {
            Still(s);
            s.InWorld = true;
            s.Gravity = 10;
        });
        // The particle must be born before the nodes move, or both would start at 100.
        host.Frame(0.01f);
        with.Node.Position = behind.Node.Position = new Vector3(100, 0, 0);
        for (int i = 0; i < 100; i++) host.Frame(0.01f);
        Assert.Equal(100, with.Bounds.Center.X, 1e-2f);
        Assert.Equal(0, behind.Bounds.Center.X, 1e-2f);
        // One second of fall gives 10 * 1 * 1 / 2 = 5; the tolerance leaves room for moving in
        // steps.
        Assert.Equal(-5, behind.Bounds.Center.Y, 0.1f);
    }

    [Fact]
    public void Pictures_face_the_camera_and_take_their_part_of_the_flip_book()
    {
        using TestHost host = new();
        Node eye = new("eye") { Position = new Vector3(10, 0, 0), Euler = new Vector3(0, -90, 0) };
        Camera camera = eye.Add<Camera>();
        ParticleSystem system = Make(s =>
        {
            (s.Bursts, s.Speed, s.Life, s.Size) = ([new ParticleBurst { Count = 1 }], Vector2.Zero, Vector2.One, new Vector2(2));
            (s.Columns, s.EndTint, s.Colors) = (4, new Color(1, 1, 1, 0), [new Color(1, 0, 0)]);
            s.SharedMaterial = DrawnFrame.Current.Defaults.Sprite;
        });
        host.Frame(0.01f);
        // At about 0.6 of its life the particle shows picture 2 of 4 (0.6 * 4 = 2.4), so u runs
        // from 0.5 to 0.75. Its opacity has faded to about 0.4 * 255 = 102.
        host.Run(0.6f, 0.1f);

        DrawList list = new();
        list.Begin(camera);
        system.Collect(list, default);
        StreamMesh mesh = (StreamMesh)list.Sort()[0].Mesh;
        Assert.Equal((4, 6), (mesh.VertexCount, mesh.IndexCount));
        // Looking along −x, the picture's right is the world's +z.
        Vector3[] corners = [new(0, -1, -1), new(0, 1, -1), new(0, 1, 1), new(0, -1, 1)];
        for (int i = 0; i < 4; i++) Assert.True(Vector3.Distance(corners[i], mesh.Vertices[i].Position) < 1e-3f);
        Assert.Equal((new Vector2(0.5f, 0), new Vector2(0.75f, 1)), (mesh.Vertices[0].Uv, mesh.Vertices[2].Uv));
        Assert.Equal((255, 0), (mesh.Vertices[0].Color.R, mesh.Vertices[0].Color.G));
        Assert.InRange(mesh.Vertices[0].Color.A, 95, 110);
    }

    /// <summary>The eye looks along z, as the particle flies towards it.</summary>
    [Theory]
    [InlineData(3, 0)]
    [InlineData(0, -3)]
    [InlineData(2, 2)]
    public void Streaks_that_come_towards_the_camera_run_outwards(float x, float y)
    {
        using TestHost host = new();
        Camera camera = new Node("eye").Add<Camera>();
        ParticleSystem system = Make(s =>
        {
            (s.Bursts, s.Speed, s.Shape, s.ShapeSize, s.Spread) =
                ([new ParticleBurst { Count = 1 }], new Vector2(10), ParticleShape.Cone, Vector3.Zero, 0);
            (s.Stretch, s.Size, s.SharedMaterial) = (1, new Vector2(0.1f), DrawnFrame.Current.Defaults.Sprite);
            (s.Node.Position, s.Node.Euler) = (new Vector3(x, y, 8), new Vector3(-90, 0, 0));
        });
        host.Frame(0.01f);

        DrawList list = new();
        list.Begin(camera);
        system.Collect(list, default);
        Span<StreamVertex> corners = ((StreamMesh)list.Sort()[0].Mesh).Vertices;
        Vector3 along = Vector3.Normalize(corners[1].Position - corners[0].Position);
        // A path parallel to the view runs along the line through the middle of the picture, so
        // the long edge must point along (x, y). The absolute value accepts either sense, and x
        // and y must not both be 0.
        Assert.Equal(1, MathF.Abs(Vector3.Dot(along, Vector3.Normalize(new Vector3(x, y, 0)))), 1e-3f);
    }
}
