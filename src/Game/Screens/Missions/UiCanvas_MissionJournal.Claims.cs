namespace Game;

// Completed missions are claimed one after another. What waits at the mission behind each is shown before the next one's turn.
public sealed partial class UiCanvas_MissionJournal
{
    private const float ClaimDelay = 0.25f, RewardDelay = 0.2f, SitePopupTime = 3;
    private const int ClaimsInView = 3;

    private RoutineHandle claimRoutine;
    /// <summary>A mission was claimed, and its reward has not been shown yet.</summary>
    private bool rewardPending;
    /// <summary>The next claim waits until the player has seen this one's reward.</summary>
    private bool rewardPopupOpen;
    /// <summary>What the claims have brought since the player was shown it last, with all that was in their chests.</summary>
    private readonly List<Structs.Value> claimed = [];
    /// <summary>The best of the claimed chests holds everything.</summary>
    private GlobalType claimedChest;
    private bool isChestAnnounced;

    private bool IsClaiming => claimRoutine.IsRunning;

    public void AddClaimRewards(GlobalType chest, ReadOnlySpan<Structs.Value> rewards)
    {
        if (chest > claimedChest) claimedChest = chest;
        foreach (Structs.Value reward in rewards) CurrenciesAsset.Join(claimed, reward);
    }

    /// <summary>The player has taken what a popup showed. A chest opens now.</summary>
    public void ClaimRewardPopupClosed()
    {
        if (!isChestAnnounced)
        {
            ShowNextReward();
            return;
        }
        Panels.ShowGuiPanelAsync(PanelId.UiCanvas_MissionRewards,
            UiCanvas_MissionRewards.GetArgs(MissionRewardsKind.ExtraChest, claimedChest, claimed.ToArray()));
        claimed.Clear();
        claimedChest = GlobalType.None;
        isChestAnnounced = false;
    }

    void IRewardGiver.RewardPopupClosed() => ClaimRewardPopupClosed();

    public void ChestOpeningClosed()
    {
        rewardPopupOpen = false;
        UIController.instance!.EnableDisableTopBarBackground(ignored: true, closeButton: true);
    }

    // Called by name after a delay.
    public void CloseSitePopup()
    {
        if (Panels.GetInstance<UiCanvas_Popup>().Live() is { PopupTypeSet: PopupType.ClaimRewardLocation } popup)
            popup.PopupOkClicked(true);
    }

    private IEnumerator<Wait> ClaimSequence()
    {
        yield return Wait.Seconds(ClaimDelay);
        for (int left = completedCount - currentIndex; left > 0; left--)
        {
            while (rewardPopupOpen) yield return Wait.NextFrame;
            int claimed = currentIndex;
            // The missions behind this one could not be claimed either.
            if (!TryClaim()) break;
            AudioSystem.instance!.playEffectClip(SoundEffectId.MissionUnlock, force: false);
            currentIndex = Math.Min(Data.GetClaimedMissionsCount(), missions.Length - 1);
            SetCellState(CellOf(currentIndex), MissionCellState.ReachedAndSelected, keepReward: true);
            yield return Wait.Seconds(MathF.Max(PlayCellAnimation(claimed, CellAnimationKind.DeactivateCell),
                PlayCellAnimation(currentIndex, CellAnimationKind.ActivateCell)));

            // Characters have popups of their own. The mission's cell shows what else it brings.
            foreach (Mission.Rewards rewards in missions[currentIndex].MissionReachedRewards)
                foreach (Mission.Reward reward in rewards.TargetRewards)
                {
                    if (reward.RewardType != GlobalType.Reward_UnlockCharacter) continue;
                    rewardPopupOpen = true;
                    ShowCharacter((CharacterType)reward.RewardValue);
                    while (rewardPopupOpen) yield return Wait.NextFrame;
                }

            if (CellOf(currentIndex).Live() is { } cell)
            {
                if (!cell.skipReward && cell.rewardType != GlobalType.None)
                {
                    cell.RewardAnimation.Live()?.Play();
                    yield return Wait.Seconds((float?)cell.RewardAnimation.Live()?.Duration ?? RewardDelay);
                }
                ShowMissionReward(cell);
            }
            if (currentIndex - claimedAtOpen > ClaimsInView) ScrollToCell(currentIndex);
        }
    }

    /// <summary>Claims all at once, and shows what they have brought together.</summary>
    private void FinishClaiming(bool suppressReward)
    {
        Routines.Shared.Kill(claimRoutine);
        AdvanceCurrentMission();
        if (currentIndex < completedCount) SetCellState(CellOf(currentIndex), MissionCellState.Default, keepReward: false);
        for (int left = completedCount - currentIndex; left > 0; left--)
        {
            TryClaim();
            AdvanceCurrentMission();
        }
        if (rewardPending && !suppressReward && CellOf(currentIndex).Live() is { } cell) ShowMissionReward(cell);
    }

    private bool TryClaim()
    {
        if (!Data.TryClaimMission(currentIndex, silent: true)) return false;
        rewardPending = true;
        SetCellState(CellOf(currentIndex), MissionCellState.Claimed, keepReward: false);
        return true;
    }

    private void AdvanceCurrentMission()
    {
        if (CellOf(currentIndex).Live() is { } before) HideReward(before);
        currentIndex = Data.GetClaimedMissionsCount();
        SetCellState(CellOf(Math.Min(currentIndex, missions.Length - 1)), MissionCellState.ReachedAndSelected, keepReward: false);
    }

    /// <summary>A new place or character comes first.</summary>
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
                BundleLoadRequest none = new(path: null, loadCost: 0) { started = 2 };
                Panels.ShowGUIPopupAsync(PopupType.ClaimRewardLocation, LocalizationTable.Get(TextId.txt_site_unlocked),
                    sites.GetSiteNameText(site), "", [sites.GetSitePreviewImageAsync(site)!, none, sites.GetSiteIconAsync(site)!],
                    disableExtraObject: false);
                CancelDelay(nameof(CloseSitePopup));
                Delay(nameof(CloseSitePopup), SitePopupTime);
                break;
            default: ShowNextReward(); break;
        }
    }

    /// <summary>Shows a popup for each thing, or for a chest with everything in it.</summary>
    private void ShowNextReward()
    {
        rewardPopupOpen = claimed.Count > 0;
        if (!rewardPopupOpen) return;
        isChestAnnounced = claimedChest != GlobalType.None;
        if (isChestAnnounced)
        {
            ShowAmount(1, ResLoad.GetImageWithGlobalTypeAsync(claimedChest)!, canBeDoubled: false);
            return;
        }
        Structs.Value next = claimed[0];
        claimed.RemoveAt(0);
        bool isCoins = next.Type == GlobalType.Currency_Coins;
        ShowAmount(next.Amount,
            isCoins ? ResLoad.GetImageAsync(SpriteId.Icon_Coins) : ResLoad.GetImageWithGlobalTypeAsync(next.Type)!, isCoins);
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
            characters.GetCharacterNameText(character), "", [characters.GetCharacterIconAsync(character)!], disableExtraObject: true);
        if (!Data.IsCharacterUnlocked(character)) return;
        Data.SelectedCharacter = character;
        LevelController.InstantiatePlayer(character, AccessoryType.None, asPlayer: true);
    }
}
