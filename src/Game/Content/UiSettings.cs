namespace Game;

/// <summary>Seconds.</summary>
public struct UiSettings
{
    public float MenuLoadingScreenFadeDuration;
    public float MissionWinFlashOnDuration;
    public float MissionWinFlashOffDuration;
    public float TutorialInputDisableTime;
    public float MinimumPanelDisplayTime;
}
