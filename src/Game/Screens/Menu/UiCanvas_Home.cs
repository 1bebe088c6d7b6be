namespace Game;

/// <summary>The main menu, in front of the scene in which the characters stand.</summary>
/// <remarks>
/// Characters: buttons over the characters of the scene.<br/>
/// House: the way to the clockmaker's house.<br/>
/// Notifications: badges on the buttons, and a hand that points at one of them.<br/>
/// Offers: the places of offers.<br/>
/// Start: the first visit of a new player, and the first one since the program started.
/// </remarks>
public sealed partial class UiCanvas_Home : GUIPanel
{
    /// <summary>The character that the last mission has brought. Nothing reads it yet.</summary>
    public static CharacterType characterUnlockedInPreviousMission { get; set; }

    public InputListener MissionButton = null!;
    public UiText MissionButtonText = null!;
    public InputListener FreeRunButton = null!;
    public InputListener MissionJournalButton = null!;
    /// <summary>Leads to all characters.</summary>
    public InputListener CharacterSelectButton = null!;
    /// <summary>Leads to the front character.</summary>
    public InputListener CharacterButton = null!;
    public InputListener WheelOfFortuneButton = null!;
    public InputListener LeaderboardsButton = null!;
    public InputListener LoginCalendarButton = null!;
    public InputListener ShopButton = null!;
    public InputListener ChestsButton = null!;
    public UiText energyText = null!;
    public UiText energyTimerText = null!;

    private static DataHandler Data => DataHandler.instance!;
    private static GUIPanels Panels => GUIPanels.instance!;
    private static GeneralConfigsAsset Configs => ResLoad.instance!.generalConfigsAsset;
    private static MenuCharController Characters => MainMenuCamera.instance!.MenuCharacterController;

    /// <summary>Names a panel to open once the home screen stands.</summary>
    public static object?[]? GetArgs(PanelId followUp) => followUp == PanelId.None ? null : [followUp];

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads)
    {
        ShopButton.Node.Active = false;
        // Whoever has played an old mission again goes on where he was.
        Data.SelectNextMission();
        Main.instance!.RuntimeStatisticsValues.PlayerLeaderboardScoreBeforeRun = Data.Leaderboard_UserScore;
        if (Data.GetCompletedMissionsCount() < 1 && Settings.Features!.showTutorial)
            foreach (InputListener later in (ReadOnlySpan<InputListener>)[LeaderboardsButton, WheelOfFortuneButton, FreeRunButton,
                MissionJournalButton, LoginCalendarButton, CharacterButton, CharacterSelectButton, ChestsButton])
                later.Node.Active = false;
        else
        {
            CheckOfferButtons();
            CheckNotificationsAndHints(true);
            // The choice of characters opens with its pictures.
            CharacterInfoAsset characters = ResLoad.instance!.characterInfoAsset;
            for (CharacterType character = CharacterType.None + 1; character < CharacterType.COUNT; character++)
                characters.GetCharacterIconAsync(character);
        }
        if (Configs.IsFlagEnabled(GeneralConfigFlags.TightEnergy)) FreeRunButton.Node.Active = false;
        SetCharacterButtonsArgs();
        updateUI(PanelUpdateKind.Everything);
        if (args is [PanelId followUp]) Panels.ShowGuiPanelAsync(followUp);
    }

    public override void updateUI(PanelUpdateKind kind)
    {
        if (kind != PanelUpdateKind.Everything) return;
        MissionButtonText.Text = LocalizationTable.Format(TextId.txt_mission_caps, Data.SelectedMissionIndex + 1);
        if (Characters.AllowInput) EnableCharacterButtons(true);
    }

    public override void show()
    {
        // The last screen's sky would stay until that screen has gone.
        Panels.DestroyBackground();
        ShowCoinVideo(true);
        if (ShowReturnOffer()) return;
        if (!PanelActivatedOnce)
        {
            Data.userData.addInt(SaveItemId.DailyLaunchCount, 1);
            FirstShowOfLaunch();
            PanelActivatedOnce = true;
            Data.userData.setFlag(SaveFlagId.DailyFirstBootDone, true);
            // The button names the mission that was chosen meanwhile.
            updateUI(PanelUpdateKind.Everything);
        }
        if (Configs.IsFlagEnabled(GeneralConfigFlags.SimplifiedUIFlow)) MissionJournalButton.Node.Active = false;
        Data.userData.addInt(SaveItemId.DailyHomeOpenedCount, 1);
        CheckFirstGameStart();
        if (KeldaSdk.Instance.GetChannelName() == ChannelName.Oppo) KeldaSdk.Instance.ShowFloatIconAd(0.01f, 0.4f);
    }

    public override void OnCloseStarted()
    {
        if (KeldaSdk.Instance.GetChannelName() == ChannelName.Oppo) KeldaSdk.Instance.HideFloatIcon();
        ShowCoinVideo(false);
    }

    public void ButtonStartFreeRunClicked()
    {
        // The scores come first; the same action there starts the run.
        if (Configs.IsFlagEnabled(GeneralConfigFlags.MissionEnergyDisabled)
            && !Panels.isPanelActiveOrLoading(PanelId.UiCanvas_FreeRunLeaderboard))
        {
            Panels.ShowGuiPanelAsync(PanelId.UiCanvas_FreeRunLeaderboard);
            return;
        }
        // Closed without a run, the screen would leave an empty menu.
        if (!EventHandler.CanStartRun) return;
        ReportStart("EndlessStart", "SDK：EndlessStart  ");
        Close(immediate: false, destroyBackground: false);
        StartRun(PlayMode.free_run);
    }

    public void ButtonStartMissionClicked()
    {
        if (Main.instance!.RuntimeStatisticsValues.GameState == GameState.MainMenu)
        {
            // Energy is spent only for a run that begins.
            if (!EventHandler.CanStartRun || !TryPayForMission()) return;
            ReportStart("GameStartBtn", "SDK：GameStartBtn");
            StartRun(PlayMode.mission);
        }
        Close(immediate: false, destroyBackground: false);
    }

    private static bool TryPayForMission()
    {
        if (Configs.IsFlagEnabled(GeneralConfigFlags.MissionEnergyDisabled)) return true;
        Data.LimitSelectedMission();
        return Data.TryUseEvergy();
    }

    private static void ReportStart(string scene, string line)
    {
        KeldaSdk.Instance.DoEventMultiple("LevelStart", "scene", scene, "level_num", Data.SelectedMissionIndex, "Is_endless", "False");
        Main.instance!.GameStartType = scene;
        Log.Info(line);
        if (Analytics.Instance != null) Analytics.Instance.gameStartedFrom = "main_menu";
    }

    private static void ShowCoinVideo(bool visible)
    {
        if (UIController.instance != null) UIController.instance.CoinAdd.Active = visible;
    }
}
