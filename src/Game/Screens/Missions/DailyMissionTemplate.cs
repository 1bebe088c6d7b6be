/*
 * Holds the references to the arrows, icon, texts, progress bar and marks of one row; it has no
 * logic, so its user sets them all.
 */
namespace Game;

/// <summary>A row of the daily missions.</summary>
public sealed class DailyMissionTemplate : Component
{
    public UiRect EasyIndicatorArrow = null!;
    public UiRect MediumIndicatorArrow = null!;
    public UiRect HardIndicatorArrow = null!;
    public Image MissionIcon = null!;
    public UiText MissionDescriptionText = null!;
    public Image MissionProgressFillImage = null!;
    public UiText MissionProgressText = null!;
    public UiRect CancelMissionImage = null!;
    public UiRect MissionDoneImage = null!;
}
