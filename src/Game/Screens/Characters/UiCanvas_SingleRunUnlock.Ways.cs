namespace Game;

// The ways on: a run, the character for one run or for good, and back.
public sealed partial class UiCanvas_SingleRunUnlock
{
    /// <summary>Seconds after the request of an advert in which nothing else begins.</summary>
    private const float AdvertPause = 2;
    private const float FadeTime = 0.15f;

    public void RunButton_Clicked()
    {
        Data.SelectedCharacter = character;
        Data.LimitSelectedMission();
        // A run that does not begin would cost energy for nothing.
        if (!EventHandler.CanStartRun) return;
        if (Analytics.Instance != null) Analytics.Instance.gameStartedFrom = "main_menu";
        // A character who was lent for his bonus in a free run runs freely.
        PlayMode mode = IsLentForFreeRun ? PlayMode.free_run : PlayMode.mission;
        if (mode == PlayMode.mission && !Configs.IsFlagEnabled(GeneralConfigFlags.MissionEnergyDisabled))
        {
            if (Data.GetEnergyAmount() < 1) mode = PlayMode.free_run;
            else if (!Data.TryUseEvergy()) return;
        }
        // The character walks off from the front of the menu, in view.
        ReturnToOriginalParent();
        Menu.Live()?.PlaceInFront(character);
        StartRun(mode);
        Close(immediate: false, destroyBackground: true);
    }

    private bool IsLentForFreeRun => missionType == MissionType.None && Main.instance!.BonusSet(missionType) is { } set
        && set.BonusesRunCount == (int)Data.userData.getStat(StatId.CountRuns)
        && Array.Exists(set.BonusCharacters, entry => entry.BonusCharacter == character && entry.CharacterUnlockedForRun);

    public void GetForOneRunClicked()
    {
        UserData saved = MainBase.UserDataInstance;
        saved.addInt(SaveItemId.ForcedSingleRunBonusCharOfferShowCounter, 1);
        if (FindDueOffer() is { } offer)
        {
            Main.instance!.sessionStatisticsValues.MarkAutoOfferShown(offer.runtimePlacement);
            saved.setInt(SaveItemId.ForcedSingleRunBonusCharOfferShowCounter, 0);
            GUIPanels.instance!.ShowGuiPanelAsync(PanelId.UiCanvas_OfferView,
                UiCanvas_OfferView.GetArgs(offer, triggered: true, PanelId.UiCanvas_SingleRunUnlock));
            return;
        }
        if (adRequestCooldown > 0 || singleRunGranted) return;
        if (Data.HasNoAds || !AdvertsAreShown) AdWatched(CharacterUnlockReason.one_run_by_ads);
        else if (Main.instance!.IsAdAvailable)
        {
            adRequestCooldown = AdvertPause;
            Main.instance.WatchAd(AdPlacement.single_run_character, AdKind.video, "", keepPaused: false);
        }
    }

    /// <summary>The offer that comes up by itself in place of the advert, now and then.</summary>
    private static ShopItem? FindDueOffer()
    {
        ShopItem offer = Configs.GetOfferForPlacement(IAPPlacement.SingleRunBonusCharAd_Autom, onlyAvailable: true, orSubscription: true);
        return offer.nonConsumableSaveValue != 0 && Data.AreOffersStillForced && !Data.HasNoAds
            && !Main.instance!.sessionStatisticsValues.WasAutoOfferShown(offer.runtimePlacement)
            && MainBase.UserDataInstance.getInt(SaveItemId.ForcedSingleRunBonusCharOfferShowCounter)
                >= Configs.ForcedSingleRunBonusAdOfferInterval ? offer : null;
    }

    /// <summary>Grants the character for one run. Where no bonus waits for him, the run begins at once.</summary>
    public void AdWatched(CharacterUnlockReason reason)
    {
        singleRunGranted = true;
        refreshCountdown = 0;
        Play(SoundEffectId.RewardCollected);
        if (Main.instance!.BonusSet(missionType) is not { } set)
        {
            TakeForRun();
            return;
        }
        int index = Array.FindIndex(set.BonusCharacters, entry => entry.BonusCharacter == character);
        if (index < 0) return;
        set.BonusCharacters[index].CharacterUnlockedForRun = true;
        Data.SelectedCharacter = character;
    }

    private void TakeForRun()
    {
        CharacterType before = Data.SelectedCharacter;
        Data.SelectedCharacter = character;
        // Where the character cannot change places with the one in front, the run button waits.
        if (character == before || FindModel(before) == null || !Menu!.AllowInput) return;
        ReturnToOriginalParent();
        // The menu presses the run button when the character stands in front.
        Menu.SwapPositions(character, before, startRunAfterSwap: true);
        Run(FadeAway());
        GUIPanels.instance!.DestroyBackground();
        if (character == Menu.singleRunBonusChar) GiveBonusCoins();
        if (closeButton.Live() is InputListener close) close.Enabled = false;
        GetForNextRunButton.Enabled = BuyButton.Enabled = false;
        StartRunButton.Node.Active = false;
    }

    /// <summary>The panel stays open until the run begins, but nobody sees it any more.</summary>
    private IEnumerator<Wait> FadeAway()
    {
        Node content = ResizableContent!.Node;
        content.Get<Animator>()!.Enabled = false;
        CanvasGroup look = content.Get<CanvasGroup>()!;
        for (; look.Alpha > 0; look.Alpha -= Time.UnscaledDelta / FadeTime) yield return Wait.NextFrame;
        Node.Active = false;
    }

    private static void GiveBonusCoins()
    {
        Data.GiveCurrency(GlobalType.Currency_Coins, Configs.singleRunBonusCoins, CurrencyGainReason.single_run_bonus, updateUi: false);
        GUIPanels.instance!.ShowRewardAsync(Configs.singleRunBonusCoins, ResLoad.GetImageWithGlobalTypeAsync(GlobalType.Currency_Coins)!,
            canBeDoubled: true);
    }

    public void RewardPopupClosed() => UIController.instance.Live()?.UpdateCoinsText(true);

    public void UnlockCharacterClicked(string? arg)
    {
        if (!CharacterTemplate.TryRead(arg, out _) || !Data.TryToUnlockCharacter(character, CharacterUnlockReason.coins)) return;
        Play(SoundEffectId.RewardCollected);
        ReturnToOriginalParent();
        // Who was lent before is selected already, but does not stand in front yet.
        CharacterType before = Menu.Live()?.charModels is [var front, ..] && front != null
            ? front.currentCharacter : Data.SelectedCharacter;
        Data.SelectedCharacter = character;
        // While others still arrive nobody changes places.
        if (Menu.Live() is { AllowInput: false } menu) menu.ResetCharacters();
        else Menu.Live()?.SwapPositions(character, before, startRunAfterSwap: false);
        // The next panel is no dialog, and so closes this one.
        OpenReturnPanel(characterSelected: true);
    }

    public override void closeButton_Clicked()
    {
        if (adRequestCooldown > 0 || singleRunGranted) return;
        bool characterSelected = UiCanvas_CharacterSelect.characterSelected || character == Data.SelectedCharacter;
        Close(immediate: false, destroyBackground: false);
        OpenReturnPanel(characterSelected);
    }

    private void OpenReturnPanel(bool characterSelected)
    {
        // The choice of characters does not always know from where it was opened. Only that screen leads here then.
        PanelId panel = (PanelId)(byte)returnPanelValue is not PanelId.None and var known ? known : PanelId.UiCanvas_CharacterSelect;
        GUIPanels panels = GUIPanels.instance!;
        object?[]? args = [];
        if (panel == PanelId.UiCanvas_Home)
        {
            args = UiCanvas_Home.GetArgs(PanelId.None);
            panels.DestroyBackground();
        }
        else if (panel == PanelId.UiCanvas_CharacterSelect)
            args = UiCanvas_CharacterSelect.GetArgs(returnPanelValue, (int)missionType, characterSelected);
        if (!panels.isPanelActiveOrLoading(panel)) panels.ShowGuiPanelAsync(panel, args);
    }
}
