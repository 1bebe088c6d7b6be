namespace Game;

/// <summary>Ten missions of the journal.</summary>
public sealed partial class ChapterTemplate : Component
{
    public UiText ChapterNumberText = null!;
    public UiRect MissionElementsLayout = null!;

    /// <summary>Gives the chapter the height of its missions.</summary>
    public void ReCalcYourself() => NotYet.Say();
}
