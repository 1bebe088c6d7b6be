namespace Bench;

/// <summary>What a runner asks in a frame on a street of 800 colliders, of which a moving obstacle's worth has changed.</summary>
internal sealed class Queries : IMeasurement
{
    private const int Colliders = 800, Moving = 20, Frames = 5000, Rounds = 10, All = -1;
    private const double MostMicroseconds = 50;

    private readonly Hit[] hits = new Hit[20];
    private readonly Collider?[] found = new Collider?[8];
    private readonly List<Node> moving = [];

    public bool Run()
    {
        using EngineHost host = new(new HostOptions { Content = new MemorySource() });
        for (int i = 0; i < Colliders; i++)
        {
            Node node = new("obstacle") { Position = new((i % 3 - 1) * 2.5f, 0.75f, i / 3 * 3) };
            node.Add<BoxCollider>().Size = new(2.25f, 1.5f, 1.2f);
            if (i % (Colliders / Moving) == 0) moving.Add(node);
        }
        return SteadyFrames.Measure(Rounds, Frames, MostMicroseconds, frame => Ask(frame % 700));
    }

    private void Ask(float z)
    {
        foreach (Node node in moving) node.LocalPosition += new Vector3(0, 0, 0.001f);
        Vector3 middle = new(0, 0.85f, z), forward = Vector3.UnitZ;
        // Running and sliding, what stands under and over the runner, the ground below, the road ahead, and the way beside him.
        Physics.SweepSphere(middle, 0.45f, forward, 0.5f, All, hits);
        Physics.OverlapSphere(middle, 0.45f, All, found);
        Physics.SweepCapsule(middle - forward * 0.4f, middle + forward * 0.4f, 0.25f, forward, 0.5f, All, hits);
        Physics.OverlapCapsule(middle - forward * 0.4f, middle + forward * 0.4f, 0.25f, All, found);
        Physics.Line(middle, middle - new Vector3(0, 1.05f, 0), All, out _);
        Physics.Line(middle, middle - new Vector3(0, 10, 0), All, out _);
        Physics.RayAll(new Vector3(2.5f, 0.4f, z), forward, 50, All, hits);
        Physics.SweepBox(middle, new Vector3(3.4f, 1.8f, 0.9f), forward, 0.5f, All, hits);
    }
}
