/*
 * Names the actions that listeners send to the event handler, which uses their numbers as indexes
 * into its table. A member without a number is one more than the member before it, and the written
 * numbers pin the count at intervals. Because templates store numbers, a name put in the middle
 * shifts those after it up to the next pinned one. A new name just before LAST moves only LAST.
 */
namespace Varnel.Input;

/// <summary>Actions of the interface. Templates hold their numbers.</summary>
public enum ID
{
    None = 0, Button_Menu, Button_StartGame, ButtonClose_UICanvas, Button_Pause, Button_Continue, Button_Settings, Button_QuitGame,
    /// <summary>
    /// A new name after Button_Debug would turn Button_WatchAd from 9 into 10 and
    /// Button_FBShareImage from 12 into 13, the number of Button_FBInviteFriends. The compiler
    /// accepts such doubles.
    /// </summary>
    Button_Debug = 8, Button_WatchAd, Button_OpenUiCanvas_Home, Button_ShareImageNative, Button_FBShareImage,
    Button_FBInviteFriends = 13, Button_ShareText, Button_FBFriendlist, Button_FBInvitableFriendList, Button_FBSharelink,
    Button_FBLogin = 18, Button_FBLogout, UIText_Locked, UIText_Unlocked, Event_EndLevel, Button_ToggleMusic, Button_ToggleEffects,
    Button_ClosePanel = 25, Button_BackToMenu, Event_OpenPanel, Event_ChangeCameraMore, Button_ContinueRun_AdButton,
    Button_ContinueRun_Close = 30, Button_SelectMission, Button_MissionsMenu, Event_Open_MissionsArea, Event_FixMissionAsset,
    Event_MissionCompletePanelClicked = 35, Button_MissionPanelClose, Button_MissionCompleted, Button_RunClicked,
    Event_SkipBriefingAppear = 39, Event_ChangeStampCardVisibility, Event_MainMenuCharacterClicked,
    Event_CharacterMenuSelectClicked = 42, Button_UpgradePowerUp, Button_CloseApplication, Event_ClosePanel, Button_TryToDoRepairs,
    Button_Chests = 47, Button_CloseJournal, Button_FreeChest, Button_BuyChest, Button_OpenNowChest, Button_UnlockCharacter,
    Button_CloseCharacterUpgrade = 53, Button_SelectCharacter, Button_ChangeJournalPage, Button_ShowPauseMenu, Button_ContinueRun,
    /// <summary>
    /// Button_ContinueRun is 57, so 58 to 64 have no name; a table indexed by ID still has to span
    /// them.
    /// </summary>
    Event_Mission_Collectable_Tutorial = 65, Event_Mission_Letter_Tutorial,
    /// <summary>
    /// 67 has no name either.
    /// </summary>
    Button_BuyResources = 68, Button_RateMeYes, Button_RateMeNo, Button_Popup_OK, Button_Joural_MissionClicked,
    Button_Journal_Show_MissionArea = 73, Button_ClosePopupClicked, Button_RestartRunClicked, Button_RestartRunCloseClicked,
    Button_SiteUnlockInfo = 77, Button_SelectAccessory, Button_OpenChestPanel, Event_ComicIntroPanelClicked,
    Button_ShowFreeMysteryChestPopup = 81, Button_OpenFreeMysteryChest, Button_UnlockAccessory, Button_AccessoryUnlockInfo,
    Button_CancelDailyMission = 85, Button_Unlock_Cape, Button_Journal_SelectMission, Event_Mission_StuntTutorial,
    Button_Menu_FreeRun = 89, Button_Menu_Mission, Button_UpgradeStunt, Button_CharacterUnlockInfo,
    Button_CharacterSelect_CloseButton = 93, Button_Character, Button_ChangeCharacter, Button_ViewStunt,
    Button_Panel_CloseButton_Clicked = 97, Button_OpenRuntimeBonus, Button_GetForOneRun, Button_PopupWatchAd,
    Button_SpinWheelOfFortune = 101, Button_DoubleCoinsWithAd, Button_DoubleEnergyWithAd, Button_Shop_SpecialOfferClicked,
    Button_Shop_FreeItemClicked = 105, Button_Shop_ShopItemClicked, Button_RestorePurchases, Button_OfferBuyClicked, Button_Back,
    Button_ChangeLanguage = 110, Button_Tos, Button_UserData, Button_AgeGate_Play, Button_AgeGate_Accept, Button_AgeGate_Deny,
    Button_SelectLanguage = 116, Button_ToggleNotifications, Button_MenuOffer, Button_Offer_RestorePurchases,
    /// <summary>
    /// LAST comes out as 123, one above Button_GiveUp, so an array of that length has a slot for
    /// all the actions, None included.
    /// </summary>
    Button_Offer_PrivacyPolicy = 120, Button_Offer_ToS, Button_GiveUp, LAST,
}
