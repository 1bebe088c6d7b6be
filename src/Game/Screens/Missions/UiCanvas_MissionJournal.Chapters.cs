/*
 * Builds the mission list a chapter at a time and holds it steady while it grows. The opening run
 * of PopulateChapters makes the chapters around the selected mission, scrolls to it and starts the
 * claims. Later OnScrollChanged asks for one more chapter when the list nears an end, and
 * AddChapter and AddCell copy the templates and enter each new cell in the cells array.
 * OnScrollChanged locks the list, so a filling that has begun to load must end in EndPopulation,
 * which frees it.
 */
namespace Game;

// Chapters are made when the player comes near them.
public sealed partial class UiCanvas_MissionJournal
{
    /// <summary>
    /// The chapters at opening are the one before the selected mission's, its own and the next: for
    /// index 34 these are 2, 3 and 4.
    /// </summary>
    private const int MissionsPerChapter = 10, ChaptersAtOpen = 3, ManyClaims = 30;
    private const float NearTop = 0.9f, NearBottom = 0.1f;

    /// <summary>A place for each mission, empty until its chapter is made.</summary>
    private MissionElementTemplate?[] cells = [];
    private int createdCellCount;
    /// <summary>
    /// The made chapters form one unbroken run, and this is the next one above it: 5 when 2 to 4
    /// are made, while nextChapterBelow is 1.
    /// </summary>
    private int nextChapterAbove;
    /// <summary>
    /// Starts at 0 when the list opens at its lowest chapters, although chapter 0 is then made. So
    /// OnScrollChanged asks CellOf(0), not this, whether the bottom is reached.
    /// </summary>
    private int nextChapterBelow;
    private RoutineHandle populateRoutine;

    // While a chapter is added the list stands still. Then it goes on as it moved.
    private float savedScrollVelocity;
    private float selectedCellY;

    /// <summary>Only whole chapters are shown.</summary>
    private int ChapterCount => missions.Length / MissionsPerChapter;

    /// <summary>
    /// The cast turns a negative index into a huge one, so -1 fails the same comparison as an index
    /// past the end. Null can also mean that the mission's chapter is not made yet.
    /// </summary>
    private MissionElementTemplate? CellOf(int mission) => (uint)mission < (uint)cells.Length ? cells[mission] : null;

    private IEnumerator<Wait> PopulateChapters(bool init, int chaptersToPopulate, bool forward)
    {
        if (createdCellCount >= missions.Length) yield break;
        scrollView.Limit = ScrollLimit.Clamped;
        BundleLoadRequest load = ResLoadBase.LoadBundleAssetAsync("Prefabs/Menu/Templates/ChapterTemplate", ".prefab", bundleIndex: 0, 1);
        while (!load.IsDone) yield return Wait.NextFrame;
        if (load.AssetTransform.Live()?.Get<ChapterTemplate>().Live() is not { } template)
        {
            // The counters have not moved, so a later scroll event can ask for the same chapter
            // again.
            EndPopulation(restoreVelocity: false);
            yield break;
        }
        for (; chaptersToPopulate > 0; chaptersToPopulate--)
        {
            int chapter = forward ? nextChapterAbove++ : nextChapterBelow--;
            if (chapter < 0 || chapter >= ChapterCount) break;
            AddChapter(template, chapter, onTop: forward);
        }
        if (init)
        {
            // Scrolling, claiming and animating look up cells, so they wait until the loop has
            // made them.
            ScrollToCell(selectedIndex);
            if (currentIndex < completedCount) claimRoutine = Routines.Shared.Run(ClaimSequence());
            MissionsLayout.Node.Parent!.Parent!.Get<UiRect>()!.AnchoredPosition = Vector2.Zero;
            PlayCellAnimation(selectedIndex, CellAnimationKind.ActivateCell);
        }
        else if (!forward && CellOf(selectedIndex).Live() is { } selected)
            MissionsLayout.Node.Position -= new Vector3(0, selected.Node.Position.Y - selectedCellY, 0);
        EndPopulation(restoreVelocity: !init);
    }

    private void AddChapter(ChapterTemplate template, int number, bool onTop)
    {
        ChapterTemplate chapter = template.Node.Copy(MissionsLayout.Node).Get<ChapterTemplate>()!;
        if (onTop) chapter.Node.SiblingIndex = 0;
        for (int i = 0; i < MissionsPerChapter; i++) AddCell(chapter, number * MissionsPerChapter + i);
        chapter.ReCalcYourself();
    }

    private void AddCell(ChapterTemplate chapter, int mission)
    {
        (GlobalType reward, int value, bool large) = FindReward(missions[mission]);
        Node copy = (large ? MissionElementLarge : MissionElementDefault).Node.Copy(chapter.MissionElementsLayout.Node);
        // Higher missions stand above lower ones.
        copy.SiblingIndex = 0;
        MissionElementTemplate cell = copy.Get<MissionElementTemplate>()!;
        (cell.parentChapter, cell.missionIndex, cell.largeElement) = (chapter, mission, large);
        (cell.rewardType, cell.rewardValue) = (reward, value);
        cell.MissionButton.SetArg1(ByteOrderUtil.IntToText(mission));
        WriteTexts(cell);
        cells[mission] = cell;
        createdCellCount++;
        // With mission 12 selected and 34 current, 12 is Selected, 33 Claimed, 34 Reached and 35
        // Default. If 34 is also the selected one, it is ReachedAndSelected.
        SetCellState(cell, mission == selectedIndex
                ? mission == currentIndex ? MissionCellState.ReachedAndSelected : MissionCellState.Selected
                : mission < currentIndex ? MissionCellState.Claimed
                : mission == currentIndex ? MissionCellState.Reached : MissionCellState.Default, keepReward: false);
        copy.Active = true;
    }

    private void EndPopulation(bool restoreVelocity)
    {
        scrollView.Vertical = scrollView.Enabled = true;
        scrollView.Limit = ScrollLimit.Elastic;
        if (restoreVelocity) scrollView.Velocity = savedScrollVelocity;
    }

    private void OnScrollChanged(float position)
    {
        if (populateRoutine.IsRunning || IsClaiming) return;
        bool forward = position > NearTop && nextChapterAbove < ChapterCount;
        if (!forward && (position >= NearBottom || CellOf(0) != null)) return;
        // The speed has to be read before it is set to zero.
        savedScrollVelocity = scrollView.Velocity;
        scrollView.Velocity = 0;
        scrollView.Vertical = scrollView.Enabled = false;
        // A chapter added below can shift the others. PopulateChapters takes the shift back: if
        // the cell was at 400 and is then at 1600, the layout moves by -1200.
        selectedCellY = CellOf(selectedIndex).Live()?.Node.Position.Y ?? 0;
        populateRoutine = Routines.Shared.Run(PopulateChapters(init: false, 1, forward));
    }

    /// <summary>Brings the mission to the height at which the list hangs.</summary>
    private void ScrollToCell(int mission)
    {
        MissionElementTemplate? cell = CellOf(Math.Min(mission, missions.Length - 1));
        if (cell == null) cell = CellOf(createdCellCount);
        if (cell == null) return;
        Node view = scrollView.Node;
        Vector3 place = cell.Node.Position - new Vector3(0, cell.Node.Get<UiRect>()!.SizeDelta.Y, 0);
        // Both points are taken into the view's space. With the layout at 500 and the place at
        // 2000, the list is set to -1500.
        Vector3 way = view.PointToLocal(MissionsLayout.Node.Position) - view.PointToLocal(place);
        MissionsLayout.AnchoredPosition = new Vector2(way.X, way.Y);
    }
}
