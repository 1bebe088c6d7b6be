/*
 * Turns taps on the journal into a run, a popup about a later reward, or the way home. While
 * claims are running, a tap on a mission or on the close button first finishes them through
 * FinishClaiming. Otherwise MissionClicked sends a mission within reach to Choose, which saves it
 * and starts the run, and a later one to TellReward. The close button leads through GoHome to
 * OfferBundle, which decides from saved counts whether a special offer is due.
 */
namespace Game;

// What the player taps on: a mission, or the way home.
public sealed partial class UiCanvas_MissionJournal
{
    /// <summary>
    /// The argument is the index that AddCell wrote on the button as text. Null or anything that is
    /// no whole number does nothing.
    /// </summary>
    public void MissionClicked(string? arg)
    {
        if (isClosing) return;
        // This tap only ends the claims and shows what they brought. Choosing a mission takes
        // another tap.
        if (IsClaiming) FinishClaiming(suppressReward: false);
        else if (int.TryParse(arg, NumberStyles.Integer, CultureInfo.InvariantCulture, out int mission))
        {
            // With 34 missions completed, indexes 0 to 34 can be played, 34 being the first one
            // not completed. Index 35 only tells its reward.
            if (mission >= 0 && mission < missions.Length && mission <= completedCount) Choose(mission);
            else if (CellOf(mission).Live() is { } cell) TellReward(cell);
        }
    }

    public void PanelCloseButtonClicked()
    {
        if (isClosing) return;
        // The missions are still claimed. Only the popup is left out, as the journal is about to
        // close.
        if (IsClaiming) FinishClaiming(suppressReward: true);
        GoHome();
        OfferBundle();
    }

    private void Choose(int mission)
    {
        // The old cell is reset while selectedIndex still points to it. It falls back to Reached
        // if it is the current mission, else to Claimed.
        SetCellState(CellOf(selectedIndex), selectedIndex == currentIndex ? MissionCellState.Reached : MissionCellState.Claimed,
            keepReward: false);
        PlayCellAnimation(selectedIndex, CellAnimationKind.DeactivateCell);
        // UiCanvas_MissionTargetInfo reads the saved index for its title, so it is stored before
        // the run starts.
        Data.SelectedMissionIndex = selectedIndex = mission;
        SetCellState(CellOf(mission), mission == completedCount ? MissionCellState.ReachedAndSelected : MissionCellState.Selected,
            keepReward: false);
        PlayCellAnimation(mission, CellAnimationKind.ActivateCell);
        // The choice is already saved and stays so when no run can start.
        if (!EventHandler.CanStartRun)
        {
            // Nothing else would be left on the screen.
            GoHome();
            return;
        }
        // The event carries the index counted from zero: the mission shown as 35 is sent as 34.
        KeldaSdk.Instance.DoEventMultiple("LevelStart", "scene", "MissionStart", "level_num", mission, "Is_endless", "False");
        Main.instance!.GameStartType = "MissionStart";
        Log.Info("SDK：MissionStart");
        if (Analytics.Instance.Live() is Analytics reports) reports.gameStartedFrom = "mission_journal";
        StartRun(PlayMode.mission);
        Close(immediate: false, destroyBackground: false);
    }

    private void GoHome()
    {
        Close(immediate: false, destroyBackground: false);
        Panels.ShowGuiPanelAsync(PanelId.UiCanvas_Home);
    }

    /// <summary>Tells what a mission that is still to come will bring.</summary>
    private static void TellReward(MissionElementTemplate cell)
    {
        int number = cell.missionIndex + 1;
        string title = LocalizationTable.Format(TextId.txt_mission_arg, number);
        string titleInCaps = LocalizationTable.Format(TextId.txt_mission_caps, number);
        // The type decides how rewardValue is read: as a character, as a site, or as an amount of
        // coins or chests. Other types show nothing.
        switch (cell.rewardType)
        {
            case GlobalType.Reward_UnlockCharacter:
                CharacterInfoAsset characters = Loader.characterInfoAsset;
                CharacterType character = (CharacterType)cell.rewardValue;
                Tell(PopupType.CharacterUnlockInfo, title, "", characters.GetCharacterNameText(character),
                    characters.GetCharacterIconAsync(character)!);
                break;
            case GlobalType.Reward_UnlockSite:
                ThemeInfoAsset sites = Loader.themeInfoAsset;
                Site site = (Site)cell.rewardValue;
                string name = sites.GetSiteNameText(site);
                Tell(PopupType.SiteUnlockInfo, title, name, name, sites.GetSitePreviewImageAsync(site)!, sites.GetSiteIconAsync(site)!);
                break;
            case GlobalType.Currency_Coins:
                Tell(PopupType.RewardInfo, titleInCaps, "", NumberText.Times(cell.rewardValue), ResLoad.GetImageAsync(SpriteId.Icon_Coins));
                break;
            case var chest when Loader.currenciesAsset.IsChest(chest):
                Tell(PopupType.RewardInfo, titleInCaps, "", NumberText.Times(cell.rewardValue),
                    ResLoad.GetImageWithGlobalTypeAsync(chest)!);
                break;
        }

        static void Tell(PopupType kind, string title, string upper, string lower, params BundleLoadRequest[] pictures) =>
            Panels.ShowGUIPopupAsync(kind, title, upper, lower, pictures, disableExtraObject: false);
    }

    /// <summary>Offers a character now and then, after some more missions.</summary>
    private void OfferBundle()
    {
        GeneralConfigsAsset configs = Loader.generalConfigsAsset;
        int completed = Data.GetCompletedMissionsCount();
        // At exactly the first-time count the interval does not matter. Otherwise, with a last
        // count of 5 and an interval of 10, 14 returns and 15 goes on.
        if (completed != configs.OfferFirstTimeShownAfterMission
            && completed < Data.userData.getInt(SaveItemId.OfferShowedLastTimeMissionsDoneCount) + configs.OfferShowMissionInterval) return;
        // The count is saved before the checks below, so the interval starts anew even if no offer
        // can be shown.
        Data.userData.setInt(SaveItemId.OfferShowedLastTimeMissionsDoneCount, completed);
        const SaveFlagId Bought = SaveFlagId.Offer_CharacterBundle_Bought;
        if (configs.GetSpecialOfferAvailabilityByFlag(Bought) != IAPAvailability.Available || Data.userData.getFlag(Bought)) return;
        if (configs.GetSpecialOfferIndexByFlag(Bought) is >= 0 and int offer && UICanvas_SpecialOffer.CanBeShown(offer))
            Panels.ShowGuiPanelAsync(PanelId.UICanvas_SpecialOffer, UICanvas_SpecialOffer.GetArgs(offer, triggered: true, panelType));
    }
}
