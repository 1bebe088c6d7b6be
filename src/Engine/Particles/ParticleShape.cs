namespace Engine;

/// <summary>Where particles begin and which way they fly, in the node's own space.</summary>
public enum ParticleShape
{
    /// <summary>All directions from the middle.</summary>
    Point,
    /// <summary>Outwards, from anywhere within the radius.</summary>
    Sphere,
    /// <summary>Outwards along the ground, from the circle.</summary>
    Ring,
    /// <summary>Upwards, from anywhere within the box.</summary>
    Box,
    /// <summary>Upwards from a disc, spread by the angle.</summary>
    Cone,
}
