/*
 * Checks the wheel of fortune: which prize a spin brings, where the wheel stops, how spins are
 * used up and come back, and what happens with unusual settings. A spin books its prize and uses
 * up a spin at the start, and the turning and the popup only follow, so the tests compare coins
 * and spins with values read before the tap. The time between tap and popup is stepped through
 * with host.Run, which makes the lengths of these runs part of what is checked.
 */
using static Game.Tests.MenuScreens;

namespace Game.Tests;

public sealed class WheelTests : IDisposable
{
    private readonly StringWriter log = new();
    private readonly TestHost host;

    private static WheelOfFortuneSettings Settings => ResLoad.instance!.generalConfigsAsset.WheelOfFortune;

    public WheelTests()
    {
        host = Start(log);
        // So that no gift of a mission comes between.
        Player.userData.setInt(SaveItemId.MissionsCompletedCount, 2);
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void The_first_spin_brings_the_fourth_prize_and_free_spins_come_back_together()
    {
        UiCanvas_WheelOfFortune wheel = host.Open<UiCanvas_WheelOfFortune>();
        int coins = Player.CurrentCoinAmount, spins = Settings.freeSpinsAmount;
        host.Tap(wheel.spinButton.Node);
        // Given before it is seen; a second tap does nothing.
        Assert.Equal(coins + Settings.rewards[3].amount, Player.CurrentCoinAmount);
        host.Run(1);
        host.Tap(wheel.spinButton.Node);
        // Goes past the button to the method itself, which must also refuse while the wheel turns.
        wheel.SpinWheelButtonClicked();
        host.Run(1.8f);
        // 2.8 seconds after the tap the popup is not there yet; a second later it is.
        Assert.Null(Addon);
        host.Run(1);
        Assert.Equal("x1500", Addon!.BottomText!.Text);
        // Each prize takes 45 degrees, so index 3 lies at 3 * 45 = 135.
        Assert.Equal(135, wheel.wheelToSpin.Node.LocalEuler.Z, 0.01f);
        Assert.Equal((spins - 1, true), (Player.GetWheelOfFortuneSpinsLeft(), wheel.freeSpinTimerText.Node.ActiveInTree));
        host.TapOn(Addon.OKButton!.Node);

        TestHost.SkipDate(TimeSpan.FromMinutes(Settings.freeSpinsDurationMinutes - 35));
        host.Run(1.1f);
        // The seconds spent since the spin are already off the 35 minutes, so 34 full ones are
        // left.
        Assert.Equal("Free spins in 0h 34m", wheel.freeSpinTimerText.Text);
        TestHost.SkipDate(TimeSpan.FromMinutes(35));
        host.Run(1.1f);
        // The whole number is back at once, not one spin at a time, and the timer is hidden.
        Assert.Equal((spins, false), (Player.GetWheelOfFortuneSpinsLeft(), wheel.freeSpinTimerText.Node.ActiveInTree));
    }

    [Fact]
    public void Each_spin_ends_on_its_prize_and_only_coins_can_be_doubled()
    {
        UiCanvas_WheelOfFortune wheel = host.Open<UiCanvas_WheelOfFortune>();
        // Counts a spin as done, since the very first one brings the fourth prize whatever the
        // weights are.
        Player.IncreaseWoFSpinCount();
        for (int prize = 0; prize < Settings.rewards.Length; prize++)
        {
            // Only one prize has any weight, so the draw can end on no other.
            for (int i = 0; i < Settings.rewards.Length; i++) Settings.rewards[i].chanceWeight = i == prize ? 1 : 0;
            Player.AddSpins(1, keepTimer: true);
            int before = Player.GetResourceAmount(Settings.rewards[prize].type);
            host.Tap(wheel.spinButton.Node);
            // As the clip has turned it, before it is set.
            host.Run(prize == 0 ? 2.95f : 3.45f);
            // The remainder brings the difference into -180 to 180, so that 359.5 against 0 counts
            // as half a degree and not as almost a full turn.
            Assert.Equal(0, MathF.IEEERemainder(wheel.wheelToSpin.Node.LocalEuler.Z - 45 * prize, 360), 1f);
            host.Run(1.5f);
            Assert.Equal(before + Settings.rewards[prize].amount, Player.GetResourceAmount(Settings.rewards[prize].type));
            Assert.Equal(Settings.rewards[prize].type == GlobalType.Currency_Coins, Addon!.ExtraGameObject!.ActiveInTree);
            host.GoBack();
        }
    }

    [Fact]
    public void A_video_pays_a_spin_and_who_leaves_during_it_keeps_the_prize()
    {
        UiCanvas_WheelOfFortune wheel = host.Open<UiCanvas_WheelOfFortune>();
        // Takes away all the spins there are, so that only a video can bring new ones.
        Player.AddSpins(-Player.GetWheelOfFortuneSpinsLeft(), keepTimer: true);
        host.Run(1.1f);
        Assert.True(wheel.adSpin.Node.ActiveInTree && !wheel.freeSpin.Node.ActiveInTree);
        int coins = Player.CurrentCoinAmount;
        host.Tap(wheel.spinButton.Node);
        host.Run(1);
        host.GoBack();
        host.Run(4);
        Assert.Equal([PanelId.UiCanvas_Home], Manager.activePanels.Select(panel => panel.panelType));
        // The video's spins have been added and one of them used, though the screen was left after
        // a second.
        Assert.Equal((coins + Settings.rewards[3].amount, Settings.extraSpinsFromAd - 1),
            (Player.CurrentCoinAmount, Player.GetWheelOfFortuneSpinsLeft()));
        Assert.Equal((true, ByteOrderUtil.IntToText(Player.CurrentCoinAmount)),
            (Bar.SettingsButton.Node.ActiveInTree, Bar.CoinCountText.Text));
        Assert.True(AudioSystem.instance!.CreateLoopingEffectSound(LoopingSound.Spin, 1, 1, false, 0));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    [InlineData(11)]
    public void With_too_few_or_too_many_prizes_it_opens_all_the_same(int prizes)
    {
        WheelOfFortuneReward coin = new() { type = GlobalType.Currency_Coins, amount = 5, chanceWeight = 1 };
        // All prizes are alike, so the result does not depend on which one is drawn.
        Settings.rewards = [.. Enumerable.Repeat(coin, prizes)];
        UiCanvas_WheelOfFortune wheel = host.Open<UiCanvas_WheelOfFortune>();
        Assert.Contains("places for " + ByteOrderUtil.IntToText(prizes) + " prizes", log.ToString(), StringComparison.Ordinal);
        int coins = Player.CurrentCoinAmount, spins = Player.GetWheelOfFortuneSpinsLeft();
        host.Tap(wheel.spinButton.Node);
        host.Run(4);
        // Without prizes the tap must not use up a spin either.
        Assert.Equal(prizes == 0 ? (coins, spins) : (coins + 5, spins - 1),
            (Player.CurrentCoinAmount, Player.GetWheelOfFortuneSpinsLeft()));
        host.GoBack();
        // With a prize the first step back closes its popup, and only this one closes the wheel.
        if (prizes > 0) host.GoBack();
        Assert.Equal([PanelId.UiCanvas_Home], Manager.activePanels.Select(panel => panel.panelType));
    }
}
