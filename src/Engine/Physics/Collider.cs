namespace Engine;

/// <summary>A shape that queries meet while its component runs.</summary>
public abstract class Collider : Component
{
    /// <summary>A mark for the game; queries report triggers like others.</summary>
    public bool IsTrigger { get; set; }

    /// <summary>The box around the shape in the world.</summary>
    public Bounds Bounds => throw new NotImplementedException();

    /// <summary>A ray against this collider alone.</summary>
    public bool Ray(Vector3 origin, Vector3 direction, float length, out Hit hit) => throw new NotImplementedException();
}
