/*
 * Numbers run on from the last written value, and the written ones repeat what counting would
 * give, except where a gap begins a new range. A name put in the middle shifts those behind it up
 * to the next written number, and may then share a number with it.
 */
namespace Game;

/// <summary>
/// Kinds of things that rewards, triggers and attachment points are named by. Data files hold names, saved calls hold numbers.
/// </summary>
public enum GlobalType : short
{
    /// <summary>
    /// The triggers and road kinds take 0 to 32; 33 to 98 have no names.
    /// </summary>
    None = 0, MainCharacter, Junction_Right, Junction_Left, Lane_Down, Lane_Up, Hole, Lane_Right, Lane_Left, GameModeChanger,
    GameModeLoader = 10, GameModeEnd, StartingBlockTrigger, CameraLookUpTrigger, CameraReturnTrigger, WaitForSwipeUpTrigger,
    WaitForSwipeDownTrigger = 16, WaitForSwipeLeftTrigger, WaitForSwipeRightTrigger, EndTrigger, TutorialDoneTriggerStage0,
    TutorialStartTriggerStage0 = 21, GloveTutorialTrigger, CollectableTutorialTrigger, AI_Jump_Trigger, AI_Slide_Trigger,
    AI_Left_Trigger = 26, AI_Right_Trigger, WaitForHoldTrigger, StuntTrigger, StuntEndTrigger, CameraDownTrigger,
    Trigger_SiteChangeTeleport = 32,
    /// <summary>
    /// SkillTypesRule takes 99 to 105 as the items, so both ends must keep their places.
    /// </summary>
    Skill_SuperPowers = 99, Skill_DoubleCoins, Skill_Magnet, Skill_FirstPerson, Skill_SuperHero, Skill_Pogostick,
    Automation_EnterFreeRunAndGiveUp = 105, Water_Empty, Water_Straight, Water_InnerCorner, Water_OuterCorner,
    /// <summary>
    /// Starts after a gap from 110 to 130. The reserved names hold 135 to 137, so that the rewards
    /// begin at 138.
    /// </summary>
    Chest_Good = 131, Chest_Better, Chest_Best, Chest_Mystery, Reserved_Chest_2, Reserved_Chest_3, Reserved_Chest_4,
    Reward_DailyCoins = 138, Reward_NoAds, Resource_Wood, Resource_Wire, Resource_Bricks, Resource_Metal, Resource_Electronics,
    Reward_IncreaseMaxEnergy = 145, Reward_UnlockCharacter, Reward_UnlockAccessory, Reward_FreeRevive, Reward_UnlockAllCharacters,
    Currency_Coins = 150, Currency_Crystal, Currency_Energy, Currency_CharacterToken, Currency_PowerUpToken, Currency_EventToken,
    Currency_TokenDoubleCoins = 156, Currency_TokenMagnet, Currency_TokenFirstPerson, Currency_TokenPogoStick, Reward_MissionBox,
    Reward_UnlockSite = 161, Reward_UnlockPowerUp, CharacterObject_Antenna, CharacterObject_ItemHighJumpLeft,
    CharacterObject_HeadAccessory = 165, CharacterObject_BackpackBone, CharacterObject_RightHand, CharacterObject_ItemHighJumpRight,
    CharacterObject_LeftHand = 169, CharacterObject_GasMaskParent, CharacterObject_CapeParent, CharacterObject_VehicleParent,
    /// <summary>
    /// COUNT is 175, one above the last number; because of the gaps it is more than the number of
    /// names.
    /// </summary>
    CharacterObject_SwordParent = 173, CharacterObject_GunParent, COUNT,
}
