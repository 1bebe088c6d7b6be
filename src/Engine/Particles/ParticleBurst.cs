namespace Engine;

/// <summary>Particles that appear at once.</summary>
public sealed class ParticleBurst
{
    public float Time;
    public int Count = 10;
}
