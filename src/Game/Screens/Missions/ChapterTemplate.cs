namespace Game;

/// <summary>Ten missions of the journal.</summary>
public sealed class ChapterTemplate : Component
{
    public UiText ChapterNumberText = null!;
    public UiRect MissionElementsLayout = null!;

    /// <summary>Gives the chapter the height of its missions.</summary>
    public void ReCalcYourself()
    {
        LayoutItem item = Node.Get<LayoutItem>()!;
        item.Preferred = item.Preferred with { Y = MissionElementsLayout.Size.Y };
    }
}
