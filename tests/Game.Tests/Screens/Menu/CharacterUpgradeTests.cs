/*
 * Drives the character screen and the screen of a stunt by taps on a running game, then checks
 * panels, save data and the shown model against one another. The constructor brings the game to
 * Home with 10000 coins, and tests overwrite saved values where they need others. Open leads from
 * Home to a character, Tap presses a button there by its name, and Close goes back to Home, so
 * that Open can follow again. The static properties look up the panel and the model at the moment
 * of use, because both change while a test runs.
 */
using static Game.CharacterType;
using static Game.Tests.MenuScreens;

namespace Game.Tests;

/// <summary>A character's screen and that of one stunt, by what a player touches.</summary>
public sealed class CharacterUpgradeTests : IDisposable
{
    /// <summary>
    /// xUnit creates the class anew for each test, so no test shares a running game with another,
    /// and Dispose ends it.
    /// </summary>
    private readonly TestHost host = Program.StartInMenu();

    /// <summary>
    /// Input has to be allowed before a test taps anything, hence the wait. The coins are enough
    /// for Yandle at 8000, but the 2000 left do not buy Glimber.
    /// </summary>
    public CharacterUpgradeTests()
    {
        host.Until(() => Manager.isPanelActive(PanelId.UiCanvas_Home) && Menu.AllowInput, 20);
        Saved.setInt(SaveItemId.Coins, 10000);
    }

    private static MenuCharController Menu => MainMenuCamera.instance!.MenuCharacterController;
    private static UserData Saved => Player.userData;
    /// <summary>
    /// Indexed by character number less one: Yandle is 2 and stands at index 1. Tests write into
    /// the elements to change how somebody is unlocked, even while the screen is open.
    /// </summary>
    private static CharacterUnlockValues[] Unlocks => ResLoad.instance!.generalConfigsAsset.characterUnlocks.unlockValues;
    private static UiCanvas_CharacterUpgrade Screen => Manager.GetInstance<UiCanvas_CharacterUpgrade>()!;
    /// <summary>
    /// Whom the player's model shows now. Paging changes this and leaves Player.SelectedCharacter
    /// alone, so the two are checked separately.
    /// </summary>
    private static CharacterType Model => LayerIds.PlayerTransform!.Get<MainCharacterController>()!.currentCharacter;

    public void Dispose() => host.Dispose();

    /// <summary>
    /// The order is Korvel, Yandle, Glimber, Ruckett, Dobbo, and then round again. With Yandle
    /// barred, four steps on from Korvel end at Korvel, and two steps back reach Ruckett.
    /// </summary>
    [Fact]
    public void Paging_passes_those_who_come_for_single_runs_only_and_ends()
    {
        Open(Korvel);
        Unlocks[(int)Yandle - 1].UnlockType = UnlockType.OnlySingleRun;
        List<CharacterType> seen = [];
        foreach (string way in (string[])["Next", "Next", "Next", "Next", "Previous", "Previous"])
        {
            Tap(way);
            seen.Add(Model);
            // Name sprites follow one another from Korvel's, whose number is 1, so the offset is
            // the number less one.
            Assert.Equal(ResLoad.GetImage(SpriteId.Character_Korvel_Name + (int)Model - 1), Screen.CharacterNameImg.Sprite);
            Assert.Equal(ResLoad.instance!.characterInfoAsset.GetCharacterNameText(Model), Screen.CharacterNameText.Text);
        }
        Assert.Equal([Glimber, Ruckett, Dobbo, Korvel, Dobbo, Ruckett], seen);
        Assert.Equal(Korvel, Player.SelectedCharacter);

        // With everybody barred the search for a neighbour must still end, and neither a direct
        // request for 2 nor a null may move the model from Ruckett.
        for (int i = 0; i < Unlocks.Length; i++) Unlocks[i].UnlockType = UnlockType.OnlySingleRun;
        Tap("Next");
        Screen.ChangeCharacterClicked("2");
        Screen.ChangeCharacterClicked(null);
        Assert.Equal(Ruckett, Model);
    }

    /// <summary>
    /// Buying Yandle takes 8000 of 10000 coins and selects him at once. The second half previews
    /// Glimber, fails to buy him, and expects the earlier choice back.
    /// </summary>
    [Fact]
    public void Who_is_unlocked_can_be_chosen_and_stays_when_the_screen_closes()
    {
        Open(Korvel);
        Tap("Next");
        Tap("Buy");
        Assert.Equal((2000, true, Yandle), (Player.CurrentCoinAmount, Player.IsCharacterUnlocked(Yandle), Player.SelectedCharacter));
        Assert.Equal((true, false), (Screen.ChooseCharacter.Node.Active, Screen.CharacterBuyButton.Node.Active));
        // A visit to a stunt between buying and closing must not lose the choice.
        host.TapOn(Stunt(0).UpgradeStuntButton.Node);
        host.GoBack();
        Close();
        Assert.Equal((Yandle, Yandle), (Player.SelectedCharacter, Menu.charModels![0].currentCharacter));
        // The menu must still hold five different characters: putting Yandle in front may neither
        // double him nor drop Korvel.
        Assert.Equal([1, 2, 3, 4, 5], Menu.charModels.Select(static model => (int)model.currentCharacter).Order());

        Open(Yandle);
        Tap("Next");
        Tap("Buy");
        Assert.False(Player.IsCharacterUnlocked(Glimber));
        host.GoBack();
        Close();
        Assert.Equal((Yandle, Yandle), (Player.SelectedCharacter, Model));
        // The previewed model has to return to the front slot at its normal size, not stay where
        // the character screen had put it.
        Assert.Same(Menu.characterTeleportSlots[0].Node, LayerIds.PlayerTransform!.Parent);
        Assert.Equal(Vector3.One, LayerIds.PlayerTransform.WorldScale);
    }

    /// <summary>
    /// The channel keeps the callback of the video, so the test decides when it ends and whether it
    /// counts.
    /// </summary>
    [Fact]
    public void Videos_bring_the_character_they_were_watched_for()
    {
        Channel channel = new([]);
        KeldaSdk.Instance.Connect(channel, channel);
        Open(Korvel);
        Tap("Previous");
        Tap("Video");
        // A video that was broken off counts for nothing: the first round of the loop still reads
        // 0/5.
        channel.Video!(false);
        for (int watched = 0; watched < 5; watched++)
        {
            Assert.Equal(watched + "/5", Screen.VideoCharacterUnlockButtonText.Text);
            Assert.False(Player.IsCharacterUnlocked(Dobbo));
            Tap("Video");
            channel.Video(true);
        }
        Assert.Equal((true, Dobbo), (Player.IsCharacterUnlocked(Dobbo), Player.SelectedCharacter));

        // The player has gone on before the video ends.
        Tap("Next");
        Tap("Next");
        // Two steps on from Dobbo stands Yandle. The reward must remember him from the moment of
        // the tap, and since the screen is closed when the video ends, he is unlocked without
        // being selected.
        Tap("Video");
        Close();
        channel.Video(true);
        Assert.Equal((true, Dobbo), (Player.IsCharacterUnlocked(Yandle), Player.SelectedCharacter));
    }

    /// <summary>
    /// The next level costs 1500 at levels 0 and 2. One coin short, the video sign replaces the
    /// coin sign; the button is then grey without a badge on Oppo, but yellow with one on Vivo. At
    /// level 5 coins no longer matter.
    /// </summary>
    [Theory]
    [InlineData(0, 1500, ChannelName.Oppo, "Yellow", "Unlock", false, false)]
    [InlineData(0, 1499, ChannelName.Oppo, "Grey", "Unlock", true, false)]
    [InlineData(2, 1500, ChannelName.Oppo, "Yellow", "Upgrade", false, true)]
    [InlineData(2, 1499, ChannelName.Oppo, "Grey", "Upgrade", true, false)]
    [InlineData(2, 1499, ChannelName.Vivo, "Yellow", "Upgrade", true, true)]
    [InlineData(5, 9999, ChannelName.Vivo, "Grey", "Maxed", false, false)]
    public void A_stunt_shows_what_its_next_level_needs(int level, int coins, ChannelName name, string button, string text, bool video,
        bool badge)
    {
        Channel channel = new([]) { Name = name };
        KeldaSdk.Instance.Connect(channel, channel);
        Saved.setInt(SaveItemId.Stunt_2_Level, level);
        Saved.setInt(SaveItemId.Coins, coins);
        Open(Korvel);
        Check();
        // The same after any purchase.
        Screen.AdWatched();
        Check();

        void Check()
        {
            StuntTemplate stunt = Stunt(1);
            Assert.Equal("Button_" + button, stunt.StuntBuyButton.Node.Get<Image>()!.Sprite!.Name);
            Assert.Equal((text, !video, video, badge), (stunt.StuntBuyButtonText.Text, stunt.StuntBuyButtonImg.Node.Active,
                stunt.StuntNoEnoughBuyButtonImg.Node.Active, stunt.NotificationIcon.Active));
            Assert.Equal((level == 0, level < 5), (stunt.LockedIcon.Active, stunt.StuntPriceLayout.Active));
            Assert.Equal(level, stunt.StuntLevelIndicators.Count(static sign => sign.Sprite!.Name == "Stunt_Level_On"));
        }
    }

    /// <summary>
    /// The first tap spends all 1500 coins for level 1. The second finds none and still reaches
    /// level 2, which leaves the balance at 0.
    /// </summary>
    [Fact]
    public void Stunts_rise_by_coins_or_else_by_a_video()
    {
        Saved.setInt(SaveItemId.Coins, 1500);
        Open(Korvel);
        host.TapOn(Stunt(1).StuntBuyButton.Node);
        Assert.Equal((0, 1), (Player.CurrentCoinAmount, Saved.getInt(SaveItemId.Stunt_2_Level)));
        host.TapOn(Stunt(1).StuntBuyButton.Node);
        Assert.Equal((0, "2"), (Player.CurrentCoinAmount, Stunt(1).StuntLevelText.Text));

        // The same on the stunt's own screen, until there is nothing left to buy.
        host.TapOn(Stunt(1).UpgradeStuntButton.Node);
        UiCanvas_StuntUpgrade stunt = Manager.GetInstance<UiCanvas_StuntUpgrade>()!;
        Assert.Equal(("Level 2/5", "Max Points 180/400", "Upgrade 1500"),
            (stunt.StuntLevelText.Text, stunt.StuntMaxPointText.Text, stunt.StuntPriceText.Text));
        // Exactly the price of levels 3 to 5: 1500 for the first and 6500 for the other two
        // together.
        Saved.setInt(SaveItemId.Coins, 8000);
        for (int i = 0; i < 3; i++) host.TapOn(stunt.UpgradeStuntButton.Node);
        Assert.Equal((0, "Level 5/5", false), (Player.CurrentCoinAmount, stunt.StuntLevelText.Text, stunt.UpgradeStuntButton.Node.Active));
    }

    [Fact]
    public void Coins_for_a_video_are_seen_on_the_screen_of_a_stunt()
    {
        Saved.setInt(SaveItemId.Coins, 10);
        UiCanvas_StuntUpgrade stunt = host.Open<UiCanvas_StuntUpgrade>(
            UiCanvas_StuntUpgrade.GetArgs((int)Korvel, (int)StuntType.Korvel_Stunt_1, 0));
        // Ten coins do not pay for the level, so the tap brings a popup. Its video must raise both
        // the saved sum and the number in the bar while the stunt's screen stays open.
        host.TapOn(stunt.UpgradeStuntButton.Node);
        host.Await<UiCanvas_Popup>().WatchAdClicked();
        host.Run(1);
        Assert.Equal((true, ByteOrderUtil.IntToText(Player.CurrentCoinAmount)), (Player.CurrentCoinAmount > 10, Bar.CoinCountText.Text));
    }

    [Fact]
    public void The_way_back_leads_past_the_stunt_to_where_the_player_came_from()
    {
        host.Open<UiCanvas_CharacterSelect>(UiCanvas_CharacterSelect.GetArgs(1, (int)MissionType.Run, false)).CharacterClicked("2");
        host.Await<UiCanvas_CharacterUpgrade>();
        host.TapOn(Stunt(2).UpgradeStuntButton.Node);
        // Yandle has not been unlocked in this test, and the upgrade button of his stunt takes no
        // input.
        Assert.False(Manager.GetInstance<UiCanvas_StuntUpgrade>()!.UpgradeStuntButton.Node.Get<InputListener>()!.IsRunning);
        host.GoBack();
        Assert.Equal(Yandle, Model);
        Tap("Close");
        Assert.Equal([PanelId.UiCanvas_CharacterSelect], Manager.activePanels.Select(static panel => panel.panelType));
    }

    [Fact]
    public void A_run_takes_energy_and_the_shown_character()
    {
        Saved.setFlag(SaveFlagId.Character_YandleUnlocked, true);
        Saved.setInt(SaveItemId.Mission_Energy, 0);
        Open(Korvel);
        Tap("Next");
        Tap("Run");
        Assert.Equal(PopupType.OutOfEnergy, Manager.GetInstance<UiCanvas_Popup>()!.PopupTypeSet);
        host.GoBack();

        Saved.setInt(SaveItemId.Mission_Energy, 2);
        // Without an active player model the run cannot begin. The tap must then cost no energy
        // and leave the screen open; the same tap succeeds once the model is back.
        LayerIds.PlayerTransform!.Active = false;
        Tap("Run");
        Assert.Equal((2, true), (Player.GetEnergyAmount(), Manager.isPanelActive(PanelId.UiCanvas_CharacterUpgrade)));
        LayerIds.PlayerTransform.Active = true;
        Tap("Run");
        host.ArriveInRun();
        Assert.Equal((1, Yandle, PlayMode.mission), (Player.GetEnergyAmount(),
            LevelController.instance!.MainCharacterController.currentCharacter, Main.instance!.RuntimeStatisticsValues.PlayMode));
    }

    /// <summary>
    /// Counts from 0, while the save items count from 1: Stunt(1) belongs to Stunt_2_Level.
    /// </summary>
    private static StuntTemplate Stunt(int index) => Screen.StuntLayout.Node.Child(index).Get<StuntTemplate>()!;

    /// <summary>
    /// Needs Home to be present, as the click goes through it with the character's number as text.
    /// </summary>
    private void Open(CharacterType character)
    {
        Manager.GetInstance<UiCanvas_Home>()!.CharacterClicked(ByteOrderUtil.IntToText((int)character));
        host.Await<UiCanvas_CharacterUpgrade>();
    }

    private void Tap(string button) => host.TapOn(Screen.Node.Child("Content")!.Child(button)!);

    /// <summary>
    /// Waiting for Home alone is not enough: the menu must also allow input again before the next
    /// tap.
    /// </summary>
    private void Close()
    {
        Tap("Close");
        host.Until(() => Manager.isPanelActive(PanelId.UiCanvas_Home) && Menu.AllowInput, 20);
    }
}
