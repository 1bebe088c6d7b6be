/*
 * Claims the completed missions of the journal and shows what they bring. ClaimSequence does so
 * over time: it claims at currentIndex, moves the selection on, opens popups and waits while
 * rewardPopupOpen is set. The callbacks for closed popups clear that flag and so let the routine
 * go on. FinishClaiming kills the routine and claims the rest in one go. Both paths use TryClaim,
 * which sets rewardPending, and ShowMissionReward, which clears it.
 */
namespace Game;

// Completed missions are claimed one after another. What waits at the mission behind each is shown before the next one's turn.
public sealed partial class UiCanvas_MissionJournal
{
    private const float ClaimDelay = 0.25f, RewardDelay = 0.2f, SitePopupTime = 3;
    /// <summary>
    /// Scrolling starts only past this many claims: opened at 4 claimed missions, the list stays
    /// put up to index 7 and scrolls at 8.
    /// </summary>
    private const int ClaimsInView = 3;

    private RoutineHandle claimRoutine;
    /// <summary>A mission was claimed, and its reward has not been shown yet.</summary>
    private bool rewardPending;
    /// <summary>The next claim waits until the player has seen this one's reward.</summary>
    private bool rewardPopupOpen;
    /// <summary>What was in the chest that the last claim has opened.</summary>
    private Structs.Value[] previousClaimRewards = [];

    private bool IsClaiming => claimRoutine.IsRunning;

    /// <summary>
    /// Null is stored as an empty array, so that the length can be read without a check.
    /// </summary>
    public void SetPreviousClaimRewards(Structs.Value[]? rewards) => previousClaimRewards = rewards ?? [];

    /// <summary>The player has taken what a popup showed. A chest opens now.</summary>
    public void ClaimRewardPopupClosed()
    {
        GlobalType reward = CellOf(currentIndex).Live()?.rewardType ?? GlobalType.None;
        // For anything but a chest the wait ends here. A chest leaves the flag set, because its
        // contents get a panel of their own, and ChestOpeningClosed clears it.
        if (!Loader.currenciesAsset.IsChest(reward)) rewardPopupOpen = false;
        else if (previousClaimRewards.Length > 0)
            Panels.ShowGuiPanelAsync(PanelId.UiCanvas_MissionRewards,
                UiCanvas_MissionRewards.GetArgs(MissionRewardsKind.ExtraChest, reward, previousClaimRewards));
        // The panel's arguments keep the old array; the field gets an empty one, so the same
        // contents are not shown again.
        previousClaimRewards = [];
    }

    public void ChestOpeningClosed()
    {
        rewardPopupOpen = false;
        UIController.instance!.EnableDisableTopBarBackground(true, true);
    }

    // Called by name after a delay.
    public void CloseSitePopup()
    {
        // Another popup may have taken the place of the site's during the delay, so the type is
        // checked before closing.
        if (Panels.GetInstance<UiCanvas_Popup>().Live() is { PopupTypeSet: PopupType.ClaimRewardLocation } popup) popup.ClosePopupClicked();
    }

    private IEnumerator<Wait> ClaimSequence()
    {
        yield return Wait.Seconds(ClaimDelay);
        // The count is taken once, while currentIndex moves on inside the loop: with 5 completed
        // and currentIndex at 3, left runs through 2 and 1, for missions 3 and 4.
        for (int left = completedCount - currentIndex; left > 0; left--)
        {
            while (rewardPopupOpen) yield return Wait.NextFrame;
            int claimed = currentIndex;
            // Those behind it could not be claimed either.
            if (!TryClaim()) break;
            AudioSystem.instance!.playEffectClip(SoundEffectId.MissionUnlock, false);
            // After the last mission the claimed count lies one past the end of the array, so the
            // index is held on the last cell.
            currentIndex = Math.Min(Data.GetClaimedMissionsCount(), missions.Length - 1);
            SetCellState(CellOf(currentIndex), MissionCellState.ReachedAndSelected, keepReward: true);
            // Both clips are started before the wait begins, so they run together and the longer
            // one counts: 0.4 and 0.6 seconds make 0.6, not 1.
            yield return Wait.Seconds(MathF.Max(PlayCellAnimation(claimed, CellAnimationKind.DeactivateCell),
                PlayCellAnimation(currentIndex, CellAnimationKind.ActivateCell)));

            // Their cell shows what else the mission brings.
            foreach (Mission.Rewards rewards in missions[currentIndex].MissionReachedRewards)
                foreach (Mission.Reward reward in rewards.TargetRewards)
                {
                    if (reward.RewardType != GlobalType.Reward_UnlockCharacter) continue;
                    // ShowCharacter does not set the flag itself. Without this line the loop below
                    // would not wait, and the next popup would come at once.
                    rewardPopupOpen = true;
                    ShowCharacter((CharacterType)reward.RewardValue);
                    while (rewardPopupOpen) yield return Wait.NextFrame;
                }

            if (CellOf(currentIndex).Live() is { skipReward: false } cell && cell.rewardType != GlobalType.None)
            {
                cell.RewardAnimation.Live()?.Play();
                // A cell without an animation still gets a short pause of RewardDelay.
                yield return Wait.Seconds((float?)cell.RewardAnimation.Live()?.Duration ?? RewardDelay);
                ShowMissionReward(cell);
            }
            if (currentIndex - claimedAtOpen > ClaimsInView) ScrollToCell(currentIndex);
        }
    }

    /// <summary>Claims all at once. Of the rewards only the last one is shown.</summary>
    private void FinishClaiming(bool suppressReward)
    {
        Routines.Shared.Kill(claimRoutine);
        // Reads the index again without the routine's limit. With 30 missions all claimed it goes
        // from 29 to 30, so nothing is left for the loop below.
        AdvanceCurrentMission();
        if (currentIndex < completedCount) SetCellState(CellOf(currentIndex), MissionCellState.Default, keepReward: false);
        for (int left = completedCount - currentIndex; left > 0; left--)
        {
            // The result can be ignored: the index is read again from the claimed count, and left
            // ends the loop even if a claim is refused.
            TryClaim();
            AdvanceCurrentMission();
        }
        if (rewardPending && !suppressReward && CellOf(currentIndex).Live() is { } cell) ShowMissionReward(cell);
    }

    private bool TryClaim()
    {
        // A refused claim leaves the cell and rewardPending as they were.
        if (!Data.TryClaimMission(currentIndex, silent: true)) return false;
        rewardPending = true;
        SetCellState(CellOf(currentIndex), MissionCellState.Claimed, keepReward: false);
        return true;
    }

    private void AdvanceCurrentMission()
    {
        // Must come before the index changes, since CellOf would then find the next cell.
        if (CellOf(currentIndex).Live() is { } before) HideReward(before);
        currentIndex = Data.GetClaimedMissionsCount();
        SetCellState(CellOf(Math.Min(currentIndex, missions.Length - 1)), MissionCellState.ReachedAndSelected, keepReward: false);
    }

    private void ShowMissionReward(MissionElementTemplate cell)
    {
        rewardPopupOpen = true;
        rewardPending = false;
        if (!cell.largeElement) HideReward(cell);
        switch (cell.rewardType)
        {
            case GlobalType.Reward_UnlockCharacter when !cell.skipReward: ShowCharacter((CharacterType)cell.rewardValue); break;
            case GlobalType.Reward_UnlockSite:
                ThemeInfoAsset sites = Loader.themeInfoAsset;
                Site site = (Site)cell.rewardValue;
                // The popup has a place for a second picture, which stays empty.
                BundleLoadRequest none = new(null, 0) { started = 2 };
                Panels.ShowGUIPopupAsync(PopupType.ClaimRewardLocation, LocalizationTable.Get(TextId.txt_site_unlocked),
                    sites.GetSiteNameText(site), "", [sites.GetSitePreviewImageAsync(site)!, none, sites.GetSiteIconAsync(site)!], false);
                // Restarts the time for each popup. Otherwise a site shown 2 seconds after another
                // would be closed by the first delay after only 1 second.
                CancelDelay(nameof(CloseSitePopup));
                Delay(nameof(CloseSitePopup), SitePopupTime);
                break;
            case GlobalType.Currency_Coins:
                ShowAmount(cell.rewardValue, ResLoad.GetImageAsync(SpriteId.Icon_Coins), canBeDoubled: true);
                break;
            case var chest when Loader.currenciesAsset.IsChest(chest):
                ShowAmount(1, ResLoad.GetImageWithGlobalTypeAsync(chest)!, canBeDoubled: false);
                break;
        }
    }

    private static void ShowAmount(int amount, BundleLoadRequest picture, bool canBeDoubled)
    {
        Panels.RewardType = "Missiondouble";
        Panels.ShowRewardAsync(amount, picture, canBeDoubled);
    }

    private static void ShowCharacter(CharacterType character)
    {
        CharacterInfoAsset characters = Loader.characterInfoAsset;
        Panels.ShowGUIPopupAsync(PopupType.ClaimReward, LocalizationTable.Get(TextId.txt_character_unlocked),
            characters.GetCharacterNameText(character), "", [characters.GetCharacterIconAsync(character)!], true);
        // The popup is shown in either case, but only a character that is unlocked by now is
        // selected and put into the level.
        if (!Data.IsCharacterUnlocked(character)) return;
        Data.SelectedCharacter = character;
        LevelController.InstantiatePlayer(character, AccessoryType.None, asPlayer: true);
    }
}
