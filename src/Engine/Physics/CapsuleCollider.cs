namespace Engine;

public sealed class CapsuleCollider : Collider
{
    public Vector3 Center { get; set; }
    public float Radius { get; set; } = 0.5f;
    /// <summary>The whole length, both caps included.</summary>
    public float Height { get; set; } = 2;
    /// <summary>The long axis: 0 x, 1 y, 2 z.</summary>
    public int Axis { get; set; } = 1;
}
