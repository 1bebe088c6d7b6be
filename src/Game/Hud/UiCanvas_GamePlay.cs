namespace Game;

public sealed partial class UiCanvas_GamePlay : GUIPanel
{
    public StuntThreshold[] stuntThresholds = [];

    public long FreeRunCheckpointDistance => NotYet.Answer<long>(default);

    public void SetupMissionBar(MissionType type, Sprite? icon) => NotYet.Say();
    public void UpdateBarFill(EnergyType type, float current, float max) => NotYet.Say();
    public void UpdateTargetText(int collected, int target) => NotYet.Say();
    public void UpdateStuntPointsText(int done, int target) => NotYet.Say();
    public void UpdateStuntPointsValueAndUi(bool updateUi) => NotYet.Say();
    public void UpdateRefillTimeLeftText(int secondsLeft) => NotYet.Say();
    public void SetupLetters() => NotYet.Say();
    public void UpdateCollectedLetters(string collected) => NotYet.Say();
    public void UpdateFreeRunTarget(int distance) => NotYet.Say();
    public void UpdateFreeRunTarget(long distance) => NotYet.Say();
    public void FreeRunCheckpointSpawned() => NotYet.Say();
    public void FreeRunCheckpointReached() => NotYet.Say();
    public void InitStar() => NotYet.Say();
    public void MissionComplete() => NotYet.Say();
    public Node? AddPowerUpIndicator(SpriteId icon) => NotYet.Answer<Node?>(null);
    public void SetFlashColor(Color color) => NotYet.Say();
    public void FlyObjectToPosition(Node objectToFly, UiRect targetRect, bool allowChangingParent, bool viewportPosition,
        Vector3 startPositionOffset, float startPositionOffsetDuration, FlightCurveType flightCurve, bool useDummyObject,
        bool destroyAtEnd) =>
        NotYet.Say();

    public void ShowRewardQueueItem(RewardQueueItem item) => NotYet.Say();
    public void ShowDailyMissionRewards(int dailyMissionIndex) => NotYet.Say();
    public void ShowNearMissScore(int points) => NotYet.Say();
    public void StuntStarted(float timing, StuntType stuntType, Stunt stunt) => NotYet.Say();
    public void UpdateStuntView(float timing) => NotYet.Say();
    public void UpdateStuntViewFinal(float timing, Stunt stunt) => NotYet.Say();
    public int GetStuntIndex(float timing) => NotYet.Answer(0);
    public int GetStuntScore(float timing, StuntType stuntType) => NotYet.Answer(0);

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads) => NotYet.Say();
    public override void show() => NotYet.Say();
    public override void updateUI(PanelUpdateKind kind) => NotYet.Say();
    public override void OnCloseStarted() => NotYet.Say();
    public override void OnPanelDestroyed() => NotYet.Say();
    public override void OnCloseAnimationDone() => NotYet.Say();
}
