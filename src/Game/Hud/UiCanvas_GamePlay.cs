namespace Game;

public sealed partial class UiCanvas_GamePlay : GUIPanel
{
    // What the runner collects flies to one of these.
    public Image MissionRefillTimedBarIcon = null!;
    public Image MissionCollectTargetIcon = null!;
    public UiRect LetterBoxesLayout = null!;
    public UiText FreeRunTargetsReachedText = null!;
    /// <summary>How the timing of a stunt is judged, from the lowest value on.</summary>
    public StuntThreshold[] stuntThresholds = [];

    /// <summary>The slider of a stunt rests at its final place until the runner clears this.</summary>
    public bool stuntViewFinalized { get; set; }
    /// <summary>The player had all his energy at the last look: this run brings none.</summary>
    public bool energyMaxed { get; private set; } = true;
    /// <summary>How far it is to the next energy.</summary>
    public long FreeRunCheckpointDistance => NotYet.Answer(0L);

    public void SetupMissionBar(MissionType type, Sprite? icon) => NotYet.Say();
    /// <summary>A value of 0 stands for the energy's own.</summary>
    public void UpdateBarFill(EnergyType type, float current, float max) => NotYet.Say();
    public void UpdateTargetText(int collected, int target) => NotYet.Say();
    public void UpdateStuntPointsText(int done, int target) => NotYet.Say();
    public void UpdateStuntPointsValueAndUi(bool updateUi) => NotYet.Say();
    public void UpdateRefillTimeLeftText(int secondsLeft) => NotYet.Say();
    public void SetupLetters() => NotYet.Say();
    public void UpdateCollectedLetters(string collected) => NotYet.Say();
    /// <summary>For free runs that bring no energy: shows the distance.</summary>
    public void UpdateFreeRunTarget(int distance) => NotYet.Say();
    /// <summary>For free runs that bring energy: fills the bar up to the next one.</summary>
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
}
