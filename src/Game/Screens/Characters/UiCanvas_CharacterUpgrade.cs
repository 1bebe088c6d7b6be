/*
 * Shows one character at a time on the model stage and lets the player leave with him, either by
 * the close button or straight into a run. init picks who is shown from the arguments, or else the
 * saved selection. Looking at a character changes nothing: Data.SelectedCharacter is written only
 * on leaving, and only if the shown character is unlocked. OnCloseStarted hands the player's model
 * back to the menu.
 */
namespace Game;

/// <summary>A character with his stunts and the ways to get both. The player pages through all characters here.</summary>
public sealed partial class UiCanvas_CharacterUpgrade : GUIPanel, IRewardGiver
{
    public ModelStage Stage = null!;

    /// <summary>
    /// Stays at its default unless init gets three numbers; closing hands it on to the choice of
    /// characters.
    /// </summary>
    private MissionType missionType;
    /// <summary>
    /// The selection when the panel opened. closeButton_Clicked compares it with the final one to
    /// tell whether the menu's characters must be set up again.
    /// </summary>
    private CharacterType characterAtOpen;

    /// <summary>Where the way back leads. The stunt's screen returns to this one and changes nothing about that.</summary>
    private static PanelId openedFrom { get; set; }

    private static DataHandler Data => DataHandler.instance!;
    private static GUIPanels Panels => GUIPanels.instance!;
    private static MenuCharController Menu => MainMenuCamera.instance!.MenuCharacterController;
    private static CharacterInfoAsset Characters => ResLoad.instance!.characterInfoAsset;

    public static object?[] GetArgs(int character, int openedFrom, int missionType) => [character, openedFrom, missionType];

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads)
    {
        characterAtOpen = shownCharacter = Data.SelectedCharacter;
        if (args is [int character, int opener, int mission])
        {
            shownCharacter = (CharacterType)character;
            // The field is static, so the way back outlives this instance. Home, this screen, a
            // stunt, then this screen again: the last opener is the stunt's screen, so Home is
            // kept.
            if (opener != (int)PanelId.UiCanvas_StuntUpgrade) openedFrom = (PanelId)opener;
            missionType = (MissionType)mission;
        }
        Data.SelectNextMission();
        Stage.Open();
        if (shownCharacter != characterAtOpen) PlaceModel(shownCharacter);
        ShowCharacter();
    }

    public override void show() => ShowAdverts("CharacterUpgrade");

    /// <summary>The language may be another one.</summary>
    public override void updateUI(PanelUpdateKind kind)
    {
        if (kind != PanelUpdateKind.Everything) return;
        CharacterNameText.Text = Characters.GetCharacterNameText(shownCharacter);
        ShowUnlockState();
        UpdateStuntUpgradeButtons();
    }

    public override void OnCloseStarted()
    {
        Stage.Close();
        Node player = LayerIds.PlayerTransform!;
        // The parent is set first because the reset that follows is relative to it: the model ends
        // exactly on the first slot.
        player.SetParent(Menu.characterTeleportSlots[0].Node);
        player.ResetLocalTransform();
        KeldaSdk.Instance.HideBanner();
    }

    public override void closeButton_Clicked()
    {
        Stage.Close();
        // A locked character is never selected; the model of the selected one is put back instead.
        // This comes before the menu check below, which reads the new selection.
        if (Data.IsCharacterUnlocked(shownCharacter)) Data.SelectedCharacter = shownCharacter;
        else PlaceModel(Data.SelectedCharacter);
        // Nobody stands in the menu twice.
        if (Data.SelectedCharacter != characterAtOpen || Menu.CharacterInBackground(Data.SelectedCharacter)) Menu.ResetCharacters();
        Close(immediate: false, destroyBackground: false);
        // An opener that is still active is not opened twice. Any opener other than these two just
        // gets this panel closed.
        if (openedFrom == PanelId.UiCanvas_CharacterSelect && !Panels.isPanelActive(PanelId.UiCanvas_CharacterSelect))
            Panels.ShowGuiPanelAsync(PanelId.UiCanvas_CharacterSelect,
                UiCanvas_CharacterSelect.GetArgs((int)openedFrom, (int)missionType, UiCanvas_CharacterSelect.characterSelected));
        else if (openedFrom == PanelId.UiCanvas_Home && !Panels.isPanelActive(PanelId.UiCanvas_Home))
        {
            Panels.ShowGuiPanelAsync(PanelId.UiCanvas_Home);
            Panels.DestroyBackground();
        }
    }

    public void RunButton_Clicked()
    {
        if (isClosing || !Data.IsCharacterUnlocked(shownCharacter)) return;
        Data.SelectedCharacter = shownCharacter;
        // In the menu CanStartRun is tested before TryUseEvergy, and a failed test returns at once
        // with the energy untouched. Elsewhere only the energy decides.
        bool inMenu = Main.instance!.RuntimeStatisticsValues.GameState == GameState.MainMenu;
        // A run that cannot begin costs nothing.
        if (inMenu && !EventHandler.CanStartRun || !Data.TryUseEvergy()) return;
        if (inMenu)
        {
            if (Analytics.Instance != null) Analytics.Instance.gameStartedFrom = "character_screen";
            StartRun(PlayMode.mission);
        }
        Panels.CloseGUIPanel(PanelId.UiCanvas_Home, immediate: false, destroyBackground: false);
        Close(immediate: false, destroyBackground: true);
    }

    /// <summary>Takes the shown character; the popup starts the run.</summary>
    public void OutOfEnergy_StartFreeRunClicked()
    {
        if (Data.IsCharacterUnlocked(shownCharacter)) Data.SelectedCharacter = shownCharacter;
    }
}
