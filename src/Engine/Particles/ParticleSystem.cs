namespace Engine;

/// <summary>Many small pictures or meshes that live for a moment.</summary>
public sealed class ParticleSystem : Renderer
{
    public float Duration = 1;
    public bool Loop;
    public bool PlayOnEnable = true;
    [NotStored] public bool IsPlaying { get; private set; }

    /// <summary>A factor on the size of particles that are still to come.</summary>
    public float StartSize { get; set; } = 1;

    // These act on this system alone, not on others below it.
    public void Play() => throw new NotImplementedException();
    public void StopEmission() => throw new NotImplementedException();
    public void Clear() => throw new NotImplementedException();
    /// <summary>Moves on from the present state.</summary>
    public void Simulate(float seconds) => throw new NotImplementedException();

    internal override void Collect(DrawList list) => throw new NotImplementedException();
}
