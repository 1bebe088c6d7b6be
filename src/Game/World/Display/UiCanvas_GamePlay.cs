namespace Game;

/// <summary>What the player sees over the world while he runs.</summary>
/// <remarks>
/// Mission: the progress of the mission, with a sign for each kind.<br/>
/// Letters: the word of a mission that collects letters, and the stars of all missions.<br/>
/// FreeRun: the distance of a free run, and how far it is to the next energy.<br/>
/// Stunts: how well a stunt was timed, what it scores, and how that is shown.<br/>
/// RewardQueue: short notices, one after another.<br/>
/// Flights: lets what was collected fly to its sign.
/// </remarks>
public sealed partial class UiCanvas_GamePlay : GUIPanel
{
    public Node PowerUpIndicatorsHolder = null!;
    /// <summary>Lies above everything else, over the whole picture.</summary>
    public UiRect FlashPanel = null!;

    private Image flash = null!;

    private static RunStatistics RunValues => Main.instance!.RuntimeStatisticsValues;
    private static GeneralConfigsAsset Configs => ResLoad.instance!.generalConfigsAsset;

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads) => flash = FlashPanel.Node.Get<Image>()!;

    public override void show()
    {
        LevelController.instance!.energyController.gameplayCanvas = this;
        UpdateBarFill(EnergyType.Power, current: 0, max: 0);
        WarmTexts();
        bool isMission = RunValues.PlayMode == PlayMode.mission;
        foreach (UiRect star in EmptyStars) star.Node.Active = isMission;
        if (isMission)
        {
            SpriteId icon = MissionsAsset.Find(RunValues.CurrentMissionIndex) is { } mission
                ? ResLoad.instance!.missionsInfoAsset.GetMissionIcon(mission.MissionGoal) : SpriteId.None;
            SetupMissionBar(RunValues.CurrentMissionType, icon == SpriteId.None ? null : ResLoad.GetImage(icon));
        }
        else if (RunValues.PlayMode == PlayMode.free_run) SetupFreeRun();
        GUIPanels.instance!.ShowGuiPanelAsync(PanelId.UiCanvas_MissionTargetInfo);
        KeldaSdk sdk = KeldaSdk.Instance;
        sdk.ShowBanner(BannerType.Bottom);
        if (sdk.GetChannelName() == ChannelName.Oppo) sdk.ShowFloatIconAd(0.75f, 0.5f);
    }

    public override void OnCloseStarted()
    {
        Routines.Shared.Kill(rewardQueueRoutine);
        foreach (RoutineHandle routine in stuntRoutines) Routines.Shared.Kill(routine);
        KeldaSdk sdk = KeldaSdk.Instance;
        if (sdk.GetChannelName() == ChannelName.Oppo) sdk.HideFloatIcon();
        sdk.HideBanner();
    }

    /// <summary>Adds the sign of a power-up, whose code takes it away. One that is taken again gets a new sign.</summary>
    public Node? AddPowerUpIndicator(SpriteId icon)
    {
        for (int i = 0; i < PowerUpIndicatorsHolder.ChildCount; i++)
            if (PowerUpIndicatorsHolder.Child(i).Get<PowerUpIndicator>().Live() is { } shown && shown.iconValue == icon)
                Tools.Destroy(shown.Node);
        Node? sign = ResLoadBase.LoadBundleAsset<Node>("Prefabs/Menu/Templates/PowerUpIndicator", ".prefab", bundleIndex: 0).Live()
            ?.Copy(PowerUpIndicatorsHolder);
        sign.Live()?.Get<PowerUpIndicator>().Live()?.SetupIndicator(icon);
        return sign;
    }

    /// <summary>Covers the whole picture with a colour.</summary>
    public void SetFlashColor(Color color)
    {
        flash.Enabled = color.A > 0;
        flash.Color = color;
    }

    /// <summary>Draws beforehand the letters of all texts that appear or change in the middle of the run.</summary>
    private void WarmTexts()
    {
        UiText[] figures =
        [
            MissionCollectTargetText, MissionRefillTimeLeftText, FreeRunTargetText, FreeRunTargetsReachedText, stuntScoreText,
            RewardQueueText,
        ];
        foreach (UiText text in figures) Font.Main.Warm("0123456789+-/xs", text.FontSize, text.EdgeWidth);
        WarmName(TextId.txt_near_miss);
        CharacterType character = DataHandler.instance!.SelectedCharacter;
        foreach (Stunt stunt in ResLoad.instance!.characterInfoAsset.GetStunts(character)) WarmName(stunt.StuntName);

        void WarmName(TextId name) => Font.Main.Warm(LocalizationTable.Get(name), stuntNameText.FontSize, stuntNameText.EdgeWidth);
    }
}
