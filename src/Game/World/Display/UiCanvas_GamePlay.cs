namespace Game;

/// <summary>What the player sees over the world while he runs.</summary>
public sealed partial class UiCanvas_GamePlay : GUIPanel
{
    public Node PowerUpIndicatorsHolder = null!;
    /// <summary>Above everything else, over the whole picture.</summary>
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

    /// <summary>A power-up that is taken again gets a new sign. Its code takes the sign away.</summary>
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

    /// <summary>Covers the whole picture.</summary>
    public void SetFlashColor(Color color)
    {
        flash.Enabled = color.A > 0;
        flash.Color = color;
    }

    /// <summary>All that appears or changes in the middle of the run.</summary>
    private void WarmTexts()
    {
        UiText[] figures =
        [
            MissionCollectTargetText, MissionRefillTimeLeftText, FreeRunTargetText, FreeRunTargetsReachedText, stuntScoreText, RewardQueueText,
        ];
        foreach (UiText text in figures) Font.Main.Warm("0123456789+-/xs", text.FontSize, text.EdgeWidth);
        WarmName(TextId.txt_near_miss);
        CharacterType character = DataHandler.instance!.SelectedCharacter;
        foreach (Stunt stunt in ResLoad.instance!.characterInfoAsset.GetStunts(character)) WarmName(stunt.StuntName);

        void WarmName(TextId name) => Font.Main.Warm(LocalizationTable.Get(name), stuntNameText.FontSize, stuntNameText.EdgeWidth);
    }
}
