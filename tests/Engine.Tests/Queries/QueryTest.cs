/*
 * Gives query tests a host of their own and short ways to place boxes and to sweep or overlap with
 * a chosen shape. Colliders join the scene by being added to nodes, and Physics is then asked
 * through static calls, so derived tests need no access to the host.
 */
namespace Engine.Tests.Queries;

/// <summary>A scene of colliders, and three shapes that all reach half a unit to every side of their middle.</summary>
public abstract class QueryTest : IDisposable
{
    /// <summary>
    /// Has all 32 bits set, so the mask lets through any layer.
    /// </summary>
    protected const int All = -1;

    private readonly TestHost host = new();

    public enum Mover { Ball, Box, Capsule }

    public void Dispose()
    {
        host.Dispose();
        // The class can be derived from, and a subclass with a finalizer should not run it after
        // Dispose.
        GC.SuppressFinalize(this);
    }

    protected static BoxCollider Box(Vector3 center, Vector3 size, int layer = 0)
    {
        BoxCollider box = new Node("Box") { Layer = layer, Position = center }.Add<BoxCollider>();
        box.Size = size;
        return box;
    }

    /// <summary>
    /// The capsule's ends lie 0.2 above and below the middle with a radius of 0.3, so it reaches
    /// 0.5 up and down but 0.3 sideways.
    /// </summary>
    protected static int Sweep(Mover mover, Vector3 from, Vector3 direction, float length, Span<Hit> hits, int mask = All) => mover switch
    {
        Mover.Ball => Physics.SweepSphere(from, 0.5f, direction, length, mask, hits),
        Mover.Box => Physics.SweepBox(from, new Vector3(0.5f), direction, length, mask, hits),
        _ => Physics.SweepCapsule(from - new Vector3(0, 0.2f, 0), from + new Vector3(0, 0.2f, 0), 0.3f, direction, length, mask, hits),
    };

    protected static int Overlap(Mover mover, Vector3 at, Span<Collider?> found) => mover switch
    {
        Mover.Ball => Physics.OverlapSphere(at, 0.5f, All, found),
        Mover.Box => Physics.OverlapBox(at, new Vector3(0.5f), All, found),
        _ => Physics.OverlapCapsule(at - new Vector3(0, 0.2f, 0), at + new Vector3(0, 0.2f, 0), 0.3f, All, found),
    };

    protected static void Near(Vector3 expected, Vector3 actual, float by = 1e-3f) =>
        Assert.True(Vector3.Distance(expected, actual) < by, "Expected " + expected + ", found " + actual);
}
