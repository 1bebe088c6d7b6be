/*
 * Unlocked power-ups are flags in the save, and GetPowerUpFlag is the one place that ties a skill
 * to its flag, for asking and for unlocking. IsSelectedCharacterPowerUpUnlocked translates a
 * collectable on the lane into its skill and asks the same flags, unless a setting lifts the
 * limits.
 */
namespace Game;

public sealed partial class DataHandler
{
    /// <summary>
    /// TryCompleteMission sets this flag with the first mission. The super hero collectable does
    /// not depend on it.
    /// </summary>
    public bool IsSuperHeroUnlocked => userData.getFlag(SaveFlagId.PowerUp_SuperHero_Unlocked);
    public void IncreaseSuperHeroCount() => userData.addInt(SaveItemId.SuperHero_Count, 1);

    public bool IsPowerUpUnlocked(GlobalType type) => userData.getFlag(GetPowerUpFlag(type));

    /// <summary>
    /// Skill_SuperPowers has a flag too but is not unlocked here.
    /// </summary>
    public void UnlockPowerUps()
    {
        UnlockPowerUp(GlobalType.Skill_DoubleCoins);
        UnlockPowerUp(GlobalType.Skill_FirstPerson);
        UnlockPowerUp(GlobalType.Skill_Magnet);
        UnlockPowerUp(GlobalType.Skill_Pogostick);
    }

    /// <summary>Whether a run may place the collectable.</summary>
    public bool IsSelectedCharacterPowerUpUnlocked(LaneObjectType type) => NoPowerUpLimits || type switch
    {
        LaneObjectType.Collectable_DoubleCoins => IsPowerUpUnlocked(GlobalType.Skill_DoubleCoins),
        LaneObjectType.Collectable_Magnet => IsPowerUpUnlocked(GlobalType.Skill_Magnet),
        LaneObjectType.Collectable_Pogostick => IsPowerUpUnlocked(GlobalType.Skill_Pogostick),
        LaneObjectType.Collectable_FirstPerson => IsPowerUpUnlocked(GlobalType.Skill_FirstPerson),
        LaneObjectType.Collectable_SuperHero or LaneObjectType.Collectable_SuperPowers => true,
        LaneObjectType.Collectable_PowerIcon => !Configs.IsFlagEnabled(GeneralConfigFlags.DontSpawnExtraHealth),
        _ => false,
    };

    /// <summary>
    /// Without the features settings the comparison is null == true, so the limits stay. When
    /// lifted, they are lifted even for types that the switch refuses.
    /// </summary>
    private static bool NoPowerUpLimits => Settings.Features.Live()?.disablePowerupLimits == true;

    private void UnlockPowerUp(GlobalType type) => userData.setFlag(GetPowerUpFlag(type), true);

    /// <summary>
    /// A new skill needs its own line here, or it falls to None together with all other unknown
    /// types.
    /// </summary>
    private static SaveFlagId GetPowerUpFlag(GlobalType type) => type switch
    {
        GlobalType.Skill_SuperPowers => SaveFlagId.PowerUp_SuperPowers_Unlocked,
        GlobalType.Skill_DoubleCoins => SaveFlagId.PowerUp_DoubleCoins_Unlocked,
        GlobalType.Skill_Magnet => SaveFlagId.PowerUp_Magnet_Unlocked,
        GlobalType.Skill_FirstPerson => SaveFlagId.PowerUp_FirstPerson_Unlocked,
        GlobalType.Skill_Pogostick => SaveFlagId.PowerUp_Pogostick_Unlocked,
        _ => SaveFlagId.None,
    };
}
