/*
 * Opens popups in the running menu and checks what they show, what their buttons do and how they
 * make way for each other. Host.Show brings up one kind and returns the addon inside it, while the
 * shared UiCanvas_Popup around it is found through Manager. Where order matters, the tests ask
 * Manager for popups directly and read its list of active panels or the scene after some frames.
 */
using static Game.Tests.MenuScreens;

namespace Game.Tests;

public sealed class PopupTests
{
    [Fact]
    public void Every_kind_opens_with_its_inside_and_can_be_left()
    {
        using TestHost host = Start();
        foreach (PopupType kind in Enum.GetValues<PopupType>())
        {
            if (kind is PopupType.None or PopupType.COUNT) continue;
            PopupAddon addon = host.Show(kind, "x5");
            Assert.Equal(kind, Manager.GetInstance<UiCanvas_Popup>()!.PopupTypeSet);
            Assert.True(addon.Node.ActiveInTree);
            host.GoBack();
            // The kind serves as the message, so a failure names the popup that would not close.
            Assert.True(!Manager.isPanelActive(PanelId.UiCanvas_Popup), kind.ToString());
        }
        // After the last popup the panel beneath must take taps again.
        Assert.True(Manager.GetLatestPanel()!.Node.Get<Raycaster>()!.IsRunning);
    }

    [Fact]
    public void A_video_doubles_coins_once()
    {
        using TestHost host = Start();
        PopupAddon addon = host.Show(PopupType.ClaimReward, "x250");
        int before = Player.CurrentCoinAmount;
        // The first 250 are not this popup's business: the video adds only the second half, while
        // the text shows the whole, 500.
        host.Tap(addon.ExtraGameObject!);
        Assert.Equal((before + 250, "x500"), (Player.CurrentCoinAmount, addon.BottomText!.Text));
        host.Run(1);
        Assert.False(Manager.isPanelActive(PanelId.UiCanvas_Popup));

        // The video can end when its popup has long gone.
        addon = host.Show(PopupType.ClaimReward, "no amount");
        addon.DoubleCoin();
        Assert.Equal(before + 250, Player.CurrentCoinAmount);
    }

    [Fact]
    public void A_video_pays_coins_to_whoever_has_too_few()
    {
        using TestHost host = Start();
        int before = Player.CurrentCoinAmount, pay = ResLoad.instance!.generalConfigsAsset.CoinsFromAd;
        PopupAddon addon = host.Show(PopupType.OutOfCoins, "OK");
        host.TapOn(addon.Node.Child("Video")!);
        Assert.Equal((before + pay, false), (Player.CurrentCoinAmount, Manager.isPanelActive(PanelId.UiCanvas_Popup)));
        // The bar is compared too, because a right balance could still stand beside an old number.
        Assert.Equal(ByteOrderUtil.IntToText(before + pay), Bar.CoinCountText.Text);
    }

    [Fact]
    public void Without_energy_the_way_leads_into_a_free_run()
    {
        using TestHost host = Start();
        PopupAddon addon = host.Show(PopupType.OutOfEnergy);
        host.Tap(addon.OKButton!.Node);
        host.Until(() => Program.State == GameState.LoadingScreen);
        Assert.Equal(PlayMode.free_run, Main.instance!.RuntimeStatisticsValues.PlayMode);
    }

    [Fact]
    public void A_needed_update_cannot_be_declined()
    {
        using TestHost host = Start();
        // The flag has to be set before the popup opens. With it, neither the back key nor the
        // button closes the popup; the button only opens the store, once.
        ResLoad.instance!.generalConfigsAsset.BooleanFlags |= GeneralConfigFlags.ForcedUpdate;
        PopupAddon addon = host.Show(PopupType.UpdateAvailable);
        host.GoBack();
        host.TapOn(addon.OKButton!.Node);
        Assert.True(Manager.isPanelActive(PanelId.UiCanvas_Popup));
        Assert.Equal(Settings.instance!.generalAssetsSettings.androidStoreUrl, Assert.Single(host.OpenedUrls));
    }

    [Fact]
    public void Popups_asked_for_at_once_come_one_after_another_and_a_missing_one_only_leaves_a_line()
    {
        using StringWriter log = new();
        using TestHost host = Start(log);
        Manager.ShowGUIPopupAsync(PopupType.OutOfCoins, "", "", "OK", null, true);
        // A kind that no template fills.
        Manager.ShowGUIPopupAsync(PopupType.LanguageSelect + 1, "", "", "", null, false);
        Manager.ShowGUIPopupAsync(PopupType.RewardInfo, "", "", "x1", null, false);
        // None is not a request at all: it returns 0 and leaves no popup behind.
        Assert.Equal(0, Manager.ShowGUIPopupAsync(PopupType.None, "", "", "", null, false));
        host.Run(2);
        // The order of the list is the order of the requests; the kind without a template must not
        // hold up the one after it.
        Assert.Equal([PopupType.OutOfCoins, PopupType.RewardInfo],
            Manager.activePanels.OfType<UiCanvas_Popup>().Select(popup => popup.PopupTypeSet));
        Assert.Contains("The popup 14 closes", log.ToString(), StringComparison.Ordinal);
    }

    [Fact]
    public void It_is_as_dark_behind_two_rewards_in_a_row_as_behind_one()
    {
        using TestHost host = Start();
        host.Show(PopupType.ClaimReward, "x1");
        UiCanvas_Popup first = Manager.GetInstance<UiCanvas_Popup>()!;
        Manager.ShowRewardAsync(2, ResLoad.GetImageAsync(SpriteId.Icon_Coins), canBeDoubled: true);
        first.PopupOkClicked(true);
        for (int i = 0; i < 15; i++)
        {
            host.Frame();
            List<UiCanvas_Popup> popups = [];
            // This also collects the popup that is on its way out. The alphas of both must add up
            // to exactly 1 in each of the 15 frames, so the darkness is handed over at once and
            // not faded across.
            Scenes.All(popups);
            Assert.Equal(1, popups.Sum(static popup => popup.BGDarken.Node.Get<CanvasGroup>()!.Alpha));
        }
        // The variable still holds the object, so this needs the overloaded ==, which is true for
        // a destroyed one; "is null" would be false here.
        Assert.True(first == null);
    }

    [Fact]
    public void A_yes_to_the_rating_is_remembered_and_opens_the_store()
    {
        using TestHost host = Start();
        // No comes first: the check at the top of the second round shows that it left the flag
        // unset, and the single address at the end that the two answers together opened the store
        // once.
        foreach (ID answer in (ID[])[ID.Button_RateMeNo, ID.Button_RateMeYes])
        {
            Assert.False(Player.userData.getFlag(SaveFlagId.RateMeYesClicked));
            Manager.ShowGuiPanelAsync(PanelId.UiCanvas_RateMe);
            host.Run(1);
            EventHandler.instance!.eventReceived(answer, "");
            host.Run(1);
            Assert.False(Manager.isPanelActive(PanelId.UiCanvas_RateMe));
        }
        Assert.True(Player.userData.getFlag(SaveFlagId.RateMeYesClicked));
        Assert.Single(host.OpenedUrls);
    }
}
