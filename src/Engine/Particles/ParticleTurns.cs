namespace Engine;

/// <summary>Moves all running particle systems on, once a frame.</summary>
internal sealed class ParticleTurns
{
    public static ParticleTurns Current { get; set; } = new();

    public void Run() { }
}
