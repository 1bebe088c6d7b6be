namespace Game;

/// <summary>Each value is the name of the template that fills the popup.</summary>
public enum PopupType : byte
{
    None = 0, OutOfEnergy, OutOfCoins, SiteUnlockInfo, GeneralUnlockInfo, ChestTeaseInfo, CharacterUnlockInfo, RewardInfo,
    ClaimReward = 8, SaveBonus, UpdateAvailable, ClaimRewardLocation, OutOfEnergy_NoFreeRun, LanguageSelect,
    COUNT = 15,
}
