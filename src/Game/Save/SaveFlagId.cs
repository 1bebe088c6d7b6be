/*
 * Numbers the yes-or-no values in the player's save, from tutorials and unlocks to offers and
 * consent. UserValueStore reads and sets them by these numbers, and BeginDay clears the ones that
 * hold for a single day.
 */
namespace Game;

/// <summary>Bits of the saved flags. They are part of the save format: a number once given never changes.</summary>
public enum SaveFlagId
{
    /// <summary>
    /// A name without a number is one more than the name before it, so TutorialDone is 8. A name
    /// put in between moves those after it up to the next written number, and two names may then
    /// share a bit without a compile error.
    /// </summary>
    None = 0, Unused_1, SoundsMuted, MusicMuted, GoogleLoginTried, GoogleLoggedOut, FacebookLoggedOut, AnalyticsInit, TutorialDone,
    RateMeYesClicked = 9, ShowRateMe, FirstCollisionDone, IntroComicSeen, HeroicCapeClicked, GlideTutorialDone,
    LoginRewardCollected = 15, FreeMysteryChestGained, DailyMissionsClaimed, StuntTutorialDone, CharacterSelectionHintShowed,
    PowerUp_DoubleCoins_Unlocked = 20, PowerUp_Magnet_Unlocked, PowerUp_FirstPerson_Unlocked, PowerUp_SuperHero_Unlocked,
    PowerUp_Pogostick_Unlocked = 24, PowerUp_SuperPowers_Unlocked, PowerUp_Reserver2_Unlocked, PowerUp_Reserver3_Unlocked,
    PowerUp_Reserver4_Unlocked = 28, PowerUp_Reserver5_Unlocked, Site_MiniTown_Unlocked, Site_SweetTown_Unlocked,
    Site_FossilMuseum_Unlocked = 32, Site_YouLeYuan_Unlocked, Site_Plante_Unlocked, Site_Highway_RobotFactory_Unlocked,
    Site_Highway_MagicForest_Unlocked = 36, Site_Highway_SpaceStation_Unlocked,
    /// <summary>
    /// From Character6 to Character19 the bit is the character's number plus 58: 6 gives 64 and 19
    /// gives 77.
    /// </summary>
    Site_Reserved_X_Unlocked = 59, Character_YandleUnlocked, Character_GlimberUnlocked, Character_RuckettUnlocked,
    Character_DobboUnlocked = 63, Character_Character6Unlocked, Character_Character7Unlocked, Character_Character8Unlocked,
    Character_Character9Unlocked = 67, Character_Character10Unlocked, Character_Character11Unlocked, Character_Character12Unlocked,
    Character_Character13Unlocked = 71, Character_Character14Unlocked, Character_Character15Unlocked, Character_Character16Unlocked,
    Character_Character17Unlocked = 75, Character_Character18Unlocked, Character_Character19Unlocked,
    /// <summary>
    /// The written number leaves 78 to 99 without a name.
    /// </summary>
    Accessory_CapeUnlocked = 100, Accessory_LightHelmetUnlocked, Accessory_SunglassesUnlocked, Accessory_GasMaskUnlocked,
    Accessory_CrownUnlocked = 104,
    Accessory_X_Unlocked_Reserved = 130, Tip_PowerUpUpgrade_Done, Tip_NewCharPowerUpUpgrade_Done, Tip_CharacterUnlock_Done,
    Hint_WoF_Seen = 134, Hint_Shop_Seen, Leaderboard_ChallengeEnded, NotificationsDisabled, ConsentGiven_PersonalizedAds,
    ConsentGiven_Analytics = 139, Daily_Mission_Easy_Active, Daily_Mission_Medium_Active, Daily_Mission_Hard_Active,
    AppsFlyer_ConversionDataReceived = 143, CrossPromoInstall, CrossPromoEventSent, Offer_CharacterBundle_Bought,
    Offer_KeepRunning_Bought = 147, Offer_CapeCharacter_Bought, Offer_SuperHeroes_Bought,
    No_Ads_Bought = 151, ContinueWithAdOfferShowed, MenuBackgroundCharacterOfferShowed,
    /// <summary>
    /// BeginDay clears this one together with 15, 152 and 153.
    /// </summary>
    DailyFirstBootDone = 157,
    LAST = 319,
}
