/*
 * Holds this game's own development switches on top of those that FeatureOnOffAssetBase shares
 * among games. Switches without an initial value start as off. The constructor turns on three of
 * the inherited ones.
 */
namespace Game;

/// <summary>The game's switches for development.</summary>
public sealed class FeatureOnOff : FeatureOnOffAssetBase
{
    public uint LevelGenerationSeedMax = 10000;
    public bool NoTransitionBlocks;
    public bool AutoResumeRun;
    public bool UnlockAll;
    public bool disableSuperHero;
    public bool disablePowerupLimits;
    public bool pauseOnLoadingScreen;
    public bool onlyOptionalSiteChanges;
    public bool onlyForcedSiteChanges;
    public bool DisableParticleEffects;
    public bool IgnoreCollectables;

    // Nothing in the game reads these yet.
    public bool test_slomoOnKill;
    public bool disableWallrun;
    public GameMode TestingGameMode;
    public Site TestingSite;
    /// <summary>
    /// Starts at −1 because 0 would already be the index of a first mission.
    /// </summary>
    public int TestingMissionIndex = -1;
    public bool alwaysForceMissionIndex;
    public bool DontExitTestingGameMode;
    public bool sliceBuilder;
    public bool DisablePowerMechanic;

    /// <summary>
    /// These fields belong to the base class, which leaves them off, so a field initialiser here
    /// cannot set them. The constructor runs after the base class is set up and its values
    /// therefore stay.
    /// </summary>
    public FeatureOnOff()
    {
        NativeTouchInput = true;
        SendBuiltinErrors = true;
        AutomationKillPlayerOnHit = true;
    }
}
