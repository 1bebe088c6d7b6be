/*
 * Lets the player choose a character and begins a free run or a mission with him. Opening goes
 * through init, which settles the mission type, builds the entries and refreshes them; after that,
 * clicks arrive with a character's number as text. A choice is written to the player's data and
 * shown by Refresh, and the run button acts on it. The static properties outlive the panel, so the
 * way back from another screen can rely on them.
 */
namespace Game;

/// <summary>
/// Who runs next: up to three characters who each bring a bonus in an envelope, and all the others. One of the three who is locked can
/// be taken for a single run.
/// </summary>
public sealed partial class UiCanvas_CharacterSelect : GUIPanel
{
    /// <summary>The run button's look once somebody has been chosen.</summary>
    public Sprite GreenRunButtonSprite = null!;
    /// <summary>For entries with something to buy that the player can pay for.</summary>
    public Sprite GreenCharacterButtonSprite = null!;
    public InputListener RunButton = null!;
    public CharacterTemplate BonusCharacterTemplate = null!;
    public CharacterTemplate CharacterTemplate = null!;
    public CharacterTemplate CharacterComingSoonTemplate = null!;
    public UiRect BonusCharactersLayout = null!;
    public UiRect AllCharactersLayout = null!;
    public UiRect FreeRunButtonLayout = null!;
    public UiRect MissionButtonLayout = null!;
    public UiText MissionNumberText = null!;
    public Sprite[] ComingSoonCharacters = [];

    /// <summary>
    /// None stands for a free run. It also decides which set of bonuses is used.
    /// </summary>
    private MissionType missionType;

    /// <summary>The player has chosen a character since the screen was opened.</summary>
    public static bool characterSelected { get; set; }
    /// <summary>
    /// Used when init gets no fitting arguments; fitting ones set it back to 0.
    /// </summary>
    public static int OverrideMissionType_WhenNoArgs { get; set; }
    public static PanelId openedFrom { get; set; }

    private static DataHandler Data => DataHandler.instance!;
    private static CharacterInfoAsset Characters => ResLoad.instance!.characterInfoAsset;

    /// <summary>
    /// Order and types must match the pattern in init. The enums travel as plain int, because a
    /// boxed enum does not match int there and the arguments would be ignored.
    /// </summary>
    public static object?[] GetArgs(int openedFrom, int missionType, bool characterSelected) =>
        [openedFrom, missionType, characterSelected];

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads)
    {
        if (args is [int from, int mission, bool selected])
        {
            // Coming back from the upgrade screen keeps the earlier origin, which
            // CloseButtonClicked still needs.
            if ((PanelId)from != PanelId.UiCanvas_CharacterUpgrade) openedFrom = (PanelId)from;
            (missionType, characterSelected) = ((MissionType)mission, selected);
            OverrideMissionType_WhenNoArgs = 0;
        }
        else (missionType, characterSelected) = ((MissionType)OverrideMissionType_WhenNoArgs, false);

        (missionType == MissionType.None ? FreeRunButtonLayout : MissionButtonLayout).Node.Active = true;
        if (characterSelected) LightRunButton();
        // Must precede the other characters, who are those not found in the bonus set, and both
        // must precede updateUI, which only changes entries that exist.
        BuildBonusCharacters();
        BuildOtherCharacters();
        updateUI(PanelUpdateKind.Everything);
        // The hand is shown unasked only once. Without a bonus set the flag stays unset, so the
        // hint is still due at a later opening.
        if (bonusSet is null || MainBase.UserDataInstance.getFlag(SaveFlagId.CharacterSelectionHintShowed)) return;
        RunClicked_CharacterNotSelected();
        MainBase.UserDataInstance.setFlag(SaveFlagId.CharacterSelectionHintShowed, true);
    }

    public override void updateUI(PanelUpdateKind kind)
    {
        if (kind != PanelUpdateKind.Everything) return;
        // The index counts from 0, the player from 1: index 0 is written as mission 1.
        MissionNumberText.Text = LocalizationTable.Format(TextId.txt_mission_arg, Data.SelectedMissionIndex + 1);
        Refresh(animate: false);
    }

    public void SelectCharacterClicked(string? arg)
    {
        // A text that names no character ends the click without any change.
        if (!CharacterTemplate.TryRead(arg, out CharacterType character)) return;
        if (Data.IsCharacterUnlocked(character) || IsBonusCharacterUnlockedForTheRun(character))
        {
            Choose(character);
            if (Characters.GetSelectAudio(character) is not SoundEffectId.None and var voice)
                Play(voice);
            // Only the first choice removes the pointing hands and lights the run button; later
            // ones just change the character.
            if (!characterSelected)
            {
                foreach (CharacterTemplate entry in EntriesIn(BonusCharactersLayout)) entry.ClickNotificationDestoyed();
                foreach (CharacterTemplate entry in EntriesIn(AllCharactersLayout)) entry.ClickNotificationDestoyed();
                LightRunButton();
                // Has to be set before Refresh below, since ShowChosen marks nobody without it.
                characterSelected = true;
            }
        }
        else
            GUIPanels.instance!.ShowGuiPanelAsync(PanelId.UiCanvas_SingleRunUnlock,
                UiCanvas_SingleRunUnlock.GetArgs((int)openedFrom, (int)missionType, (int)character));
        Refresh(animate: true);
    }

    /// <summary>A portrait leads to what the character can do.</summary>
    public void CharacterClicked(string? arg)
    {
        if (CharacterTemplate.TryRead(arg, out CharacterType character))
            GUIPanels.instance!.ShowGuiPanelAsync(PanelId.UiCanvas_CharacterUpgrade,
                UiCanvas_CharacterUpgrade.GetArgs((int)character, (int)PanelId.UiCanvas_CharacterSelect, (int)missionType));
    }

    /// <summary>
    /// Nothing is bought here: the click opens the upgrade screen, which has the buttons for it.
    /// </summary>
    public void UnlockCharacterClicked(string? arg) => CharacterClicked(arg);

    public void RunButton_Clicked()
    {
        if (!characterSelected)
        {
            RunClicked_CharacterNotSelected();
            return;
        }
        // A run that does not begin would cost energy for nothing.
        if (!EventHandler.CanStartRun) return;
        // A free run takes no energy and returns before the panels are closed below.
        if (missionType == MissionType.None)
        {
            StartRun(PlayMode.free_run);
            return;
        }
        // If the energy cannot be taken, no run starts and the screen stays open.
        if (!Data.TryUseEvergy()) return;
        StartRun(PlayMode.mission);
        GUIPanels.instance!.CloseGUIPanel(PanelId.UiCanvas_Home, immediate: false, destroyBackground: false);
        Close(immediate: false, destroyBackground: true);
    }

    public void CloseButtonClicked()
    {
        Close(immediate: false, destroyBackground: true);
        GUIPanels.instance!.ShowGuiPanelAsync(PanelId.UiCanvas_Home);
        // Whoever was lent for a run goes home.
        if (openedFrom == PanelId.UiCanvas_Home && !Data.IsCharacterUnlocked(Data.SelectedCharacter)) Choose(CharacterType.Korvel);
    }

    /// <summary>
    /// Changes the data and the player's model together, so that the one who is seen is the one who
    /// runs.
    /// </summary>
    private static void Choose(CharacterType character)
    {
        Data.SelectedCharacter = character;
        LevelController.InstantiatePlayer(character, AccessoryType.None, asPlayer: true);
    }

    /// <summary>
    /// Also called by init when the panel opens with a choice already made, as a new panel has the
    /// button's first look.
    /// </summary>
    private void LightRunButton()
    {
        RunButton.Enabled = true;
        RunButton.Node.Get<Image>()!.Sprite = GreenRunButtonSprite;
    }
}
