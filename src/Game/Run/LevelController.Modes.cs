namespace Game;

public sealed partial class LevelController
{
    public GameMode CurrentGameMode { get; set; }
    public float timeLastInSuperHero { get; set; } = float.NegativeInfinity;
    public float timeLastTeleport { get; set; } = float.NegativeInfinity;

    /// <summary>Enters another way of moving; the change takes that much of the road.</summary>
    public void ChangeGameMode(GameMode mode, float distance) => NotYet.Say();
    public void EndGameMode(float distance) => NotYet.Say();
    public SuperHeroLandingJob StartSuperHeroLanding() => NotYet.Answer<SuperHeroLandingJob>(new());
    public void ClearBonusLevel() => NotYet.Say();
}
