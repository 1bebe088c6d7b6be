/*
 * Tests the bar at the top of the screen: which parts it shows for which panel, how its left sign
 * turns between coins and stunt points, and how the energy refills. The bar animates over time, so
 * the tests start a change, let the host run for a measured while and look at the state in between
 * and at the end. ResetCurrencyView must stop whatever animation is still under way.
 */
using static Game.Tests.MenuScreens;

namespace Game.Tests;

public sealed class TopBarTests
{
    [Fact]
    public void The_bar_shows_what_its_screen_needs()
    {
        using TestHost host = Start();
        Assert.Equal("coins add energy settings", Shown());
        Bar.UpdateUI(UIUpdateReason.ShowDifferentResources, PanelId.None, "characters");
        Assert.Equal("coins add tokens settings", Shown());
        // The rows run on the same bar without a reset, so each also shows that parts hidden by
        // the row before come back, as the coins do after the leaderboards.
        foreach ((PanelId panel, string shown) in new[]
        {
            (PanelId.UiCanvas_GamePlay, "coins add power pause"), (PanelId.UiCanvas_GameOver, "coins add power pause"),
            (PanelId.UiCanvas_Leaderboards, ""), (PanelId.UiCanvas_MissionArea, "coins add energy"),
            (PanelId.UiCanvas_MissionRewards, ""), (PanelId.UiCanvas_AvailableChests, "coins add energy"),
            (PanelId.UiCanvas_Home, "coins add energy settings"),
        })
        {
            Bar.UpdateUI(UIUpdateReason.GUIPanelActivation, panel, "");
            // The panel stands on both sides only so that a failure tells which row it was.
            Assert.Equal((panel, shown), (panel, Shown()));
        }

        static string Shown() => string.Join(' ', new (string Name, Node Node)[]
        {
            ("coins", Bar.CoinsHolder.Node), ("add", Bar.CoinAdd), ("energy", Bar.EnergyHolder.Node),
            ("tokens", Bar.CharacterTokensHolder.Node), ("power", Bar.PowerIcon.Node), ("settings", Bar.SettingsButton.Node), ("pause", Bar.PauseButton.Node),
        }.Where(part => part.Node.ActiveInTree).Select(part => part.Name));
    }

    [Fact]
    public void Stunt_points_take_the_place_of_the_coins_for_a_while()
    {
        using TestHost host = Start();
        int coins = Player.CurrentCoinAmount;
        GameStateFlags.AddRunStatistic(StatId.StuntScoreGained, 40);
        // The score is already 40, but the sign is turned with 0 and shows "0" until
        // UpdateStuntPointsText makes it count up.
        Bar.Tween_FlipTopLeftResource(TopLeftResource.Stunts, 0);
        host.Run(1.2f);
        Assert.Equal((TopLeftResource.Stunts, "0", Bar.StuntSprite), (Bar.currentTopLeftResource, Bar.CoinCountText.Text,
            Bar.topLeftCornerIndicatorImage.Sprite));

        Bar.UpdateStuntPointsText();
        // The coins arrive while the points are shown. They must not disturb the counting, which
        // is between 10 and 30 after 0.5 s and at 40 after 1.2 s; they appear when the sign has
        // turned back by itself.
        Player.CoinsGiven(7, CurrencyGainReason.none, true);
        host.Run(0.5f);
        Assert.InRange(int.Parse(Bar.CoinCountText.Text, CultureInfo.InvariantCulture), 10, 30);
        host.Run(0.7f);
        Assert.Equal("40", Bar.CoinCountText.Text);
        host.Run(2);
        Assert.Equal((TopLeftResource.Coins, ByteOrderUtil.IntToText(coins + 7)), (Bar.currentTopLeftResource, Bar.CoinCountText.Text));

        // Coins that come in the middle of the turn are there at its end.
        Bar.Tween_FlipTopLeftResource(TopLeftResource.Stunts);
        host.Run(1.1f);
        Bar.Tween_FlipTopLeftResource(TopLeftResource.Coins);
        host.Run(0.7f);
        Player.CoinsGiven(7, CurrencyGainReason.none, true);
        host.Run(0.5f);
        // Both gifts are in the number: 7 + 7 = 14.
        Assert.Equal(ByteOrderUtil.IntToText(coins + 14), Bar.CoinCountText.Text);

        // A new scene finds the sign straight, even in the middle of a turn.
        Bar.Tween_FlipTopLeftResource(TopLeftResource.Stunts);
        host.Run(0.3f);
        Bar.ResetCurrencyView();
        // A turn that had survived the reset would move the sign within this second.
        host.Run(1);
        Assert.Equal((TopLeftResource.Coins, Quaternion.Identity, Vector3.One, Bar.CoinSprite), (Bar.currentTopLeftResource,
            Bar.topLeftCornerIndicator.LocalRotation, Bar.topLeftCornerIndicator.LocalScale, Bar.topLeftCornerIndicatorImage.Sprite));
    }

    [Fact]
    public void The_sign_shines_for_the_last_of_several_stunts_as_long_as_for_one()
    {
        using TestHost host = Start();
        Bar.Tween_StuntPointsReceived();
        // The second stunt comes at 1.5 s. At 3 s the sign still shines, although the first one's
        // time is over by then, and at 4.2 s, 2.7 s after the second, it is dark.
        host.Run(1.5f);
        Bar.Tween_StuntPointsReceived();
        host.Run(1.5f);
        Assert.Equal(Vector3.One, Bar.topLeftCornerShine.LocalScale);
        host.Run(1.2f);
        Assert.Equal(Vector3.Zero, Bar.topLeftCornerShine.LocalScale);

        // A new scene finds it dark.
        Bar.Tween_StuntPointsReceived();
        host.Run(0.2f);
        Bar.ResetCurrencyView();
        host.Run(0.5f);
        Assert.Equal(Vector3.Zero, Bar.topLeftCornerShine.LocalScale);
    }

    [Fact]
    public void Energy_comes_back_while_the_player_watches()
    {
        using TestHost host = Start();
        int interval = (int)ResLoad.instance!.generalConfigsAsset.MissionEnergyRecoveryInterval;
        Assert.False(Bar.EnergyTimerText.Node.ActiveInTree);
        Player.UseOneEnergy();
        host.Run(2);
        Assert.Equal(("4/5", true), (Bar.EnergyCountText.Text, Bar.EnergyTimerText.Node.ActiveInTree));
        // A little time has passed, so the minutes are those of one second less than the interval.
        // For 600 s that would be 599 / 60 = 9, not 10.
        Assert.StartsWith(ByteOrderUtil.IntToText((interval - 1) / 60) + "m ", Bar.EnergyTimerText.Text, StringComparison.Ordinal);
        TestHost.SkipDate(TimeSpan.FromSeconds(interval));
        host.Run(2);
        Assert.Equal(("5/5", false), (Bar.EnergyCountText.Text, Bar.EnergyTimerText.Node.ActiveInTree));

        // With one that comes the time of the next begins anew, in the same moment.
        Player.UseOneEnergy();
        Player.UseOneEnergy();
        host.Run(2);
        // Energy goes from 5 to 3, and one comes back. The 20 s beyond the interval must not be
        // taken off the next wait.
        TestHost.SkipDate(TimeSpan.FromSeconds(interval + 20));
        // Stops at the first frame with the new count; the timer must show the full interval in
        // that very frame.
        host.Until(static () => Bar.EnergyCountText.Text == "4/5");
        Assert.Equal(Tools.returnTimeInMinutesSecondsFormat(interval), Bar.EnergyTimerText.Text);
    }
}
