namespace Game;

/// <summary>
/// All missions, the first one at the bottom, in chapters of ten. Here the player takes what the missions that he has completed
/// bring, one after another, and chooses the one to play.
/// </summary>
/// <remarks>
/// Cells: how a mission looks.<br/>
/// Chapters: makes chapters when the player comes near them, and scrolls.<br/>
/// Choice: taps on missions, and the way home.<br/>
/// Claims: claims completed missions and shows what they bring.
/// </remarks>
public sealed partial class UiCanvas_MissionJournal : GUIPanel, IRewardGiver
{
    /// <summary>Chapters are its children.</summary>
    public UiRect MissionsLayout = null!;
    public ScrollView scrollView = null!;

    private Mission[] missions = [];
    private int completedCount;
    private int claimedAtOpen;
    /// <summary>The next mission to claim or to play.</summary>
    private int currentIndex;
    private int selectedIndex;

    private static DataHandler Data => DataHandler.instance!;
    private static ResLoad Loader => ResLoad.instance!;
    private static GUIPanels Panels => GUIPanels.instance!;

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads)
    {
        UIController.instance!.EnableDisableTopBarBackground(ignored: true, closeButton: true);
        missions = Loader.missionsAsset.Missions;
        cells = new MissionElementTemplate?[missions.Length];
        completedCount = Data.GetCompletedMissionsCount();
        currentIndex = claimedAtOpen = Data.GetClaimedMissionsCount();
        selectedIndex = currentIndex == completedCount ? Data.SelectedMissionIndex : currentIndex;

        int chapter = selectedIndex / MissionsPerChapter;
        nextChapterAbove = Math.Max(chapter - 1, 0);
        nextChapterBelow = Math.Max(chapter - 2, 0);
        // Many claims in a row run through many chapters.
        int chapters = completedCount - currentIndex > ManyClaims ? completedCount / MissionsPerChapter + 1 : ChaptersAtOpen;
        populateRoutine = Routines.Shared.Run(PopulateChapters(init: true, chapters, forward: true));
    }

    public override void show()
    {
        UIController.instance!.ShowCoinsAndEnergy();
        scrollView.Changed += OnScrollChanged;
        ShowAdverts("MissionJournal");
    }

    /// <summary>The language may be another one.</summary>
    public override void updateUI(PanelUpdateKind kind)
    {
        if (kind != PanelUpdateKind.Everything) return;
        foreach (MissionElementTemplate? cell in cells)
            if (cell != null) WriteTexts(cell);
    }

    public override void OnCloseStarted()
    {
        Routines.Shared.Kill(populateRoutine);
        Routines.Shared.Kill(claimRoutine);
        KeldaSdk.Instance.HideBanner();
    }

    public override void OnPanelDestroyed() =>
        UIController.instance.Live()?.EnableDisableTopBarBackground(ignored: false, closeButton: false);
}
