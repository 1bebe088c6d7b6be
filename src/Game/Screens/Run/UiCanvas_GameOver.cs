/*
 * Runs the result screen from the end of a run until the player leaves. In init the results are
 * booked, saved and written, while show starts the flash and the delayed adverts. Behind the full
 * flash, the panels of the run are closed and the ranks may open; the flash fades only after those
 * are closed. ShowResult comes on its own delay and starts the counting texts. The flash and the
 * wait for the tap run on the shared routines, so they have to be stopped by hand when the screen
 * goes.
 */
namespace Game;

/// <summary>What a run has brought, and the ways on from there. A flash hides how it takes the place of the run.</summary>
public sealed partial class UiCanvas_GameOver : GUIPanel, IRewardGiver
{
    private const float ResultDelay = 1, AdvertDelay = 1.5f, ClickLock = 1;

    public UiRect CloseButton = null!;
    /// <summary>Appears behind the flash.</summary>
    public UiRect PanelActivatedRect = null!;
    public UiRect FlashPanel = null!;
    /// <summary>The character who ran.</summary>
    public Image Figure = null!;
    /// <summary>A tap anywhere goes on, once the stars have landed.</summary>
    public CanvasRaycastTarget ClickToContinueRect = null!;
    /// <summary>Only its length counts.</summary>
    public ClipPlayer MissionCompleteDirector = null!;

    /// <summary>
    /// Copied from the run in init. The layout, the rewards and the buttons all follow it, so it
    /// must be set before GiveResults.
    /// </summary>
    private PlayMode playMode;
    private RoutineHandle flashRoutine;
    private RoutineHandle clickToContinue;
    /// <summary>
    /// Seconds for which the doubling buttons ignore taps; 0 or less means they are free.
    /// </summary>
    private float clickLockTimer;

    private static Main Game => Main.instance!;
    private static RunStatistics RunValues => Game.RuntimeStatisticsValues;
    private static DataHandler Data => DataHandler.instance!;
    private static GUIPanels Panels => GUIPanels.instance!;
    private static GeneralConfigsAsset Configs => ResLoad.instance!.generalConfigsAsset;
    private static CharacterType RunnerType => LevelController.instance!.MainCharacterController.currentCharacter;

    /// <summary>
    /// A free run never counts as won here, even if the run has gained stars.
    /// </summary>
    private bool HasWon => playMode != PlayMode.free_run && RunValues.StarsGained;

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads)
    {
        FlashPanel.Node.Active = true;
        playMode = RunValues.PlayMode;
        Figure.Sprite = ResLoad.instance!.characterInfoAsset.GetCharacterIcon(RunnerType);
        GiveResults();
        // Saved after the rewards are booked, so that the score and the bonus are in it, and
        // before anything is shown.
        Data.SaveInBackground();
        WriteResults();
        Delay(nameof(ShowResult), ResultDelay);
    }

    public override void show()
    {
        flashRoutine = Routines.Shared.Run(Flash());
        Delay(nameof(ShowEndAdverts), AdvertDelay);
    }

    public override void OnCloseStarted()
    {
        // It waits on the shared routines and would otherwise enable the tap on a screen that is
        // closing.
        Routines.Shared.Kill(clickToContinue);
        KeldaSdk.Instance.HideBanner();
    }

    // Called by name after a delay.
    public void ShowResult()
    {
        Game.GameStartTiming = false;
        // A free run has no goal to miss, so its end is always reported as a success.
        RunEndReport.Send(playMode == PlayMode.free_run || HasWon ? "SuccessEnd" : "DeathEnd");
        Shown.Root.Node.Active = Figure.Node.Parent!.Active = true;
        Run(CountUp(Shown.Coins, coins));
        Run(CountUp(Shown.StuntScore, stuntScore));
    }

    public void ShowEndAdverts()
    {
        KeldaSdk sdk = KeldaSdk.Instance;
        if (sdk.HasInters) sdk.ShowInters("GameOver", onClose: null);
        sdk.ShowBanner(BannerType.Bottom);
    }

    protected override void OnFrame()
    {
        if (clickLockTimer > 0) clickLockTimer -= Time.Delta;
    }

    private IEnumerator<Wait> Flash()
    {
        Image flash = FlashPanel.Node.Get<Image>()!;
        UiSettings times = Configs.uiSettings;
        for (float alpha = 0; alpha < 1;)
        {
            // The step is the frame's share of the duration: 0.02 of 0.5 seconds adds 0.04, so it
            // takes about 25 frames. Cutting at 1 gives a fully opaque last picture, which has to
            // be drawn before the panels below it change.
            alpha = MathF.Min(1, alpha + Time.Delta / times.MissionWinFlashOnDuration);
            flash.Color = Color.White.WithAlpha(alpha);
            yield return Wait.NextFrame;
        }
        CloseUnseen(PanelId.UiCanvas_MissionTargetReched);
        CloseUnseen(PanelId.UiCanvas_GamePlay);
        ShowRanks();
        PanelActivatedRect.Node.Active = true;
        while (IsOpen(PanelId.UiCanvas_Leaderboards) || IsOpen(PanelId.UiCanvas_FreeRunLeaderboard)) yield return Wait.NextFrame;
        // The player may have passed somebody there.
        if (playMode == PlayMode.free_run) WriteFreeRunRank();
        for (float alpha = 1; alpha > 0;)
        {
            alpha = MathF.Max(0, alpha - Time.Delta / times.MissionWinFlashOffDuration);
            flash.Color = Color.White.WithAlpha(alpha);
            yield return Wait.NextFrame;
        }
        if (HasWon) clickToContinue = Routines.Shared.Run(EnableClickToContinue());
    }

    /// <summary>A hidden panel goes at once: this one's last pictures would come out of the flash.</summary>
    private static void CloseUnseen(PanelId panel)
    {
        // The panel may be gone already; the request to close it is made all the same.
        if (Panels.GetInstance(panel).Live() is { } open) open.Node.Active = false;
        Panels.CloseGUIPanel(panel, immediate: false, destroyBackground: false);
    }

    /// <summary>A better rank is shown before the result.</summary>
    private void ShowRanks()
    {
        UIBackgroundType background = UIBackgroundType.UIBackground_Default;
        // A smaller number is the better rank: 4 after a last seen 6 opens the ranks, 6 after 6
        // does not.
        if (Data.IsStuntsAvailable && Data.GetLeaderboardRank() < Data.userData.getInt(SaveItemId.Leaderboard_Previous_Seen_Rank)
            && Configs.IsFlagEnabled(GeneralConfigFlags.ShowLeaderboardAfterMission) && playMode == PlayMode.mission)
            Panels.ShowGuiPanelAsync(PanelId.UiCanvas_Leaderboards);
        else if (playMode == PlayMode.free_run && Configs.IsFlagEnabled(GeneralConfigFlags.MissionEnergyDisabled))
        {
            Panels.ShowGuiPanelAsync(PanelId.UiCanvas_FreeRunLeaderboard);
            background = UIBackgroundType.UIBackground_GreenTint;
        }
        Panels.SetupBackground(background, existing: null);
        // The run is not to come out of the flash again.
        Panels.CoverScene();
    }

    private IEnumerator<Wait> EnableClickToContinue()
    {
        // Waits as long as the clip of the stars lasts. Flash starts this only after a win and
        // once the picture is clear.
        yield return Wait.Seconds((float)MissionCompleteDirector.Duration);
        ClickToContinueRect.Enabled = true;
    }

    /// <summary>
    /// A panel that is still loading counts as open. Otherwise Flash would fade between the request
    /// in ShowRanks and the moment the ranks appear.
    /// </summary>
    private static bool IsOpen(PanelId panel) => Panels.isPanelActiveOrLoading(panel);
}
