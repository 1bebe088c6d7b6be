namespace Engine;

/// <summary>
/// Questions about where things are. Masks choose layers, triggers are reported like others, results come nearest
/// first and the nearest stay when the span is too short.
/// </summary>
public static class Physics
{
    public static int SweepSphere(Vector3 center, float radius, Vector3 direction, float length, int mask, Span<Hit> hits) => throw new NotImplementedException();
    public static int SweepBox(Vector3 center, Vector3 half, Vector3 direction, float length, int mask, Span<Hit> hits) => throw new NotImplementedException();
    public static int SweepCapsule(Vector3 a, Vector3 b, float radius, Vector3 direction, float length, int mask, Span<Hit> hits) => throw new NotImplementedException();
    public static int OverlapSphere(Vector3 center, float radius, int mask, Span<Collider?> found) => throw new NotImplementedException();
    public static int OverlapBox(Vector3 center, Vector3 half, int mask, Span<Collider?> found) => throw new NotImplementedException();
    public static int OverlapCapsule(Vector3 a, Vector3 b, float radius, int mask, Span<Collider?> found) => throw new NotImplementedException();
    public static bool Ray(Vector3 origin, Vector3 direction, float length, int mask, out Hit hit) => throw new NotImplementedException();
    public static int RayAll(Vector3 origin, Vector3 direction, float length, int mask, Span<Hit> hits) => throw new NotImplementedException();
    public static bool Line(Vector3 a, Vector3 b, int mask, out Hit hit) => throw new NotImplementedException();
}
