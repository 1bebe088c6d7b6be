/*
 * Shows the stars reached in the current mission, together with either the next target or the sign
 * that the mission is won. init chooses between the two from the mission's completionCount, and
 * MissionCompleted switches a panel already on show over to the won view. OnFrame closes the panel
 * after VisibleDuration unless it was opened with keepOpen.
 */
namespace Game;

/// <summary>A target of the mission has been reached: shows its star and what comes next, or that the mission is won.</summary>
public sealed class UiCanvas_MissionTargetReched : GUIPanel
{
    public float VisibleDuration;
    public UiRect MissionInfoHolder = null!;
    // One for each target.
    public ClipPlayer[] StarAnimations = [];
    public UiRect[] EmptyStars = [];
    public UiRect[] FullStars = [];
    public UiText YouWinText = null!;
    public Node LevelUpText = null!;
    public Node StarsHolder = null!;
    public Node Bg = null!;
    public Node BgImageAndFitter = null!;

    private bool keepOpen;
    private float visibleTime;

    private StarRow Stars => new(EmptyStars, FullStars, StarAnimations);
    private static UiCanvas_GamePlay? Display => GUIPanels.instance!.GetInstance<UiCanvas_GamePlay>();

    /// <summary>
    /// The order is a contract with init, which reads keepOpen from the first place and
    /// missionComplete from the second.
    /// </summary>
    public static object?[] GetArgs(bool keepOpen, bool missionComplete) => [keepOpen, missionComplete];

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads)
    {
        keepOpen = args is [true, ..];
        // A mission that cannot be found counts as 0 stars; the star row is still set, but nothing
        // below is.
        int stars = MissionsAsset.Find(Main.instance!.RuntimeStatisticsValues.CurrentMissionIndex)?.completionCount ?? 0;
        Stars.Reach(stars);
        Display.Live()?.InitStar();
        if (stars < 1) return;

        bool won = stars >= StarRow.Count;
        StarsHolder.Active = Bg.Active = BgImageAndFitter.Get<Image>()!.Enabled = won;
        LevelUpText.Active = !won;
        // Three and anything above share one sound.
        SoundEffectId count = stars switch { 1 => SoundEffectId.One, 2 => SoundEffectId.Two, _ => SoundEffectId.Three };
        AudioSystem.instance!.playEffectClip(count, force: true);
        // The next target needs a second linked load with a live asset; without it the star and
        // LevelUpText appear alone.
        if (won) YouWinText.Node.Active = true;
        else if (linkedLoads is [_, var load, ..] && load.AssetTransform.Live() is Node template)
            ShowNextTarget(template, missionComplete: args is [_, true, ..]);
    }

    /// <summary>Shows that the mission is won when the last target was reached while the one before is still on show.</summary>
    public void MissionCompleted()
    {
        Stars.Complete();
        Display.Live()?.MissionComplete();
        LevelUpText.Active = false;
        YouWinText.Node.Active = true;
        // Starts the time again, so the won view gets a full VisibleDuration however long the
        // panel has been open.
        visibleTime = 0;
    }

    protected override void OnFrame()
    {
        // Without the check of isClosing, Close would be called again in each frame of the
        // closing.
        if (keepOpen || isClosing) return;
        visibleTime += Time.Delta;
        if (visibleTime >= VisibleDuration) Close(immediate: false, destroyBackground: false);
    }

    private void ShowNextTarget(Node template, bool missionComplete)
    {
        // The copy is filled before it is switched on. It must have a child with the name used
        // below, which is moved to suit this panel.
        Node copy = template.Copy(MissionInfoHolder.Node);
        MissionTargetInfo info = copy.Get<MissionTargetInfo>()!;
        info.SetTarget(nextTarget: true, missionComplete);
        copy.Active = true;
        info.HeaderText.Node.Active = false;
        copy.Child("DiBan")!.Get<UiRect>()!.AnchoredPosition = new Vector2(0, 210);
    }
}
