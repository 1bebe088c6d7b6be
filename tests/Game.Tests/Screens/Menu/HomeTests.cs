/*
 * Checks what Home offers, starts by itself and marks with badges, depending on the player's saved
 * progress. Tests write the save data first and then show Home again with Reopen, because the
 * panel takes in much of its state when it is shown. Where something comes up with a delay, the
 * host runs on for a few seconds before the check.
 */
using static Game.Tests.MenuScreens;

namespace Game.Tests;

public sealed class HomeTests : IDisposable
{
    private readonly TestHost host = MenuScreens.Start();

    private static UiCanvas_Home Home => Manager.GetInstance<UiCanvas_Home>()!;
    private static MenuCharController Characters => MainMenuCamera.instance!.MenuCharacterController;

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Without the NewGame preference the menu goes straight into mission 0. After the second load
    /// three seconds pass in the menu, which shows that the start is not repeated.
    /// </summary>
    [Fact]
    public void A_new_player_gets_into_his_first_mission_by_himself_once()
    {
        Preferences.Delete("NewGame");
        Main.instance!.loadMenu("", GameState.MainMenu);
        host.ArriveInRun();
        Assert.Equal((PlayMode.mission, 0), (Main.instance.RuntimeStatisticsValues.PlayMode, Player.SelectedMissionIndex));
        Main.instance.loadMenu("", GameState.MainMenu);
        host.Arrive();
        host.Run(3);
        Assert.Equal(GameState.MainMenu, Program.State);
    }

    [Fact]
    public void The_first_mission_waits_for_who_has_opened_the_settings()
    {
        Preferences.Delete("NewGame");
        Main.instance!.loadMenu("", GameState.MainMenu);
        host.Until(() => !Main.instance.menuIsLoading);
        host.Until(() => Manager.GetInstance<UiCanvas_Home>() != null);
        // The tap must come after Home is there but before the first mission starts by itself.
        host.Run(0.4f);
        host.Tap(Bar.SettingsButton.Node);
        // Long enough for the mission to have started if the open settings did not hold it back.
        // It starts once they are closed.
        host.Run(4);
        Assert.Equal((GameState.MainMenu, true), (Program.State, Manager.isPanelActive(PanelId.UiCanvas_Settings)));
        host.GoBack();
        host.ArriveInRun();
    }

    /// <summary>
    /// Three missions are done, so the fourth is next. Replaying the first and giving up must not
    /// leave the button on the replayed one.
    /// </summary>
    [Fact]
    public void After_an_old_mission_the_next_one_is_offered_again()
    {
        Player.userData.setInt(SaveItemId.MissionsCompletedCount, 3);
        Player.userData.setInt(SaveItemId.MissionsClaimedCount, 3);
        // The missions are read again after the counts were written, so that the journal opens
        // with the new progress.
        Player.loadMissions();
        host.Open<UiCanvas_MissionJournal>().MissionClicked("0");
        host.ArriveInRun();
        host.GoBack();
        host.Await<UiCanvas_PauseMenu>().GiveUp_Clicked();
        host.Await<UiCanvas_Home>();
        Assert.EndsWith("4", Home.MissionButtonText.Text, StringComparison.Ordinal);
    }

    [Fact]
    public void A_mission_costs_energy_only_when_it_begins()
    {
        int energy = Player.GetEnergyAmount();
        // Without an active player model the mission cannot begin, so the energy must stay and
        // Home must remain.
        LayerIds.PlayerTransform!.Active = false;
        host.TapOn(Home.MissionButton.Node);
        Assert.Equal((energy, true), (Player.GetEnergyAmount(), Manager.isPanelActive(PanelId.UiCanvas_Home)));

        LayerIds.PlayerTransform.Active = true;
        Player.userData.setInt(SaveItemId.Mission_Energy, 0);
        host.TapOn(Home.MissionButton.Node);
        // With no energy left a popup lies over Home, which stays active beneath it.
        Assert.True(Manager.isPanelActive(PanelId.UiCanvas_Home) && Manager.isPanelActive(PanelId.UiCanvas_Popup));
        host.GoBack();

        Player.userData.setInt(SaveItemId.Mission_Energy, energy);
        host.TapOn(Home.MissionButton.Node);
        Assert.Equal(energy - 1, Player.GetEnergyAmount());
        Assert.NotEqual(GameState.MainMenu, Program.State);
    }

    /// <summary>
    /// One completed mission is the border: before it Home offers the mission alone, after it also
    /// free run, journal and characters. The shop and the left offer stay hidden in both cases.
    /// </summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void The_first_mission_comes_before_all_else(int completed, bool showsAll)
    {
        Player.userData.setInt(SaveItemId.MissionsCompletedCount, completed);
        Reopen();
        Assert.Equal([true, showsAll, showsAll, showsAll, showsAll, false, false],
            new[] { Home.MissionButton, Home.FreeRunButton, Home.MissionJournalButton, Home.CharacterSelectButton, Home.CharacterButton,
                Home.ShopButton, Home.LeftOfferButton }.Select(static button => button.Node.ActiveInTree));
    }

    [Fact]
    public void A_tap_on_a_character_brings_him_forward_or_leads_to_his_screen()
    {
        host.Until(() => Characters.AllowInput);
        // Dobbo is unlocked first, because a locked character leads to another screen, as Yandle
        // does below.
        Player.userData.setFlag(ResLoad.instance!.characterInfoAsset.GetUnlockSaveValue(CharacterType.Dobbo), true);
        host.Tap(ButtonOf(CharacterType.Dobbo));
        Assert.Equal(CharacterType.Dobbo, Player.SelectedCharacter);
        // The buttons are hidden while the characters change places. When input is allowed again,
        // the first button belongs to the one in front.
        Assert.DoesNotContain(Home.characterButtons, static button => button.Node.Active);
        host.Until(() => Characters.AllowInput);
        Assert.Equal(Home.characterButtons[0].Node, ButtonOf(CharacterType.Dobbo));

        foreach ((CharacterType character, PanelId screen) in new[]
        {
            (CharacterType.Dobbo, PanelId.UiCanvas_CharacterUpgrade), (CharacterType.Yandle, PanelId.UiCanvas_SingleRunUnlock),
        })
        {
            Home.CharacterClicked(ByteOrderUtil.IntToText((int)character));
            Assert.Equal(screen, Manager.ongoingPanelLoad);
            // Cleared by hand so that the next click is judged by the panel it asks for itself.
            Manager.ongoingPanelLoad = PanelId.None;
        }
        // Characters are numbered 1 to 5: 0 and 6 lie just outside, the last text does not fit an
        // int, and the others are no numbers. None may ask for a panel.
        foreach (string wrong in (string[])["", "x", "0", "6", "99999999999"]) Home.CharacterClicked(wrong);
        Assert.Equal(PanelId.None, Manager.ongoingPanelLoad);
    }

    [Fact]
    public void Gifts_of_the_day_come_up_by_themselves_only_after_a_first_run()
    {
        Assert.True(UiCanvas_Home.LoginCalendarShowed);
        Assert.Equal(0, Manager.loadingPanelsCount);
        // The run is counted through the run statistics and then committed, which is what lets the
        // gifts come up.
        GameStateFlags.AddRunStatistic(StatId.CountRuns, 1);
        Main.instance!.RuntimeStatisticsValues.CommitRunStatistics(clear: true, subtract: false);
        Home.CheckStartUpRewards();
        Assert.Equal(PanelId.UiCanvas_LoginCalendar, Manager.ongoingPanelLoad);
        host.Run(1);

        Player.userData.setInt(SaveItemId.LoginCalendarClaimCount, 1);
        Home.ShowLoginCalendarAutomatically(force: true);
        Assert.Equal(0, Manager.loadingPanelsCount);
        TestHost.SkipDate(TimeSpan.FromDays(2));
        // Who has missed a day still gets one present a day.
        Player.userData.setFlag(SaveFlagId.LoginRewardCollected, true);
        // This call and the one below differ in the saved flag alone: a present already collected
        // keeps the calendar away, and clearing the flag brings it up.
        Home.ShowLoginCalendarAutomatically(force: false);
        Assert.Equal(0, Manager.loadingPanelsCount);
        Player.userData.setFlag(SaveFlagId.LoginRewardCollected, false);
        Home.ShowLoginCalendarAutomatically(force: false);
        Assert.Equal(1, Manager.loadingPanelsCount);
    }

    [Fact]
    public void News_put_badges_on_their_buttons()
    {
        // Characters have news of their tricks only.
        LaneObject.General.FirstStuntMission = 5;
        Player.userData.setInt(SaveItemId.MissionsCompletedCount, 9);
        Player.userData.setInt(SaveItemId.MissionsClaimedCount, 9);
        Player.userData.setInt(SaveItemId.Coins, 100000);
        // An empty energy store is what puts the badge on free runs; one unit of energy takes it
        // away again further down.
        Player.userData.setInt(SaveItemId.Mission_Energy, 0);
        Player.userData.setInt(SaveItemId.Shop_FreeItemTimer, 0);
        // The wheel has shown its hand often enough.
        Player.userData.setInt(SaveItemId.Hint_WoF_Seen_Count, 100);
        Reopen();
        Assert.Equal((true, true), (Home.FreeRunNotificationImage.Node.ActiveInTree, Home.CharacterNotificationImage.Node.ActiveInTree));
        // The free gift waits in the shop, whose button is not there: no hand points at nothing.
        Assert.Equal((true, 0), (Home.ShopNotificationIcon.Node.Active, Home.ShopHintPositioner.Node.ChildCount));
        // Once the button is there, the hand appears by itself within the next seconds, without
        // showing Home again.
        Home.ShopButton.Node.Active = true;
        host.Run(3);
        Assert.Equal(1, Home.ShopHintPositioner.Node.ChildCount);
        Player.userData.setInt(SaveItemId.Mission_Energy, 1);
        host.Run(2.5f);
        Assert.False(Home.FreeRunNotificationImage.Node.Active);
    }

    [Fact]
    public void A_hand_points_at_the_wheel_and_covers_nothing()
    {
        Player.userData.setInt(SaveItemId.MissionsCompletedCount, 9);
        Reopen();
        // The hand is the first child of its positioner. It may lie over the wheel's own button,
        // but over no other control of Home.
        Assert.Empty(CoveredBy(Home.WoF_Hint_Positioner.Node.Child(0), Home, Home.WheelOfFortuneButton.Node));
    }

    /// <summary>
    /// Shows Home again so that it reads the changed save data, and gives it a second to settle.
    /// </summary>
    private void Reopen()
    {
        Manager.ShowGUIPanel(PanelId.UiCanvas_Home, null);
        host.Run(1);
    }

    /// <summary>
    /// Buttons are told apart by the character number in their argument, not by position, since the
    /// characters change places. Single throws unless exactly one matches.
    /// </summary>
    private static Node ButtonOf(CharacterType character) =>
        Home.characterButtons.Single(button => button.arg1 == ByteOrderUtil.IntToText((int)character)).Node;
}
