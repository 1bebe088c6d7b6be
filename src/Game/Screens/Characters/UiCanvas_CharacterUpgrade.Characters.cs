/*
 * Leads the player through the characters and offers the way to get the one shown: coins, videos,
 * completed missions or time. ChangeCharacterClicked finds the next character, replaces the model
 * and has ShowCharacter write the rest. A purchase, by coins or by the last needed video, ends in
 * ShowUnlocked. All of it turns on shownCharacter, which the stunt list uses as well, so a change
 * of it must be followed by ShowCharacter.
 */
namespace Game;

// Which character is shown, and how the player gets him.
public sealed partial class UiCanvas_CharacterUpgrade
{
    /// <summary>The plates behind the names.</summary>
    [IndexedBy(typeof(CharacterType), First = 1)] public Sprite[] NameImg = [];
    public Image CharacterNameImg = null!;
    public UiText CharacterNameText = null!;
    /// <summary>Tells that the character can be chosen.</summary>
    public ClipPlayer ChooseCharacter = null!;
    public UiRect StartMissionButton = null!;
    public UiText StartMissionButtonMissionNumberText = null!;
    public UiRect CharacterBuyButton = null!;
    public UiText CharacterBuyButtonText = null!;
    public UiRect VideoCharacterUnlockButton = null!;
    public UiText VideoCharacterUnlockButtonText = null!;
    /// <summary>How a character comes who is not for sale.</summary>
    public UiText CharacterUnlocksText = null!;

    /// <summary>
    /// Must be a real character, never None: the name plates are looked up by its number less one.
    /// </summary>
    private CharacterType shownCharacter;

    /// <summary>How many videos bring a character, and where those that were watched are counted.</summary>
    private readonly record struct VideoPrice(string Counter, int Videos)
    {
        public int Watched
        {
            get => Preferences.GetInt(Counter);
            set
            {
                Preferences.Set(Counter, value);
                // The player has given his time for it.
                Preferences.Save();
            }
        }
    }

    /// <summary>
    /// Takes "1" or "-1" and ignores anything else. Going past either end continues at the other:
    /// one step back from the first character leads to the last.
    /// </summary>
    public void ChangeCharacterClicked(string? direction)
    {
        if (!int.TryParse(direction, NumberStyles.Integer, CultureInfo.InvariantCulture, out int step) || step is not (1 or -1)) return;
        const int first = (int)CharacterType.None + 1, last = (int)CharacterType.COUNT - 1;
        bool wentRound = false;
        int character = (int)shownCharacter;
        // Passes over those who can only be had for a single run. Inside this loop "continue" goes
        // to the condition, so a character within the range is tested at once. Reaching the
        // starting character ends the search, even if nobody else fits.
        do
        {
            character += step;
            if (character is >= first and <= last) continue;
            character = step > 0 ? first : last;
            wentRound = true;
        }
        while (character != (int)shownCharacter && Characters.GetUnlockType((CharacterType)character) == UnlockType.OnlySingleRun);
        shownCharacter = (CharacterType)character;
        if (wentRound) OfferToCollector();

        // Told to the controller of the old model, so it has to happen before PlaceModel brings
        // the new one.
        LayerIds.PlayerTransform!.Get<MainCharacterController>()!.CharacterAppearanceAboutToChange();
        PlaceModel(shownCharacter);
        ShowCharacter();
        Menu.SetCharacterPlayerPlayFidget();
    }

    /// <summary>
    /// Changes the screen only if the purchase succeeded.
    /// </summary>
    public void UnlockCharacterClicked()
    {
        if (Data.TryToUnlockCharacter(shownCharacter, CharacterUnlockReason.coins)) ShowUnlocked();
    }

    public void VideoUnlockCharacter()
    {
        // The callback works with this copy, so the video counts for the character it was started
        // for.
        CharacterType character = shownCharacter;
        RewardVideo.Show("UnlockCharacter", "OutOfCoins", () =>
        {
            if (PriceInVideos(character) is not { } price) return;
            // The limit keeps the counter from passing the price, and the comparison below relies
            // on that.
            price.Watched = Math.Min(price.Watched + 1, price.Videos);
            bool isPaid = price.Watched == price.Videos;
            // Stored before the screen is checked, so the character is kept even if the panel has
            // gone. With a price of 2, the first video makes the count 1 and only rewrites the
            // text; the second makes it 2 and sets the flag.
            if (isPaid) Data.userData.setFlag(Characters.GetUnlockSaveValue(character), true);
            // The player may have gone on meanwhile.
            if (this == null || isClosing || shownCharacter != character) return;
            if (isPaid) ShowUnlocked();
            else ShowUnlock();
        });
    }

    /// <summary>Writes how many of the needed videos have been watched.</summary>
    public void ShowUnlock()
    {
        if (PriceInVideos(shownCharacter) is { } price)
            VideoCharacterUnlockButtonText.Text = NumberText.Of(price.Watched, price.Videos);
    }

    /// <summary>
    /// The names are the keys under which the counts are saved; renaming one would lose what a
    /// player has watched. Null means that videos do not bring this character.
    /// </summary>
    private static VideoPrice? PriceInVideos(CharacterType character) => character switch
    {
        CharacterType.Yandle => new VideoPrice("YandleUnlock", 1),
        CharacterType.Glimber => new VideoPrice("GlimberUnlock", 2),
        CharacterType.Ruckett => new VideoPrice("RuckettUnlock", 3),
        CharacterType.Dobbo => new VideoPrice("DobboUnlock", 5),
        _ => null,
    };

    /// <summary>All about the character but his model, and his "hey".</summary>
    private void ShowCharacter()
    {
        // Takes the player's current model, so PlaceModel must have run before.
        Stage.Show(LayerIds.PlayerTransform!);
        CharacterNameImg.Sprite = NameImg[(int)shownCharacter - 1];
        // Comes after the sprite is set, as the size is taken from it.
        CharacterNameImg.SetNativeSize();
        CharacterNameText.Text = Characters.GetCharacterNameText(shownCharacter);
        ShowUnlockState();
        ListStunts();
        if (Characters.GetSelectAudio(shownCharacter) is var hey and not SoundEffectId.None) Play(hey);
    }

    /// <summary>
    /// Expects the unlock to be stored already, since both the stunts and the buttons ask the data
    /// for it. The new character also becomes the selected one.
    /// </summary>
    private void ShowUnlocked()
    {
        ListStunts();
        ShowUnlockState();
        Data.SelectedCharacter = shownCharacter;
        Play(SoundEffectId.RewardCollected);
    }

    /// <summary>
    /// Exactly one of three states holds: unlocked, given for missions or time, or for sale. Each
    /// switches its own controls on and the others off.
    /// </summary>
    private void ShowUnlockState()
    {
        bool isUnlocked = Data.IsCharacterUnlocked(shownCharacter);
        UnlockType way = Characters.GetUnlockType(shownCharacter);
        bool isGiven = !isUnlocked && way is UnlockType.CompleteMissions or UnlockType.TimeInSeconds;
        bool isForSale = !isUnlocked && !isGiven;
        ChooseCharacter.Node.Active = StartMissionButton.Node.Active = isUnlocked;
        CharacterBuyButton.Node.Active = VideoCharacterUnlockButton.Node.Active = isForSale;
        CharacterUnlocksText.Node.Active = isGiven;
        if (isUnlocked)
        {
            ChooseCharacter.Play();
            StartMissionButtonMissionNumberText.Text = LocalizationTable.Format(TextId.txt_mission_arg, Data.SelectedMissionIndex + 1);
            return;
        }
        // The meaning of this number depends on the way: completed missions, seconds since the
        // first launch, or coins.
        int price = Characters.GetUnlockPrice(shownCharacter);
        // For missions the next one is named: a price of 4 is written as mission 5. Otherwise it
        // is the time left, held at 0 once it has run out. For a character on sale the text is
        // written too, but its node is off.
        CharacterUnlocksText.Text = way == UnlockType.CompleteMissions
            ? LocalizationTable.Format(TextId.txt_reach_mission_to_unlock, price + 1, Characters.GetCharacterNameText(shownCharacter))
            : Tools.returnTimeInHoursMinutesSecondsFormat(Math.Max(0, price - Data.getSecondsSinceFirstLaunch()));
        CharacterBuyButtonText.Text = " " + ByteOrderUtil.IntToText(price);
        ShowUnlock();
    }

    private static void PlaceModel(CharacterType character) => LevelController.InstantiatePlayer(character,
        AccessoryType.None, asPlayer: true);

    /// <summary>A player who has seen all characters may like to have them, but is asked only once a session.</summary>
    private static void OfferToCollector()
    {
        // Nobody is asked before completing a first mission.
        if (Data.GetCompletedMissionsCount() < 1) return;
        ShopItem offer = ResLoad.instance!.generalConfigsAsset.GetOfferForPlacement(IAPPlacement.CharactersScrolledThrough,
            onlyAvailable: true, orSubscription: false);
        SessionStatistics session = Main.instance!.sessionStatisticsValues;
        if (offer.nonConsumableSaveValue == SaveFlagId.None || session.WasAutoOfferShown(IAPPlacement.CharactersScrolledThrough)) return;
        // Noted before the panel opens, so another round through the characters in this session
        // does not ask again.
        session.MarkAutoOfferShown(IAPPlacement.CharactersScrolledThrough);
        Panels.ShowGuiPanelAsync(PanelId.UiCanvas_OfferView,
            UiCanvas_OfferView.GetArgs(offer, triggered: true, PanelId.UiCanvas_CharacterUpgrade));
    }
}
