/*
 * Opens the mission journal for players at different points of progress and checks its cells, the
 * rewards it hands out and the ways out of it. The Open extension at the end writes the completed
 * and claimed counts; the gap between them is what the journal then claims by itself, one mission
 * after another, each shown in a popup or on the chest screen. Tests steer this chain by waiting,
 * by tapping OK or by going back, and compare the claimed count and the coins with what the player
 * was told. Mission indexes count from 0, while the texts on screen count from 1.
 */
using static Game.Tests.MenuScreens;

namespace Game.Tests;

public sealed class JournalTests
{
    private static UiCanvas_MissionJournal Journal => Manager.GetInstance<UiCanvas_MissionJournal>()!;
    /// <summary>
    /// May be null: popups come, close by themselves and are replaced while a test waits, so it is
    /// looked up again at each use.
    /// </summary>
    private static UiCanvas_Popup? Popup => Manager.GetInstance<UiCanvas_Popup>();
    private static CurrenciesAsset Currencies => ResLoad.instance!.currenciesAsset;

    [Fact]
    public void A_mission_looks_as_far_as_the_player_has_come()
    {
        using TestHost host = Start();
        // The three numbers keep the states apart: 0 to 6 are done, 7 is next, and the glow
        // belongs to 2, which is neither the next nor the last one done.
        host.Open(completed: 7, claimed: 7, selected: 2);
        host.Run(0.5f);
        UiCanvas_MissionJournal journal = Journal;
        Assert.Equal(30, Cells().Length);
        foreach (MissionElementTemplate cell in Cells())
        {
            int i = cell.missionIndex;
            bool isDone = i < 7, isNext = i == 7;
            // The sprite is checked up to the next mission only; for later cells nothing is
            // claimed here.
            if (i <= 7) Assert.Equal(isDone ? journal.MissionCompleteImg : journal.MissionBanImg, cell.MissionBan.Sprite);
            Assert.Equal((i == 2, "Mission " + (i + 1)), (cell.SelectedGlow.Enabled, cell.MissionNumberText.Text));
            // An open mission has the star colour of the cell template, so the expected value
            // follows the prefab.
            Assert.Equal(isDone ? journal.StarColor : journal.MissionElementDefault.Node.Get<MissionElementTemplate>()!.StarsLayout.Child(0).Get<Image>()!.Color,
                cell.StarsLayout.Child(0).Get<Image>()!.Color);
            // Small cells take their background in this order: orange for the next mission even if
            // it brings a chest, green for done ones and chests, purple for the rest.
            if (cell.largeElement) Assert.Contains(cell.RewardText!.Text, cell.RewardInfoText!.Text, StringComparison.Ordinal);
            else
                Assert.Equal(isNext ? journal.OrangeRewardImage : isDone || Currencies.IsChest(cell.rewardType) ? journal.GreenRewardImage
                    : journal.PurpleRewardImage, cell.BGImage.Sprite);
            // What it brings is shown until it is reached.
            Assert.Equal(i > 7 && (Currencies.IsChest(cell.rewardType) || cell.rewardType == GlobalType.Currency_Coins), cell.RewardImage.Live()?.Node.Active == true);
        }
        // Large cells start at index 2 and come every fourth: 2, 6, 10 and so on up to 26.
        Assert.Equal([2, 6, 10, 14, 18, 22, 26], Cells().Where(cell => cell.largeElement).Select(cell => cell.missionIndex).Order());
    }

    [Theory]
    [InlineData(1, "x400")]                                 // coins, with those of the star
    [InlineData(2, "Market")]                               // a place
    [InlineData(9, "x1")]                                   // a chest
    [InlineData(27, "x200")]                                // nothing but the star's
    public void A_claimed_mission_shows_what_waits_behind_it(int reached, string told)
    {
        using TestHost host = Start();
        int coins = Player.CurrentCoinAmount;
        // Exactly one mission is unclaimed, the one with index reached - 1, and the journal claims
        // it without a tap.
        host.Open(completed: reached, claimed: reached - 1);
        host.Run(3);
        Assert.Equal((reached, reached), (Player.GetClaimedMissionsCount(), Player.SelectedMissionIndex));
        Assert.True(Player.CurrentCoinAmount > coins);
        PopupAddon addon = Addon!;
        // The text may stand in the upper or the lower line depending on the reward, so either
        // will do, but it must match a whole line.
        Assert.Contains(told, (string[])[addon.UpperText.Live()?.Text ?? "", addon.BottomText.Live()?.Text ?? ""]);
        // A video doubles coins, not chests.
        Assert.Equal(reached is 1 or 27, addon.ExtraGameObject.Live()?.Active == true);
        host.TapOn(addon.OKButton!.Node);
        // Only the chest leads on to the chest screen, which hides the journal; after the other
        // rewards the journal stays in view.
        Assert.Equal(reached == 9, Manager.isPanelActive(PanelId.UiCanvas_MissionRewards));
        Assert.Equal(reached != 9, Journal.Node.ActiveInTree);
    }

    [Fact]
    public void A_character_whom_a_mission_brings_is_announced_before_the_rest()
    {
        using TestHost host = Start();
        // Only the mission with index 11 is unclaimed. It brings a character and coins, told in
        // two popups.
        host.Open(completed: 12, claimed: 11);
        host.Until(() => Addon != null);
        Assert.Equal(LocalizationTable.Get(TextId.txt_character_unlocked), Addon!.HeaderText!.Text);
        host.Run(0.3f);
        host.TapOn(Addon.OKButton!.Node);
        // The first popup goes and another takes its place, so the text is read anew at each poll,
        // and nulls in between count as not yet.
        host.Until(() => Addon.Live()?.BottomText.Live()?.Text == "x500");
    }

    [Fact]
    public void Several_missions_are_claimed_in_turn_each_when_the_reward_before_has_been_taken()
    {
        using TestHost host = Start();
        int coins = Player.CurrentCoinAmount;
        // Two missions wait, indexes 8 and 9. The first brings a chest, and the second may not be
        // claimed until that chest has been opened and closed.
        host.Open(completed: 10, claimed: 8);
        host.Run(3);
        Assert.Equal((9, PopupType.ClaimReward), (Player.GetClaimedMissionsCount(), Popup!.PopupTypeSet));
        host.TapOn(Addon!.OKButton!.Node);
        UiCanvas_MissionRewards chest = Manager.GetInstance<UiCanvas_MissionRewards>()!;
        // The back key is a tap, too: it opens the chest, and then closes its screen.
        host.GoBack();
        host.Run(1);
        // Tiles are told apart by their picture, so the coin sprite finds the one whose amount
        // counts here.
        Sprite coin = ResLoad.GetImageWithGlobalType(GlobalType.Currency_Coins)!;
        List<RewardTemplate> tiles = [];
        chest.Rewards.Node.GetAllBelow(tiles);
        int told = Amount(tiles.Single(tile => tile.RewardImage!.Sprite == coin).RewardAmountText);
        // The chest lies open but its screen has not been closed, so the second mission must still
        // wait.
        Assert.Equal(9, Player.GetClaimedMissionsCount());
        host.GoBack();
        host.Until(() => Popup != null);
        Assert.Equal(10, Player.GetClaimedMissionsCount());
        // A place, which closes by itself, and then its coins: each is told once.
        host.Until(() => Popup.Live()?.PopupTypeSet == PopupType.ClaimReward && Addon != null);
        // The coins told in the chest and in the last popup must add up to the real gain; a reward
        // paid twice or left untold breaks the sum.
        Assert.Equal(Player.CurrentCoinAmount - coins, told + Amount(Addon!.BottomText!));

        // Skips the leading "x": "x400" becomes 400.
        static int Amount(UiText text) => int.Parse(text.Text.AsSpan(1), CultureInfo.InvariantCulture);
    }

    [Fact]
    public void What_the_further_stars_bring_is_shown_with_the_place()
    {
        using TestHost host = Start();
        // Mission index 9 is completed three times to earn its further stars, whose rewards then
        // come with the claim.
        for (int star = 0; star < 3; star++) Player.TryCompleteMission(9);
        // Read after the completions, so the difference below covers the claim alone.
        int coins = Player.CurrentCoinAmount;
        host.Open(completed: 10, claimed: 9);
        host.Until(() => Popup != null);
        Assert.Equal(PopupType.ClaimRewardLocation, Popup!.PopupTypeSet);
        // It closes by itself, and a chest comes.
        host.Until(() => Popup.Live() is { PopupTypeSet: PopupType.ClaimReward } && Addon.Live()?.BottomText != null, 10);
        host.Run(0.5f);
        host.TapOn(Addon!.OKButton!.Node);
        host.GoBack();
        host.Run(2);
        List<RewardTemplate> tiles = [];
        // Hidden tiles are left out, because only what the player can see counts.
        Manager.GetInstance<UiCanvas_MissionRewards>()!.Node.GetAllBelow(tiles, inactive: false);
        string[] amounts = [.. tiles.Select(static tile => tile.RewardAmountText.Text)];
        // One visible tile must carry the entire gain in coins, not a part of it.
        Assert.Contains("x" + (Player.CurrentCoinAmount - coins), amounts);
    }

    [Fact]
    public void Impatient_players_get_everything_at_once()
    {
        using TestHost host = Start();
        host.Open(completed: 4, claimed: 0);
        host.Run(0.5f);
        // A click on another mission while four are being claimed cuts the chain short: all four
        // are claimed at once and their coins summed in one popup.
        Journal.MissionClicked("9");
        host.Run(1);
        Assert.Equal(4, Player.GetClaimedMissionsCount());
        // Everything is shown together, and nothing was chosen.
        Assert.Equal("x2000", Addon!.BottomText!.Text);
        // The click on "9" was used up by the hurry, so it starts no run.
        Assert.Equal(GameState.MainMenu, Program.State);
    }

    [Fact]
    public void Closing_in_the_middle_claims_the_rest_and_leads_home()
    {
        using TestHost host = Start();
        host.Open(completed: 10, claimed: 3);
        host.Run(0.5f);
        // Seven missions are still unclaimed when the journal begins; closing it must not lose any
        // of them.
        host.TapOn(Bar.CloseButton.Node);
        host.Run(2);
        Assert.Equal(10, Player.GetClaimedMissionsCount());
        // An offer is due.
        host.Await<UICanvas_SpecialOffer>();
        // The offer notes the mission count at which it was shown.
        Assert.Equal(10, Player.userData.getInt(SaveItemId.OfferShowedLastTimeMissionsDoneCount));
        host.GoBack();
        Assert.Equal([PanelId.UiCanvas_Home], Manager.activePanels.Select(panel => panel.panelType));
        Assert.Equal(UIBackgroundType.None, Manager.GetCurrentBackground());
        Assert.False(Bar.CloseButton.Node.Active);
    }

    [Fact]
    public void The_next_mission_starts_from_here_without_energy_and_a_later_one_only_tells_what_it_brings()
    {
        using TestHost host = Start();
        Player.userData.setInt(SaveItemId.Mission_Energy, 0);
        host.Open(completed: 3, claimed: 3);
        // The argument is a zero-based index as text, so "8" tells of MISSION 9. It lies beyond
        // the next mission and only gets an info popup.
        Journal.MissionClicked("8");
        host.Run(1);
        Assert.Equal((PopupType.RewardInfo, "MISSION 9"), (Popup!.PopupTypeSet, Addon!.HeaderText!.Text));
        host.GoBack();
        // Text that is no number must simply pass without an exception.
        Journal.MissionClicked("no number");

        // Index 3 is the next mission after three completed ones. It starts although the energy
        // was set to 0 above.
        host.Tap(Cells().Single(cell => cell.missionIndex == 3).Node);
        host.Until(() => Program.State == GameState.LoadingScreen);
        RunStatistics run = Main.instance!.RuntimeStatisticsValues;
        Assert.Equal((PlayMode.mission, 3), (run.PlayMode, run.CurrentMissionIndex));
    }

    [Fact]
    public void A_popup_of_a_place_closes_by_itself_and_leaves_the_next_one_alone()
    {
        using TestHost host = Start();
        host.Open(completed: 2, claimed: 1);
        host.Until(() => Addon != null);
        host.TapOn(Addon!.OKButton!.Node);
        // Four is longer than a place's popup stays open by itself. The first one was closed by
        // hand, so its timer must not close the coins popup that followed.
        host.Run(4);
        Assert.Equal("x400", Addon!.BottomText!.Text);
        host.TapOn(Addon.OKButton!.Node);
        Assert.Null(Popup);
        // The journal is closed before it is opened again with other counts, so that it is built
        // from the new progress.
        Manager.CloseGUIPanel(PanelId.UiCanvas_MissionJournal, true, false);

        host.Open(completed: 10, claimed: 9);
        host.Until(() => Popup != null);
        // Here nobody taps: within the same time the popup of the place goes by itself and the
        // reward popup follows.
        host.Run(4);
        Assert.Equal(PopupType.ClaimReward, Popup!.PopupTypeSet);
    }

    [Fact]
    public void Whoever_closes_the_popup_of_a_place_himself_gets_the_rest_all_the_same()
    {
        using TestHost host = Start();
        host.Open(completed: 3, claimed: 1);
        host.Until(() => Popup.Live()?.PopupTypeSet == PopupType.ClaimRewardLocation);
        host.Run(0.5f);
        // Going back closes the popup of the place before its time. The claiming must carry on
        // from there until both waiting missions, 1 and 2, are claimed.
        host.GoBack();
        host.Until(() => Popup.Live()?.PopupTypeSet == PopupType.ClaimReward, 5);
        host.Run(0.5f);
        host.TapOn(Addon!.OKButton!.Node);
        host.Until(() => Player.GetClaimedMissionsCount() == 3, 5);
    }

    [Fact]
    public void Chapters_are_made_around_the_chosen_mission_and_when_the_list_comes_to_its_end()
    {
        using TestHost host = Start();
        host.Open(completed: 28, claimed: 28);
        // With mission 28 chosen, only the cells 10 to 29 are made at first; the earliest ten are
        // left for later.
        Assert.Equal(Enumerable.Range(10, 20), Cells().Select(cell => cell.missionIndex).Order());
        MissionElementTemplate chosen = Cells().Single(cell => cell.missionIndex == 28);
        host.Run(1);
        // Scrolling close to the end of the list makes the remaining cells 0 to 9 appear.
        Journal.scrollView.Position = 0.05f;
        host.Frame();
        // Measured one frame after the scroll. Adding ten cells makes the list longer, and the
        // chosen cell may shift by no more than 1, or the list would jump under the player's
        // finger.
        float before = chosen.Node.Position.Y;
        host.Run(0.5f);
        Assert.Equal(Enumerable.Range(0, 30), Cells().Select(cell => cell.missionIndex).Order());
        Assert.Equal(before, chosen.Node.Position.Y, 1f);
    }

    /// <summary>
    /// Takes inactive cells, too, and promises no order by mission, so callers sort or search by
    /// missionIndex.
    /// </summary>
    private static MissionElementTemplate[] Cells()
    {
        List<MissionElementTemplate> cells = [];
        Journal.MissionsLayout.Node.GetAllBelow(cells, inactive: true);
        return [.. cells];
    }
}

/// <summary>
/// A class of its own, because C# allows extension methods only in a static class that is not
/// nested.
/// </summary>
internal static class JournalOpening
{
    /// <summary>Opens the journal of a player who has come so far.</summary>
    public static void Open(this TestHost host, int completed, int claimed, int selected = -1)
    {
        Player.userData.setInt(SaveItemId.MissionsCompletedCount, completed);
        Player.userData.setInt(SaveItemId.MissionsClaimedCount, claimed);
        Player.loadMissions();
        // Set after loading the missions. The number completed is also the index of the next
        // mission, so that one is chosen when none is given; an index of 0 still counts as given.
        Player.SelectedMissionIndex = selected < 0 ? completed : selected;
        Manager.ShowGuiPanelAsync(PanelId.UiCanvas_MissionJournal);
        // The panel is opened asynchronously, so this waits until the list has its first cells;
        // tests may read them right after the call.
        host.Until(() => Manager.GetInstance<UiCanvas_MissionJournal>().Live()?.MissionsLayout.Node.ChildCount > 0);
    }
}
