namespace Game;

/// <summary>Flies through space along a trail of coins.</summary>
public sealed partial class SuperHeroController : MovementController
{
    public Vector3 FlyStartPosition;

    private SuperHeroSettings ModeSettings => (SuperHeroSettings)Settings;

    /// <summary>The flash grows for so long, and fades for as long.</summary>
    public float GetFlashDurationHalf() => ModeSettings.FlashDuration * 0.5f;
}
