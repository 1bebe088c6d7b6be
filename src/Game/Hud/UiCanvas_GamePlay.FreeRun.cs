namespace Game;

public sealed partial class UiCanvas_GamePlay
{
    /// <summary>The energy of a checkpoint flies to it.</summary>
    public UiText FreeRunTargetsReachedText = null!;

    /// <summary>The player had all his energy at the last look: this run brings none.</summary>
    public bool energyMaxed { get; private set; } = true;
    /// <summary>How far it is to the next energy.</summary>
    public long FreeRunCheckpointDistance => NotYet.Answer(0L);

    /// <summary>For free runs that bring no energy: shows the distance.</summary>
    public void UpdateFreeRunTarget(int distance) => NotYet.Say();
    /// <summary>For free runs that bring energy: fills the bar up to the next one.</summary>
    public void UpdateFreeRunTarget(long distance) => NotYet.Say();
    public void FreeRunCheckpointSpawned() => NotYet.Say();
    public void FreeRunCheckpointReached() => NotYet.Say();
}
