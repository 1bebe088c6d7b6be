namespace Game;

// The buttons with which the player goes on, and the one that ends his run.
public sealed partial class UiCanvas_ContinueRun
{
    /// <summary>"0" asks for a video, everything else pays with coins.</summary>
    public void SaveMeClicked(string? arg)
    {
        if (isClosing || adPending || countdownRunning || GUIPanels.instance!.isPanelActiveOrLoading(PanelId.UiCanvas_OfferView)) return;
        if (arg == "0") WatchVideo();
        else PayCoins();
    }

    public void AdWatched() => StartCountdown(withSound: true);
    public void AdClosedButNotWatched() => adPending = false;

    public void CloseClicked()
    {
        if (isClosing) return;
        if (countdownRunning) ContinueRunClicked();
        else Decline();
    }

    public void ContinueRunClicked()
    {
        if (isClosing) return;
        Runner.ContinueRun();
        UIController.instance.Live()?.SetGameplayItemsVisibility(true);
        Close(immediate: false, destroyBackground: false);
        if (paysWithCoins) GameStateFlags.AddRunStatistic(StatId.KeepRunningUsed, 1);
    }

    /// <summary>What lay over this screen has gone: the player got coins there, or bought a continue.</summary>
    public void PopupClosed(PanelId source, PopupType type, bool bought)
    {
        if (source == PanelId.UiCanvas_OfferView && bought)
        {
            StartCountdown(withSound: false);
            return;
        }
        outOfCoinsPending = false;
        if (source != PanelId.UiCanvas_OfferView) return;
        paysWithCoins = false;
        ContinueRun_AdButton.Node.Active = true;
    }

    /// <summary>Gives a chest for each checkpoint of a free run.</summary>
    public static void CheckFreeRunChestRewards()
    {
        if (RunValues.PlayMode != PlayMode.free_run) return;
        for (int i = 0; i < RunValues.FreeRunDistanceTargetsCompleted; i++)
            DataHandler.instance!.AddNewChest(GlobalType.Chest_Good, ChestGainReason.free_run_reward);
    }

    private void WatchVideo()
    {
        // The timer stands still from here on; without a video there is only a tip.
        adPending = KeldaSdk.Instance.HasVideo;
        if (adPending) paysWithCoins = false;
        RewardVideo.Show("Resurrection", "ContinueRun", () =>
        {
            // The run may be over by now.
            if (this == null || isClosing) return;
            AdWatched();
            Main.instance!.IsResurrection = true;
        }, failed: AdClosedButNotWatched);
    }

    private void PayCoins()
    {
        paysWithCoins = true;
        outOfCoinsPending = !DataHandler.instance!.TrySpendCoins(continuePrice, CurrencySpendReason.continue_run);
        if (outOfCoinsPending) return;
        StartCountdown(withSound: true);
        Main.instance!.IsResurrection = true;
    }

    private void StartCountdown(bool withSound)
    {
        if (countdownRunning) return;
        countdownRunning = true;
        countdownRemaining = AutomaticContinueTime;
        ContinueLayout.Show(false);
        ContinueRunTimerText.Active = true;
        ContinueRunTimerAnim.Play();
        ClosePanelArea.Enabled = true;
        if (withSound)
            countdownSoundStarted = AudioSystem.instance.Live()?.CreateLoopingEffectSound(LoopingSound.Countdown, 1, 1, muffleMusic: false,
                startMuffleFrequency: 0) == true;
    }

    /// <summary>Ends the run, unless there is a bonus that the player may want to save. Answers whether it has ended.</summary>
    private bool Decline()
    {
        if (!saveBonusOffered && RunValues.CurrentRunBonus.RunBounusType != RunBonusType.None)
        {
            saveBonusOffered = true;
            CharacterType character = DataHandler.instance!.SelectedCharacter;
            BundleLoadRequest? picture = ResLoad.instance!.characterInfoAsset.GetCharacterIconAsync(character);
            GUIPanels.instance!.ShowGUIPopupAsync(PopupType.SaveBonus, "", "",
                Main.instance!.GetBonusText(RunValues.CurrentMissionType, character), picture is null ? null : [picture],
                disableExtraObject: false);
            return false;
        }
        Runner.EndRun();
        Close(immediate: false, destroyBackground: false);
        return true;
    }
}
