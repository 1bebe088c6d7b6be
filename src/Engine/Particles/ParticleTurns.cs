namespace Engine;

/// <summary>Moves all running particle systems on, once a frame.</summary>
internal sealed class ParticleTurns
{
    public static ParticleTurns Current { get; set; } = new();

    public CallList Systems { get; } = new(static _ => 0, static system => ((ParticleSystem)system).Turn(), "particles");

    public void Run() => Systems.Run();
}
