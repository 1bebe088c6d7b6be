namespace Game;

// The ways to open the chest: when its time has come, or earlier for a video or for coins.
public sealed partial class UiCanvas_AvailableChests
{
    public void OpenNowButtonClicked()
    {
        // This screen closes when the other one opens.
        if (GUIPanels.instance!.ShowGUIPanel(PanelId.UiCanvas_MissionRewards, linkedItem: null) is UiCanvas_MissionRewards screen)
            screen.Setup(MissionRewardsKind.SlotChest, GlobalType.None, rewards: null);
    }

    public void OpenSlotChest()
    {
        if (SecondsLeft <= 0) OpenNowButtonClicked();
    }

    public void FreeOpenButtonClicked()
    {
        if (!AdvertsAreShown) SkipTimerAndOpen();
        else if (Main.instance!.IsAdAvailable) Main.instance.WatchAd(AdPlacement.chest_timer, AdKind.video, "", keepPaused: false);
    }

    public void BuyOpenButtonClicked()
    {
        // The screen looks at the clock once a second.
        if (SecondsLeft <= 0
            || Data.TrySpendCoins(ResLoad.instance!.generalConfigsAsset.OpenChestInstantlyCost, CurrencySpendReason.skip_chest_timer))
            SkipTimerAndOpen();
    }

    private void SkipTimerAndOpen()
    {
        Data.SkipChestTimer();
        OpenSlotChest();
    }
}
