namespace Engine;

/// <summary>What a query met; without a collider it met nothing.</summary>
public struct Hit
{
    public Collider? Collider;
    public Vector3 Point, Normal;
    public float Distance;

    /// <summary>
    /// A hit on a surface. Tiny parts of a normal are noise of turned shapes, and callers ask for signs: a wall to the
    /// side must not seem to look away.
    /// </summary>
    internal static Hit At(Collider collider, float distance, Vector3 point, Vector3 normal)
    {
        for (int axis = 0; axis < 3; axis++)
            if (MathF.Abs(normal[axis]) < 1e-3f) normal[axis] = 0;
        return new Hit { Collider = collider, Distance = distance, Point = point, Normal = Vector3.Normalize(normal) };
    }
}
