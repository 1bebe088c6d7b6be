namespace Engine;

internal struct Particle
{
    /// <summary>In the world or in the node's own space, as the system says.</summary>
    public Vector3 Position, Velocity;
    /// <summary>What a mesh turns about.</summary>
    public Vector3 Axis;
    public Color Color;
    public float Age, Life, Size;
    /// <summary>Degrees, and degrees a second.</summary>
    public float Angle, Spin;
    /// <summary>The row of the flip-book.</summary>
    public int Row;
}
