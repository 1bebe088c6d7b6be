/*
 * Fills the handler table, which is indexed by ID, with what the menu screens do when a button or
 * event arrives. An entry made with Set ties an ID to one canvas type and hands that canvas and
 * the action's text argument to a small lambda. IDs that more than one screen can answer are
 * written straight into the table and try the screens through TryCall, where a true result ends
 * the search, so the order of the calls decides who answers. UIController.BtnClick_OpenPanel is
 * shared state, raised here only after the home screen has taken a free run or character click.
 */
namespace Game;

// Actions that belong to one screen, or to the first open one of a few.
public sealed partial class EventHandler
{
    /// <summary>Actions that have no effect any more, but still count as the frame's action.</summary>
    private static readonly ID[] WithoutEffect =
    [
        ID.Event_ChangeCameraMore, ID.Button_SelectMission, ID.Button_MissionsMenu, ID.Event_Open_MissionsArea, ID.Button_MissionPanelClose,
        ID.Event_SkipBriefingAppear, ID.Event_MainMenuCharacterClicked, ID.Event_CharacterMenuSelectClicked, ID.Button_UpgradePowerUp,
        ID.Button_CloseCharacterUpgrade, ID.Button_ChangeJournalPage, ID.Button_Journal_Show_MissionArea, ID.Button_SiteUnlockInfo,
        ID.Button_SelectAccessory, ID.Button_OpenChestPanel, ID.Button_OpenFreeMysteryChest, ID.Button_UnlockAccessory,
        ID.Button_AccessoryUnlockInfo, ID.Button_Journal_SelectMission, ID.Button_CharacterUnlockInfo,
    ];

    private void SetScreenHandlers()
    {
        // Runs first, so a handler assigned to the same slot further down would replace the empty
        // one.
        foreach (ID id in WithoutEffect) handlers[(int)id] = static (_, _, _) => { };

        Set<UiCanvas_Home>(ID.Button_Menu_Mission, static (home, _) => home.ButtonStartMissionClicked());
        Set<UiCanvas_Home>(ID.Button_MenuOffer, static (home, arg) => home.Button_Offer_Clicked(arg));
        // The flag is raised inside the lambda and after the call, so it stays as it was when no
        // home screen receives the click.
        Set<UiCanvas_Home>(ID.Button_Menu_FreeRun, static (home, _) =>
        {
            home.ButtonStartFreeRunClicked();
            UIController.BtnClick_OpenPanel = true;
        });
        // Goes past Set because two screens can take this click and the menu camera can hold it
        // back.
        handlers[(int)ID.Button_Character] = static (_, arg, _) => ClickCharacter(arg);

        Set<UiCanvas_CharacterSelect>(ID.Button_SelectCharacter, static (characters, arg) => characters.SelectCharacterClicked(arg));
        Set<UiCanvas_CharacterSelect>(ID.Button_CharacterSelect_CloseButton, static (characters, _) => characters.CloseButtonClicked());
        Set<UiCanvas_CharacterSelect>(ID.Button_OpenRuntimeBonus, static (characters, arg) => characters.OpenRuntimeBonus(arg, all: false));
        Set<UiCanvas_CharacterUpgrade>(ID.Button_ChangeCharacter, static (character, arg) => character.ChangeCharacterClicked(arg));
        Set<UiCanvas_CharacterUpgrade>(ID.Button_ViewStunt, static (character, arg) => character.UpgradeStuntClicked(arg));
        Set<UiCanvas_StuntUpgrade>(ID.Button_UpgradeStunt, static (stunt, _) => stunt.UpgradeStunt());
        Set<UiCanvas_SingleRunUnlock>(ID.Button_GetForOneRun, static (character, _) => character.GetForOneRunClicked());
        // Tries the selection list, then the upgrade screen, then the single run offer, and stops
        // at the first that answers. The upgrade screen gets no argument, while the other two need
        // the one sent with the click. The discard only turns the chain of results into a
        // statement.
        handlers[(int)ID.Button_UnlockCharacter] = static (_, arg, _) => _ =
            TryCall<UiCanvas_CharacterSelect>(static (characters, arg) => characters.UnlockCharacterClicked(arg), arg)
            || TryCall<UiCanvas_CharacterUpgrade>(static (character, _) => character.UnlockCharacterClicked())
            || TryCall<UiCanvas_SingleRunUnlock>(static (character, arg) => character.UnlockCharacterClicked(arg), arg);

        Set<UiCanvas_MissionJournal>(ID.Button_CloseJournal, static (journal, _) => journal.PanelCloseButtonClicked());
        Set<UiCanvas_MissionJournal>(ID.Button_Joural_MissionClicked, static (journal, arg) => journal.MissionClicked(arg));
        Set<UiCanvas_MissionRewards>(ID.Button_Chests, static (rewards, _) => rewards.PanelClicked());
        Set<UiCanvas_AvailableChests>(ID.Button_FreeChest, static (chests, _) => chests.FreeOpenButtonClicked());
        Set<UiCanvas_AvailableChests>(ID.Button_BuyChest, static (chests, _) => chests.BuyOpenButtonClicked());
        Set<UiCanvas_AvailableChests>(ID.Button_OpenNowChest, static (chests, _) => chests.OpenNowButtonClicked());
        Set<UiCanvas_DailyMissions>(ID.Button_CancelDailyMission, static (missions, arg) =>
        {
            // The argument is a slot number in text form: "2" skips the mission in slot 2, while
            // null or text that is no whole number does nothing. The invariant culture keeps the
            // parsing independent of the player's language.
            if (int.TryParse(arg, NumberStyles.Integer, CultureInfo.InvariantCulture, out int slot)) missions.SkipDailyMission(slot);
        });
        Set<UiCanvas_WheelOfFortune>(ID.Button_SpinWheelOfFortune, static (wheel, _) => wheel.SpinWheelButtonClicked());
        Set<UiCanvas_IntroComic>(ID.Event_ComicIntroPanelClicked, static (comic, _) => comic.PanelClicked());

        Set<UiCanvas_Shop>(ID.Button_Shop_SpecialOfferClicked, static (shop, arg) => shop.SpecialOffer_Clicked(arg));
        Set<UiCanvas_Shop>(ID.Button_Shop_FreeItemClicked, static (shop, arg) => shop.FreeItem_Clicked(arg));
        Set<UiCanvas_Shop>(ID.Button_Shop_ShopItemClicked, static (shop, arg) => shop.ShopItem_Clicked(arg));
        Set<UiCanvas_Shop>(ID.Button_RestorePurchases, static (shop, _) => shop.RestorePurchasesClicked());
        Set<UiCanvas_OfferView>(ID.Button_Offer_RestorePurchases, static (offer, _) => offer.RestoreClicked());
        Set<UiCanvas_OfferView>(ID.Button_Offer_PrivacyPolicy, static (offer, _) => offer.PrivacyPolicyClicked());
        Set<UiCanvas_OfferView>(ID.Button_Offer_ToS, static (offer, _) => offer.TermsOfServiceClicked());
        // The special offer comes before the general offer view, so a click buys from one of them
        // at most, even with both open.
        handlers[(int)ID.Button_OfferBuyClicked] = static (_, _, _) => _ =
            TryCall<UICanvas_SpecialOffer>(static (offer, _) => offer.BuyOfferClicked())
            || TryCall<UiCanvas_OfferView>(static (offer, _) => offer.BuyOfferClicked());

        Set<UiCanvas_Popup>(ID.Button_Popup_OK, static (popup, _) => popup.PopupOkClicked(true));
        Set<UiCanvas_Popup>(ID.Button_ClosePopupClicked, static (popup, _) => popup.ClosePopupClicked());
        Set<UiCanvas_Popup>(ID.Button_PopupWatchAd, static (popup, _) => popup.WatchAdClicked());
        Set<UiCanvas_Popup>(ID.Button_SelectLanguage, static (popup, arg) =>
        {
            // The language list is looked for in the popup's first addon. The count is checked
            // before Child(0) is read, and a popup whose addon carries no LanguageSelect ignores
            // the click.
            if (popup.AddonHolder.Node.ChildCount > 0) popup.AddonHolder.Node.Child(0).Get<LanguageSelect>().Live()?.LanguageSelected(arg);
        });
        Set<UiCanvas_RateMe>(ID.Button_RateMeYes, static (rating, _) => rating.RateMeYesClicked());
        Set<UiCanvas_RateMe>(ID.Button_RateMeNo, static (rating, _) => rating.RateMeNoClicked());
        Set<UiCanvas_AgeGate>(ID.Button_AgeGate_Play, static (gate, _) => gate.PlayClicked());
        Set<UiCanvas_AgeGate>(ID.Button_AgeGate_Accept, static (gate, _) => gate.AcceptClicked());
        Set<UiCanvas_AgeGate>(ID.Button_AgeGate_Deny, static (gate, _) => gate.DenyClicked());
    }

    /// <summary>Clicks a character, but not while the menu's characters change places.</summary>
    private static void ClickCharacter(string? arg)
    {
        // Only a living controller with AllowInput false stops the click. Without a camera or
        // controller the pattern does not match, and the click goes on to the screens.
        if (MainMenuCamera.instance.Live()?.MenuCharacterController.Live() is MenuCharController { AllowInput: false }) return;
        // The selection screen goes first. When it takes the click, the home screen is not asked
        // and the open-panel flag stays untouched.
        if (TryCall<UiCanvas_CharacterSelect>(static (characters, arg) => characters.CharacterClicked(arg), arg)) return;
        // The flag depends on the result, so a click that neither screen takes leaves it alone.
        if (TryCall<UiCanvas_Home>(static (home, arg) => home.CharacterClicked(arg), arg)) UIController.BtnClick_OpenPanel = true;
    }
}
