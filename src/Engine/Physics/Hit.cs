namespace Engine;

/// <summary>What a query met; without a collider it met nothing.</summary>
public struct Hit
{
    public Collider? Collider;
    public Vector3 Point, Normal;
    public float Distance;
}
