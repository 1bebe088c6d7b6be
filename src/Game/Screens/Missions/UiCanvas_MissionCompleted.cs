namespace Game;

/// <summary>
/// The result of a won mission over its street. While the background rises, the winner is still seen; then his stunts and rewards
/// appear. The first tap skips the wait, the next one leads to the journal.
/// </summary>
public sealed class UiCanvas_MissionCompleted : GUIPanel
{
    private const float FadeTime = 3, TouchableFrom = 0.3f;
    /// <summary>So far behind the winner his camera sees. The scooters on the road would hang in the sky.</summary>
    private const float SightBehindWinner = 3;

    /// <summary>From the winner to the camera, for which he fills the room below his rewards.</summary>
    private static readonly Vector3 PortraitOffset = new(0, 2.55f, -4.6f);
    private static readonly Quaternion PortraitTurn = Quaternion.CreateFromAxisAngle(Vector3.UnitX, 6 * MathF.PI / 180);

    /// <summary>Where the menu's camera stands before a run has moved it.</summary>
    private static float missionCompleteCameraHeight = float.NaN;

    public Raycaster inputRaycaster = null!;
    // These two cameras stand where the run's camera stood, apart from the panel.
    public Camera PanelCamera = null!;
    public Camera CharacterCamera = null!;
    public RawImage BGImage = null!;
    public UiRect GoodJobHolder = null!;
    public UiText RewardsText = null!;
    public UiRect StuntScoresRect = null!;
    public UiText StuntScoreAmountText = null!;
    public UiText StuntCoinsText = null!;
    public UiRect RewardsLayout = null!;
    public RewardTemplate RewardTemplate = null!;
    public UiRect UnlocksRect = null!;
    public UiRect UnlocksLayout = null!;

    private Color backgroundColor;
    private bool isRevealDone;
    private RoutineHandle reveal;

    private static Main Game => Main.instance!;
    private static CameraController Cameras => CameraController.instance!;

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads)
    {
        if (float.IsNaN(missionCompleteCameraHeight))
            missionCompleteCameraHeight = Cameras.menuCameras.MenuMissionCompleteCamera.Node.Position.Y;
        // Whom the winner has caught would stand behind the prizes, half hidden.
        LevelController.instance.Live()?.missionObject.Live()?.Node.Active = false;
        backgroundColor = BGImage.Color;
        TakePose(PanelCamera);
        TakePose(CharacterCamera);
        reveal = Routines.Shared.Run(PlayReveal());
    }

    public void ButtonMissionCompleted()
    {
        if (isClosing) return;
        if (!isRevealDone)
        {
            isRevealDone = true;
            return;
        }
        Game.loadMenuMissionCompleted();
        Close(immediate: false, destroyBackground: false);
    }

    /// <summary>Has no effect: taps beside the button mean nothing.</summary>
    public void PanelClicked() { }

    public override void OnCloseStarted()
    {
        Routines.Shared.Kill(reveal);
        if (CameraController.instance.Live() is CameraController cameras)
        {
            cameras.mainCamera.Enabled = true;
            cameras.mainCamera.Mask = -1;
        }
        Tools.Destroy(PanelCamera.Node);
        Tools.Destroy(CharacterCamera.Node);
    }

    private static void TakePose(Camera camera)
    {
        Camera active = MainBase.ActiveCamera!;
        Node node = camera.Node;
        node.SetParent(null);
        camera.FieldOfView = active.FieldOfView;
        (node.Position, node.Rotation, node.LocalScale) = (active.Node.Position, active.Node.Rotation, active.Node.LocalScale);
    }

    private IEnumerator<Wait> PlayReveal()
    {
        double start = Time.Now;
        Cameras.mainCamera.Mask = LayerIds.LayerMask_Default | LayerIds.LayerMask_Ramp | LayerIds.LayerMask_Collectable
            | LayerIds.LayerMask_Trigger | LayerIds.LayerMask_Obstacle;
        Node camera = Cameras.menuCameras.MenuMissionCompleteCamera.Node;
        camera.Position = new Vector3(camera.Position.X, Cameras.runningCameraDolly!.Node.Position.Y + missionCompleteCameraHeight,
            MainBase.ActiveCamera!.Node.Position.Z);
        Cameras.EnableMenuCameras();
        Cameras.ActivateMenuMissionCompleteCamera();
        MainCharacterController winner = LevelController.instance!.MainCharacterController;
        if (winner.State == PlayerState.Dead) winner.Celebrate();
        (Vector3 place, Quaternion turn) = (CharacterCamera.Node.Position, CharacterCamera.Node.Rotation);
        for (float progress = 0; progress < 1 && !isRevealDone;)
        {
            if (progress > TouchableFrom) inputRaycaster.Enabled = true;
            progress = MathF.Min(1, (float)(Time.Now - start) / FadeTime);
            BGImage.Color = backgroundColor.WithAlpha(progress);
            ApproachWinner(progress * progress * (3 - 2 * progress));
            yield return Wait.NextFrame;
        }
        isRevealDone = true;
        inputRaycaster.Enabled = true;
        BGImage.Color = backgroundColor.WithAlpha(1);
        ApproachWinner(1);
        ShowResults();
        Cameras.mainCamera.Enabled = false;

        void ApproachWinner(float part)
        {
            CharacterCamera.Node.Position = MathX.Lerp(place, winner.MyTransform.Position + PortraitOffset, part);
            CharacterCamera.Node.Rotation = Quaternion.Slerp(turn, PortraitTurn, part);
            CharacterCamera.Far = Vector3.Distance(CharacterCamera.Node.Position, winner.MyTransform.Position) + SightBehindWinner;
        }
    }

    private void ShowResults()
    {
        int stuntScore = GameStateFlags.GetRunStatistic(StatId.StuntScoreGained);
        StuntScoreAmountText.Text = ByteOrderUtil.IntToText(stuntScore);
        StuntCoinsText.Text = ByteOrderUtil.IntToText(LevelController.ConvertStuntScoreToCoins(stuntScore));
        // Who doesn't know stunts yet would wonder at the naughts.
        DataHandler data = DataHandler.instance!;
        StuntScoresRect.Node.Active = data.GetCompletedMissionsCount() > 1 && (stuntScore > 0 || data.IsStuntsAvailable);
        RunStatistics run = Game.RuntimeStatisticsValues;
        if (MissionsAsset.Find(run.CurrentMissionIndex) is { } mission && mission.completion - 1 < mission.MissionRewards.Length)
            foreach (Structs.Value reward in run.MissionRewards)
            {
                bool isUnlock = RewardTemplate.IsUnlock(reward.Type);
                RewardTemplate.AddTo(isUnlock ? UnlocksLayout : RewardsLayout, reward, showsCharacter: true);
                if (isUnlock) UnlocksRect.Node.Active = true;
            }
        RewardsText.Node.Active = GoodJobHolder.Node.Active = true;
    }
}
