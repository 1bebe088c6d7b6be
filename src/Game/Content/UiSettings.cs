namespace Game;

/// <summary>Times of the interface, in seconds.</summary>
public struct UiSettings
{
    public float MenuLoadingScreenFadeDuration;
    public float MissionWinFlashOnDuration;
    public float MissionWinFlashOffDuration;
    public float TutorialInputDisableTime;
    public float MinimumPanelDisplayTime;
}
