/*
 * Lists the stunts of the shown character and sells their next levels. ListStunts builds the
 * entries anew for a character, while UpdateStuntUpgradeButtons only rewrites those that exist,
 * after an upgrade or a reward. Both end in ShowStunt, which reads level and coins afresh from the
 * player's data, so nothing about them is kept here. Clicks bring the stunt's number as text, and
 * ReadStunt checks it.
 */
namespace Game;

// The shown character's stunts, each with its level and the price of the next one.
public sealed partial class UiCanvas_CharacterUpgrade
{
    public UiRect StuntLayout = null!;
    public StuntTemplate StuntTemplate = null!;
    public Sprite StuntIndicator_ON = null!;
    public Sprite StuntIndicator_OFF = null!;
    /// <summary>Green is a button for which the player has the coins, grey any other.</summary>
    public Sprite GreenButton = null!;
    public Sprite GrayButton = null!;
    public Sprite GreenButtonPressed = null!;
    public Sprite GrayButtonPressed = null!;
    /// <summary>Stands on the button of a stunt that has no further level.</summary>
    public Sprite StuntMaxImg = null!;

    /// <summary>With too few coins a video pays for the level.</summary>
    public void UpgradeStuntClicked(string? stuntType)
    {
        if (ReadStunt(stuntType) is not { } stunt) return;
        UIController bar = UIController.instance!;
        // Set around the attempt only, and taken back before the result is looked at, so a failed
        // upgrade does not leave it set.
        bar.StuntUp = 1;
        bool isUpgraded = Data.TryUpgradeStunt(shownCharacter, stunt);
        // A video may pay for this click only.
        bar.StuntUp = 0;
        if (!isUpgraded) return;
        // Every entry is rewritten, not just the upgraded one, because the coins spent may now be
        // missing for the others.
        UpdateStuntUpgradeButtons();
        Play(SoundEffectId.Upgrade);
    }

    /// <summary>All about one stunt is on a screen of its own, which leads back here.</summary>
    public void ViewStuntClicked(string? stuntType)
    {
        if (!isClosing && ReadStunt(stuntType) is { } stunt)
            Panels.ShowGuiPanelAsync(PanelId.UiCanvas_StuntUpgrade,
                UiCanvas_StuntUpgrade.GetArgs((int)shownCharacter, (int)stunt, (int)missionType));
    }

    public void UpdateStuntUpgradeButtons()
    {
        for (int i = 0; i < StuntLayout.Node.ChildCount; i++) ShowStunt(StuntLayout.Node.Child(i).Get<StuntTemplate>()!);
    }

    /// <summary>
    /// New coins change the bar and also which levels can be paid for.
    /// </summary>
    public void AdWatched()
    {
        UIController.instance!.UpdateCoinsText(true);
        UpdateStuntUpgradeButtons();
    }

    void IRewardGiver.RewardPopupClosed() => AdWatched();

    /// <summary>
    /// Gives null for a missing text, for one that is no number, and for numbers not strictly
    /// between None and COUNT.
    /// </summary>
    private static StuntType? ReadStunt(string? number) =>
        int.TryParse(number, NumberStyles.Integer, CultureInfo.InvariantCulture, out int stunt)
        && stunt is > (int)StuntType.None and < (int)StuntType.COUNT ? (StuntType)stunt : null;

    private void ListStunts()
    {
        // Removes the former character's entries, or the new ones would be added behind them.
        Tools.destroyChildren(StuntLayout.Node);
        foreach (Stunt stunt in Characters.GetCharacterInfo(shownCharacter).Stunts)
        {
            StuntTemplate entry = StuntTemplate.Node.Copy(StuntLayout.Node).Get<StuntTemplate>()!;
            (entry.StuntCharacter, entry.StuntType) = (shownCharacter, stunt.StuntType);
            string number = ByteOrderUtil.IntToText((int)stunt.StuntType);
            entry.UpgradeStuntButton.SetArg1(number);
            entry.StuntBuyButton.SetArg1(number);
            entry.StuntImage.Sprite = ResLoad.GetImage(stunt.StuntImage);
            // Needs the entry's character and stunt type, which are set above.
            ShowStunt(entry);
            entry.Node.Active = true;
        }
    }

    /// <summary>
    /// Level 0 means that the stunt is still locked, yet the text says at least 1; the lock icon
    /// tells the difference.
    /// </summary>
    private void ShowStunt(StuntTemplate entry)
    {
        int level = Data.GetCharacterStuntLevel(entry.StuntCharacter, entry.StuntType);
        entry.StuntLevelText.Text = ByteOrderUtil.IntToText(Math.Max(1, level));
        // Level 2 lights the pictures at 0 and 1, level 0 none.
        for (int i = 0; i < entry.StuntLevelIndicators.Length; i++)
            entry.StuntLevelIndicators[i].Sprite = i < level ? StuntIndicator_ON : StuntIndicator_OFF;
        entry.LockedIcon.Active = level < 1;
        // Stunts can be bought only for a character the player owns; for others the button and the
        // indicators are hidden.
        bool isForSale = Data.IsCharacterUnlocked(entry.StuntCharacter);
        entry.StuntLevelIndicatorsHolder.Active = entry.StuntBuyButton.Node.Active = isForSale;
        if (isForSale) ShowNextLevel(entry, level);
    }

    private void ShowNextLevel(StuntTemplate entry, int level)
    {
        // Levels count from 0, so the last one is the length less one: with 5 entries, level 4 is
        // the end.
        bool isMaxed = level >= Characters.GetStunt(entry.StuntCharacter, entry.StuntType).StuntLevels!.Length - 1;
        // Asked for at the last level too, where the result only reaches a text whose layout is
        // hidden.
        int price = Characters.GetStuntUpgradePrice(entry.StuntCharacter, entry.StuntType, level);
        // Exactly one of isMaxed, canPay and needsVideo is true. With a price of 500, 500 coins
        // pay and 499 need a video.
        bool canPay = !isMaxed && Data.CurrentCoinAmount >= price, needsVideo = !isMaxed && !canPay;
        // Players of these channels are used to pay with videos.
        bool invitesToVideo = needsVideo && KeldaSdk.Instance.GetChannelName() is ChannelName.XiaoMi or ChannelName.Vivo;
        bool isGreen = canPay || invitesToVideo;

        entry.StuntBuyButton.Node.Get<Image>()!.Sprite = isGreen ? GreenButton : GrayButton;
        entry.StuntBuyButton.Node.Get<ButtonFace>()!.Pressed = isGreen ? GreenButtonPressed : GrayButtonPressed;
        // The end of the levels is tested first, then the locked stunt, and what remains is an
        // upgrade.
        entry.StuntBuyButtonText.Text =
            LocalizationTable.Get(isMaxed ? TextId.txt_maxed : level < 1 ? TextId.txt_unlock : TextId.txt_upgrade);
        entry.StuntPriceLayout.Active = !isMaxed;
        entry.StuntPriceText.Text = ByteOrderUtil.IntToText(price);
        // A locked stunt that coins can pay for gets a green button but no notice; an invitation
        // to a video gives one at any level.
        entry.NotificationIcon.Active = invitesToVideo || canPay && level > 0;
        entry.StuntNoEnoughBuyButtonImg.Node.Active = needsVideo;
        entry.StuntBuyButtonImg.Node.Active = !needsVideo;
        if (!isMaxed) return;
        // Nothing here puts the former picture back; entries start with it again when ListStunts
        // copies the template.
        entry.StuntBuyButtonImg.Sprite = StuntMaxImg;
        entry.StuntBuyButtonImg.SetNativeSize();
    }
}
