/*
 * Shows a single stunt and sells its next level. init stores character, stunt and mission, and
 * ShowStunt draws everything from the saved level; UpgradeStunt and updateUI call it again, so no
 * level is kept here. Closing opens the character's screen with the same character and mission.
 */
namespace Game;

/// <summary>One stunt of a character: what it is worth, and its next level. It leads back to the character.</summary>
public sealed class UiCanvas_StuntUpgrade : GUIPanel
{
    public UiText StuntNameText = null!;
    public Image StuntImage = null!;
    public Image StuntLevelFillImage = null!;
    public UiText StuntLevelText = null!;
    public UiText StuntMaxPointText = null!;
    public UiText StuntPriceText = null!;
    public UiRect UpgradeStuntButton = null!;
    /// <summary>The player can pay the next level.</summary>
    public UiRect UpgradeStuntButtonNotificationIcon = null!;
    public ClipPlayer StuntUpgradeAnimation = null!;
    /// <summary>For a character whom the player has, and for one whom he lacks.</summary>
    public Sprite GreenButton = null!;
    public Sprite GrayButton = null!;

    private CharacterType character;
    private StuntType stunt;
    private MissionType missionType;

    private static DataHandler Data => DataHandler.instance!;

    public static object?[] GetArgs(int character, int stunt, int missionType) => [character, stunt, missionType];

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads)
    {
        // Without three numbers nothing is stored or drawn, and the panel keeps the look it was
        // loaded with.
        if (args is not [int who, int what, int mission]) return;
        (character, stunt, missionType) = ((CharacterType)who, (StuntType)what, (MissionType)mission);
        // The bar gets a material of its own, so that filling it cannot show on other images with
        // the same material. It must be in place before ShowStunt sets the fill.
        StuntLevelFillImage.Material = ResLoadBase.InstantiateMaterial(StuntLevelFillImage.Material!);
        ShowStunt();
    }

    public void UpgradeStunt()
    {
        // A refusal ends here, without sound or animation. After a success the level has changed,
        // so it is drawn anew first.
        if (!Data.TryUpgradeStunt(character, stunt)) return;
        ShowStunt();
        StuntUpgradeAnimation.Play();
        Play(SoundEffectId.Upgrade);
    }

    public override void updateUI(PanelUpdateKind kind)
    {
        if (kind == PanelUpdateKind.Everything) ShowStunt();
    }

    public override void closeButton_Clicked()
    {
        Close(immediate: false, destroyBackground: false);
        // Naming this panel as the opener makes the character's screen keep its earlier way back;
        // otherwise the two screens would lead to each other for ever.
        GUIPanels.instance!.ShowGuiPanelAsync(PanelId.UiCanvas_CharacterUpgrade,
            UiCanvas_CharacterUpgrade.GetArgs((int)character, (int)PanelId.UiCanvas_StuntUpgrade, (int)missionType));
    }

    private void ShowStunt()
    {
        CharacterInfoAsset characters = ResLoad.instance!.characterInfoAsset;
        Stunt entry = characters.GetStunt(character, stunt);
        // An entry of type None has no stunt to show, and its levels must not be read.
        if (entry.StuntType == StuntType.None) return;
        // The levels are indexes: with five entries top is 4, and level 0 means the stunt is not
        // unlocked yet.
        int level = Data.GetCharacterStuntLevel(character, stunt), top = entry.StuntLevels!.Length - 1;
        int price = characters.GetStuntUpgradePrice(character, stunt, level), best = characters.GetStuntScore(character, stunt, top);
        StuntNameText.Text = LocalizationTable.Get(entry.StuntName);
        StuntImage.Sprite = ResLoad.GetImage(entry.StuntImage);
        // The cast keeps the fraction: level 2 of 4 gives 0.5, where whole numbers would give 0. A
        // stunt with one entry has top 0 and shows a full bar instead of dividing by zero.
        BarFill.Set(StuntLevelFillImage, top > 0 ? (float)level / top : 1);
        // Level 0 is displayed as 1, though the bar above stays empty.
        StuntLevelText.Text = LocalizationTable.Format(TextId.txt_level_arg, NumberText.Of(Math.Max(1, level), top));
        // Before the unlock only the best score is shown, afterwards the present one along with
        // it.
        string points = level < 1 ? ByteOrderUtil.IntToText(best) : NumberText.Of(characters.GetStuntScore(character, stunt, level), best);
        StuntMaxPointText.Text = LocalizationTable.Get(TextId.txt_max_points) + " " + points;
        StuntPriceText.Text = LocalizationTable.Get(level < 1 ? TextId.txt_unlock : TextId.txt_upgrade)
            + " " + ByteOrderUtil.IntToText(price);

        bool isUnlocked = Data.IsCharacterUnlocked(character);
        Node button = UpgradeStuntButton.Node;
        // With a locked character the button stays visible but grey and dead, whatever the level.
        // With an unlocked one it disappears at the top level, say 4 of 4.
        button.Active = !isUnlocked || level < top;
        button.Get<Image>()!.Sprite = isUnlocked ? GreenButton : GrayButton;
        button.Get<InputListener>()!.Enabled = isUnlocked;
        // Having exactly the price is enough.
        UpgradeStuntButtonNotificationIcon.Node.Active = isUnlocked && Data.IsStuntsAvailable && Data.CurrentCoinAmount >= price;
    }
}
