/*
 * Leads from the choice of a character to the run: envelopes are opened, an owned character is
 * chosen, a locked one is borrowed or bought, and the run starts or is refused. The constructor
 * gives each test the same beginning, with the home screen open, 10,000 coins and three drawn
 * characters. The helpers find these by position: 0 is Dobbo, who is locked, 1 is Korvel, whom the
 * player has and has selected, and 2 is Yandle. Tests of a loan or a purchase go through
 * OpenOffer, which taps Dobbo and waits for UiCanvas_SingleRunUnlock. Results are read from
 * Player, Main.instance and the models in the scene.
 */
using static Game.Tests.MenuScreens;

namespace Game.Tests;

/// <summary>From the choice of a character to a run with him, by what a player touches.</summary>
public sealed class CharacterSelectTests : IDisposable
{
    private readonly TestHost host = Program.StartInMenu();

    private static UserData Saved => MainBase.UserDataInstance;
    /// <summary>
    /// The set for free runs. The constructor puts the same object in the place for missions too,
    /// so an envelope opened or a character lent shows in both.
    /// </summary>
    private static BonusCharacterEntry[] Drawn => Main.instance!.CurrentFreeRunBonusCharacters!.BonusCharacters;

    public CharacterSelectTests()
    {
        // The home screen has to be there before the coins and the bonuses are put in place, so
        // that the start of the menu lies behind the test.
        host.Until(() => Manager.isPanelActive(PanelId.UiCanvas_Home));
        Saved.setFlag(SaveFlagId.FirstCollisionDone, true);
        Saved.setInt(SaveItemId.Coins, 10_000);
        // The order of the three matters, since Entry and Drawn reach them by index. The run count
        // is the saved one, so the set belongs to the present number of runs.
        BonusCharacterSet set = new()
        {
            BonusesRunCount = (int)Saved.getStat(StatId.CountRuns),
            BonusCharacters =
            [
                new() { BonusCharacter = CharacterType.Dobbo }, new() { BonusCharacter = CharacterType.Korvel, RunBonusIndex = 1 },
                new() { BonusCharacter = CharacterType.Yandle, RunBonusIndex = 2 },
            ],
        };
        (Main.instance!.CurrentFreeRunBonusCharacters, Main.instance.CurrentMissionBonusCharacters) = (set, set);
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void Envelopes_open_one_by_one_and_all_when_somebody_is_chosen()
    {
        UiCanvas_CharacterSelect screen = host.Open<UiCanvas_CharacterSelect>();
        Assert.True(Saved.getFlag(SaveFlagId.CharacterSelectionHintShowed));
        // The picture on the button while nobody is chosen. It is compared again after the choice,
        // when it must have changed.
        Sprite? waiting = screen.RunButton.Node.Get<Image>()!.Sprite;
        Assert.Equal([false, false, false], Notes(screen));
        // The places go from 0 to 2. One beyond each end, a text that is no number and null must
        // all open nothing.
        foreach (string? wrong in (string?[])["3", "-1", "x", null]) screen.OpenRuntimeBonus(wrong, all: false);
        // The second one goes on opening when the first one has.
        host.Tap(Entry(screen, 2).HiddenBonusObject!.Node);
        host.Run(0.5f);
        host.Tap(Entry(screen, 0).HiddenBonusObject!.Node);
        host.Run(0.7f);
        // By now 1.2 seconds have passed for the third envelope but only 0.7 for the first, so
        // only the third shows its note. Half a second later the first has had its 1.2 seconds
        // too.
        Assert.Equal([false, false, true], Notes(screen));
        // An entry is marked as open at the tap, ahead of its note: the first one is already open
        // here although its note is still hidden.
        Assert.Equal([true, false, true], Drawn.Select(entry => entry.Open));
        host.Run(0.5f);
        Assert.Equal([true, false, true], Notes(screen));

        // None of these may count as a choice, neither the two numbers nor the text, nor null.
        foreach (string? wrong in (string?[])["0", "6", "x", null]) screen.SelectCharacterClicked(wrong);
        Assert.False(UiCanvas_CharacterSelect.characterSelected);
        // The second envelope is still closed. Choosing its character has to open it without a tap
        // of its own.
        host.Tap(Entry(screen, 1).CharacterSelectButton.Node);
        host.Run(1.2f);
        Assert.Equal([true, true, true], Notes(screen));
        Assert.Equal((true, true, false), (UiCanvas_CharacterSelect.characterSelected, Entry(screen, 1).SelectedImage.Node.Active,
            Entry(screen, 0).SelectedImage.Node.Active));
        Assert.NotSame(waiting, screen.RunButton.Node.Get<Image>()!.Sprite);

        // Opened letters stay open.
        screen.CloseButtonClicked();
        host.Until(() => Manager.isPanelActive(PanelId.UiCanvas_Home));
        // The notes are expected right after the screen has opened, so opened envelopes must not
        // go through their opening again.
        Assert.Equal([true, true, true], Notes(host.Open<UiCanvas_CharacterSelect>()));
    }

    /// <summary>
    /// With 10,000 coins a price of 9,000 can be paid and brings the unlock button, while 11,000 is
    /// only shown. Missions count from 0, so 7 is told as Mission 8. 7,260 seconds are 2 hours and
    /// 1 minute, where the spare minute keeps the text at 2h while the test runs. MysteryUnlock
    /// tells nothing.
    /// </summary>
    [Theory]
    [InlineData(UnlockType.Coins, 9_000, "", "Unlock")]
    [InlineData(UnlockType.Coins, 11_000, "11000", "")]
    [InlineData(UnlockType.CompleteMissions, 7, "Mission 8", "")]
    [InlineData(UnlockType.TimeInSeconds, 7_260, "2h ", "")]
    [InlineData(UnlockType.MysteryUnlock, 1, "", "")]
    public void A_locked_character_says_what_he_asks_for(UnlockType type, int value, string condition, string unlock)
    {
        // The reference changes the entry in the configuration itself and not a copy, and it has
        // to be done before the screen is opened. The table begins with character 1, hence the -
        // 1.
        ref CharacterUnlockValues values = ref ResLoad.instance!.generalConfigsAsset.characterUnlocks.unlockValues[(int)CharacterType.Glimber - 1];
        (values.UnlockType, values.UnlockPrice, values.UnlockPriceRuntime) = (type, value, value);
        // The waiting time counts from the install date, so setting that to now leaves the full
        // 7,260 seconds.
        Saved.setInt(SaveItemId.InstallDate, MainBase.SecondsSinceEpoch);
        CharacterTemplate entry = Others(host.Open<UiCanvas_CharacterSelect>())
            .Single(other => other.character == CharacterType.Glimber);
        Assert.False(entry.CharacterSelectButton.Node.Active);
        Assert.Equal(condition.Length > 0, entry.NotEnoughCoinsButton.Node.Active);
        Assert.StartsWith(condition, entry.NotEnoughCoinsText.Text);
        // The picture of the currency belongs to a price in coins; a mission or a time is shown
        // without it.
        Assert.Equal(condition.Length > 0 && type == UnlockType.Coins, entry.NotEnoughCoinsButton.Node.Active && entry.NotEnoughCurrencyImage.Node.Active);
        Assert.Equal(unlock.Length > 0, entry.UnlockButton.Node.Active);
    }

    /// <summary>
    /// A free run starts with no energy at all. A mission with none is refused with a popup, and
    /// with 3 it starts and leaves 2.
    /// </summary>
    [Theory]
    [InlineData(MissionType.None, 0, true)]
    [InlineData(MissionType.Run, 0, false)]
    [InlineData(MissionType.Run, 3, true)]
    public void A_mission_costs_energy_and_a_free_run_does_not(MissionType mission, int energy, bool starts)
    {
        Saved.setInt(SaveItemId.Mission_Energy, energy);
        UiCanvas_CharacterSelect screen = host.Open<UiCanvas_CharacterSelect>(
            UiCanvas_CharacterSelect.GetArgs((int)PanelId.UiCanvas_Home, (int)mission, false));
        // The first tap comes too early on purpose: without a chosen character it may neither
        // start the run nor take energy.
        host.Tap(screen.RunButton.Node);
        host.Run(0.5f);
        // Nobody has been chosen: a hand shows how.
        Assert.Equal((GameState.MainMenu, true), (Program.State, Entry(screen, 1).ClickNotificationActiveOrLoading));
        host.Tap(Entry(screen, 1).CharacterSelectButton.Node);
        // The choice sends the hand away at once, before any time has passed.
        Assert.False(Entry(screen, 1).ClickNotificationActiveOrLoading);
        host.Run(0.5f);
        host.Tap(screen.RunButton.Node);
        host.Run(0.5f);
        Assert.Equal(starts, Program.State != GameState.MainMenu);
        // One formula serves all three rows: 3 becomes 2, and 0 stays 0 both for the free run and
        // for the refused mission.
        Assert.Equal(Math.Max(0, energy - 1), Player.GetEnergyAmount());
        Assert.Equal(!starts, Manager.isPanelActive(PanelId.UiCanvas_Popup));
        // A refused start must leave the mode at None, so the run is not half prepared.
        Assert.Equal(starts ? (mission == MissionType.None ? PlayMode.free_run : PlayMode.mission) : PlayMode.None,
            Main.instance!.RuntimeStatisticsValues.PlayMode);
    }

    [Fact]
    public void A_second_tap_on_the_run_button_costs_no_second_energy()
    {
        Saved.setInt(SaveItemId.Mission_Energy, 4);
        UiCanvas_CharacterSelect screen = host.Open<UiCanvas_CharacterSelect>(
            UiCanvas_CharacterSelect.GetArgs((int)PanelId.UiCanvas_Home, (int)MissionType.Run, true));
        // Both calls come without a frame between them, so the screen has no time to close or to
        // lock its button. 4 - 1 = 3 shows that only the first one paid.
        for (int i = 0; i < 2; i++) screen.RunButton_Clicked();
        Assert.Equal(3, Player.GetEnergyAmount());
    }

    [Fact]
    public void A_lent_character_leaves_the_player_who_does_not_run()
    {
        UiCanvas_CharacterSelect screen = host.Open<UiCanvas_CharacterSelect>(
            UiCanvas_CharacterSelect.GetArgs((int)PanelId.UiCanvas_Home, (int)MissionType.None, false));
        // Selects Dobbo directly although he is not unlocked, which is the state that a loan
        // leaves behind. Closing the screen has to bring back Korvel.
        Player.SelectedCharacter = CharacterType.Dobbo;
        screen.CloseButtonClicked();
        Assert.Equal(CharacterType.Korvel, Player.SelectedCharacter);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_locked_character_is_lent_for_one_run_with_the_better_bonus(bool standsInMenu)
    {
        // Without his model in the menu the offer has to get one from elsewhere, and the rest of
        // the test must go the same way.
        if (!standsInMenu) RemoveFromMenu();
        UiCanvas_SingleRunUnlock offer = OpenOffer();
        // Before he has been lent the start button must do nothing: the menu stays and Korvel
        // remains selected.
        host.Tap(offer.StartRunButton.Node);
        host.Run(0.3f);
        Assert.Equal((GameState.MainMenu, CharacterType.Korvel), (Program.State, Player.SelectedCharacter));
        host.Tap(offer.GetForNextRunButton.Node);
        host.Run(0.3f);
        // The loan leaves a mark on the drawn entry and selects him, but it does not unlock him,
        // as the last check shows.
        Assert.Equal((true, CharacterType.Dobbo), (Drawn[0].CharacterUnlockedForRun, Player.SelectedCharacter));
        // Once he has been lent, the back key must not close the offer.
        host.Press(Key.Escape);
        host.Run(0.5f);
        Assert.True(Manager.isPanelActive(PanelId.UiCanvas_SingleRunUnlock));

        host.Tap(offer.StartRunButton.Node);
        host.ArriveInRun();
        MainCharacterController runner = LevelController.instance!.MainCharacterController;
        Assert.Equal((CharacterType.Dobbo, true, 1f), (runner.currentCharacter, runner.Node.ActiveInTree, runner.Node.WorldScale.X));
        // All scenes are searched, so a model left over from the menu or from the offer would turn
        // up as a second active character.
        List<MainCharacterController> characters = [];
        Scenes.All(characters);
        Assert.Equal([runner], characters.Where(character => character.Node.ActiveInTree));
        // The bonus has to travel with him from the drawn entry into the statistics of the run.
        Assert.Equal(new ActiveRunBonus(RunBonusType.Coins, 3), Main.instance!.RuntimeStatisticsValues.CurrentRunBonus);

        Main.instance.loadMenu("", GameState.MainMenu);
        host.Arrive();
        // The loan ends with the return to the menu: Korvel is selected again and Dobbo is still
        // locked.
        Assert.Equal((CharacterType.Korvel, false), (Player.SelectedCharacter, Player.IsCharacterUnlocked(CharacterType.Dobbo)));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_offer_gives_the_model_back_and_leads_to_the_choice(bool standsInMenu)
    {
        if (!standsInMenu) RemoveFromMenu();
        // The model and its parent are noted before the offer opens, because the offer puts
        // another character on its stage and has to restore exactly these.
        Node before = LayerIds.PlayerTransform!;
        Node? place = before.Parent;
        UiCanvas_SingleRunUnlock offer = OpenOffer();
        // The cameras are kept in variables here, since they are looked at once more after the
        // offer has closed.
        ModelStage stage = offer.Stage;
        (Node panelCamera, Node modelCamera) = (stage.PanelCamera, stage.ModelCamera);
        // While the offer is open, LayerIds.PlayerTransform means the model on its stage and not
        // the one in the menu.
        Assert.Same(stage.ModelHolder, LayerIds.PlayerTransform!.Parent);
        Assert.Equal((CharacterType.Dobbo, "40000"),
            (LayerIds.PlayerTransform.Get<MainCharacterController>()!.currentCharacter, offer.BuyButtonPriceText.Text));
        host.Tap(offer.closeButton!.Node);
        // The menu has him back, and the screen keeps his picture until it has gone.
        Assert.NotNull(stage.Node.GetBelow<RawImage>());
        host.Until(() => Manager.isPanelActive(PanelId.UiCanvas_CharacterSelect));
        host.Run(0.5f);
        Assert.Equal((before, place, CharacterType.Korvel), (LayerIds.PlayerTransform, before.Parent,
            before.Get<MainCharacterController>()!.currentCharacter));
        // A local variable does not become null by itself. The check relies on the == of Node,
        // which finds a removed node equal to null, so a test of the bare reference would not do.
        Assert.True(panelCamera == null && modelCamera == null);
    }

    /// <summary>
    /// He costs 40,000. Exactly that buys him and leaves 0, while one coin less changes neither the
    /// balance nor the selection. The waits of 0 and 3 seconds let the purchase happen before and
    /// after the characters have arrived in the menu.
    /// </summary>
    [Theory]
    [InlineData(40_000, true, 0)]
    [InlineData(40_000, true, 3)]
    [InlineData(39_999, false, 3)]
    public void A_bought_character_is_chosen_and_stands_in_front(int coins, bool enough, float secondsInMenu)
    {
        host.Run(secondsInMenu);
        Saved.setInt(SaveItemId.Coins, coins);
        UiCanvas_SingleRunUnlock offer = OpenOffer();
        host.Tap(offer.BuyButton.Node);
        host.Run(1.5f);
        Assert.Equal((enough, enough ? 0 : coins), (Player.IsCharacterUnlocked(CharacterType.Dobbo), Player.CurrentCoinAmount));
        Assert.Equal(enough ? CharacterType.Dobbo : CharacterType.Korvel, Player.SelectedCharacter);
        Assert.Equal(enough, Manager.isPanelActive(PanelId.UiCanvas_CharacterSelect));
        Assert.Equal(enough, UiCanvas_CharacterSelect.characterSelected);
        // This holds in both cases: after the purchase he stands in front in the menu, and without
        // it the offer is still open and shows him.
        Assert.Equal(CharacterType.Dobbo, LayerIds.PlayerTransform!.Get<MainCharacterController>()!.currentCharacter);
        // Slot 0 is the place in front, and his model must really hang there, not just be the
        // selected one.
        if (enough) Assert.Same(LayerIds.PlayerTransform, MainMenuCamera.instance!.MenuCharacterController.characterTeleportSlots[0].Node.Child(0));
    }

    [Fact]
    public void Who_was_lent_for_the_bonus_of_a_free_run_runs_freely_with_it()
    {
        // With no set for missions, only the one for free runs contains him, so the loan must lead
        // to a free run.
        Main.instance!.CurrentMissionBonusCharacters = null;
        UiCanvas_SingleRunUnlock offer = OpenOffer();
        host.TapOn(offer.GetForNextRunButton.Node);
        // Noted after the loan and before the start, so the comparison shows that the start itself
        // takes no energy.
        int energy = Player.GetEnergyAmount();
        host.TapOn(offer.StartRunButton.Node);
        host.ArriveInRun();
        RunStatistics run = Main.instance.RuntimeStatisticsValues;
        Assert.Equal((PlayMode.free_run, energy), (run.PlayMode, Player.GetEnergyAmount()));
        Assert.NotEqual(RunBonusType.None, run.CurrentRunBonus.RunBounusType);
    }

    [Fact]
    public void Who_was_lent_and_then_bought_stands_in_front()
    {
        host.Run(3);
        // Exactly his price: had the loan taken a single coin, the purchase after it would fail.
        Saved.setInt(SaveItemId.Coins, 40_000);
        UiCanvas_SingleRunUnlock offer = OpenOffer();
        host.TapOn(offer.GetForNextRunButton.Node);
        host.TapOn(offer.BuyButton.Node);
        // Leaves time for him to walk to the front after the purchase, before the first model is
        // looked at.
        host.Run(4);
        Assert.Equal((CharacterType.Dobbo, CharacterType.Dobbo),
            (Player.SelectedCharacter, MainMenuCamera.instance!.MenuCharacterController.charModels![0].currentCharacter));
    }

    /// <summary>From the home screen, without any bonuses.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_character_lent_on_the_home_screen_runs_at_once(bool standsInMenu)
    {
        // Everybody has arrived.
        host.Run(3);
        if (!standsInMenu) RemoveFromMenu();
        // With no set there is no drawn entry to borrow from. The offer learns from its last
        // argument whom it is about.
        Main.instance!.CurrentFreeRunBonusCharacters = null;
        UiCanvas_SingleRunUnlock offer = host.Open<UiCanvas_SingleRunUnlock>(
            UiCanvas_SingleRunUnlock.GetArgs((int)PanelId.UiCanvas_Home, 0, (int)CharacterType.Dobbo));
        host.Tap(offer.GetForNextRunButton.Node);
        host.Run(0.3f);
        Assert.Equal(standsInMenu, !offer.Node.ActiveInTree);
        // Who does not stand in the menu cannot walk to the front: the run button waits.
        if (!standsInMenu) host.Tap(offer.StartRunButton.Node);
        host.ArriveInRun();
        Assert.Equal(CharacterType.Dobbo, LevelController.instance!.MainCharacterController.currentCharacter);
    }

    /// <summary>
    /// Korvel gets the sign only with enough coins and at least one stunt performed; each of the
    /// other two rows lacks one of these. Dobbo, who is locked, stays without it in all three.
    /// </summary>
    [Theory]
    [InlineData(10_000, 1, true)]
    [InlineData(0, 1, false)]
    [InlineData(10_000, 0, false)]
    public void A_stunt_that_can_be_paid_for_is_announced(int coins, int stuntsPerformed, bool announced)
    {
        Saved.setInt(SaveItemId.Coins, coins);
        Saved.setStat(StatId.StuntsPerformed, stuntsPerformed);
        UiCanvas_CharacterSelect screen = host.Open<UiCanvas_CharacterSelect>();
        Assert.Equal((announced, false),
            (Entry(screen, 1).CharacterNotificationIcon.Node.Active, Entry(screen, 0).CharacterNotificationIcon.Node.Active));
    }

    [Fact]
    public void The_hand_leaves_after_its_time()
    {
        UiCanvas_CharacterSelect screen = host.Open<UiCanvas_CharacterSelect>();
        CharacterTemplate entry = Entry(screen, 1);
        // The hand is loaded after the screen has opened, so the test waits for it and then gives
        // it a frame to be put in its place.
        host.Until(() => entry.ClickNotification != null);
        host.Frame();
        Assert.Equal(entry.SelectButtonClickNotificationHolder!.Node.Position, entry.ClickNotification!.Position);
        Assert.Empty(CoveredBy(entry.ClickNotification, screen, entry.Node));
        // Stops 1.5 seconds before the end of its time, when it must still be there. The 2 seconds
        // after that go past the end by half a second.
        host.Run(entry.ClickNotificationVisibleTime - 1.5f);
        Assert.True(entry.ClickNotificationActiveOrLoading);
        host.Run(2);
        Assert.True(entry.ClickNotification == null && !entry.ClickNotificationActiveOrLoading);
    }

    [Fact]
    public void A_speech_bubble_holds_pictures_with_their_texts()
    {
        SpeechBubble bubble = ResLoadBase.LoadBundleAsset<Node>("Prefabs/Menu/Templates/SpeechBubble", ".prefab", 0)!.Copy().Get<SpeechBubble>()!;
        // One picture but no text: the two lists do not match, so the bubble must stay empty,
        // without even the face of the caller.
        bubble.SetupBubble(SpriteId.Mini_Korvel, [SpriteId.Emoji_Happy], []);
        Assert.Equal((null, 0), (bubble.CallerImage.Sprite, bubble.EmojiHolder.ChildCount));
        bubble.SetupBubble(SpriteId.Mini_Korvel, [SpriteId.Emoji_Happy, SpriteId.None], ["", "Hm"]);
        Assert.NotNull(bubble.CallerImage.Sprite);
        // Pictures and texts belong together by position. The first pair has an empty text and
        // shows only its picture, the second has no picture and shows only "Hm".
        Assert.Equal([(true, false), (false, true)], Enumerable.Range(0, 2).Select(i => bubble.EmojiHolder.Child(i).Get<Emoji>()!)
            .Select(emoji => (emoji.EmojiImage.IsRunning, emoji.EmojiText.Node.Active)));
    }

    /// <summary>
    /// Has to be called before the offer opens, since it takes the model from the menu that the
    /// offer would otherwise find. RemoveNow leaves no frame in which it is still there.
    /// </summary>
    private static void RemoveFromMenu() =>
        MainMenuCamera.instance!.MenuCharacterController.GetCharacter(CharacterType.Dobbo)!.Node.RemoveNow();

    /// <summary>
    /// Tapping a locked character opens the offer instead of choosing him. Coins, bonuses and the
    /// models in the menu have to be set up before this call.
    /// </summary>
    private UiCanvas_SingleRunUnlock OpenOffer()
    {
        UiCanvas_CharacterSelect screen = host.Open<UiCanvas_CharacterSelect>();
        host.Tap(Entry(screen, 0).CharacterSelectButton.Node);
        return host.Await<UiCanvas_SingleRunUnlock>();
    }

    /// <summary>
    /// The children stand in the order of the drawn set, so the index is the same as in Drawn.
    /// </summary>
    private static CharacterTemplate Entry(UiCanvas_CharacterSelect screen, int index) =>
        screen.BonusCharactersLayout.Node.Child(index).Get<CharacterTemplate>()!;

    /// <summary>
    /// The characters below the drawn ones, read from the layout as they are enumerated; the screen
    /// has to be open by then.
    /// </summary>
    private static IEnumerable<CharacterTemplate> Others(UiCanvas_CharacterSelect screen) =>
        Enumerable.Range(0, screen.AllCharactersLayout.Node.ChildCount)
            .Select(i => screen.AllCharactersLayout.Node.Child(i).Get<CharacterTemplate>()!);

    /// <summary>
    /// Tells for each of the three drawn entries whether its note is switched on, which happens
    /// only when its envelope has finished opening.
    /// </summary>
    private static bool[] Notes(UiCanvas_CharacterSelect screen) =>
        [.. Enumerable.Range(0, 3).Select(i => Entry(screen, i).BonusText!.Node.Active)];
}
