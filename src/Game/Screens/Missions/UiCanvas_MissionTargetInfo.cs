/*
 * Shows the title and target of a run for a moment and then closes itself. The init method sets
 * the title and the stars from the run's statistics and starts LoadInfo, which loads the template
 * for the mission type, fills it in and shows it. When the time is over, LoadInfo closes the panel
 * and has UiCanvas_GamePlay set up its star. MissionType.None means a free run, with its own title
 * and header.
 */
namespace Game;

/// <summary>Says at the start of a run what it is about, and makes room for the run's own signs.</summary>
public sealed class UiCanvas_MissionTargetInfo : GUIPanel
{
    private const float ShownTime = 1;
    private const int ReachedStar = 1;
    private static readonly Vector2 freeRunTitle = new(0, -498.7f);

    public UiText MissionNumberText = null!;
    public UiRect MissionInfoHolder = null!;
    /// <summary>A picture for each target.</summary>
    public Node Stars = null!;
    /// <summary>Shown in a free run only.</summary>
    public Node Frage = null!;
    /// <summary>The second one is that of a reached target.</summary>
    public Sprite[] StarImg = [];

    /// <summary>
    /// Set by init before LoadInfo starts, which picks the template and the text by it.
    /// </summary>
    private MissionType missionType;
    private RoutineHandle loadRoutine;

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads)
    {
        RunStatistics run = Main.instance!.RuntimeStatisticsValues;
        missionType = run.CurrentMissionType;
        // The saved index counts from zero, so 34 gives mission 35 in the title.
        if (missionType != MissionType.None)
            MissionNumberText.Text = LocalizationTable.Format(TextId.txt_mission_arg,
                ByteOrderUtil.IntToText(DataHandler.instance!.SelectedMissionIndex + 1)) + ":";
        else
        {
            MissionNumberText.Text = LocalizationTable.Get(TextId.txt_free_run);
            MissionNumberText.Node.Get<UiRect>()!.AnchoredPosition = freeRunTitle;
            Stars.Active = false;
            Frage.Active = true;
        }
        loadRoutine = Routines.Shared.Run(LoadInfo());
        int reached = MissionsAsset.Find(run.CurrentMissionIndex)?.completionCount ?? 0;
        // Bounded by the pictures as well: a completionCount of 5 with three pictures changes
        // three. A mission that is not found counts as 0.
        for (int i = 0; i < reached && i < Stars.ChildCount; i++) Stars.Child(i).Get<Image>()!.Sprite = StarImg[ReachedStar];
    }

    public override void OnCloseStarted()
    {
        Routines.Shared.Kill(loadRoutine);
        loadRoutine = default;
    }

    internal IEnumerator<Wait> LoadInfo()
    {
        BundleLoadRequest load = MissionTargetInfo.LoadTemplate(missionType);
        while (!load.IsDone) yield return Wait.NextFrame;
        if (load.AssetTransform.Live() is not Node template)
        {
            // Without a template there is nothing to read, so the panel goes at once and skips the
            // waiting time.
            Close(immediate: true, destroyBackground: false);
            yield break;
        }
        Node copy = template.Copy(MissionInfoHolder.Node);
        copy.LocalPosition = Vector3.Zero;
        if (copy.Get<MissionTargetInfo>().Live() is not { } info) yield break;
        if (missionType != MissionType.None) info.SetTarget(nextTarget: false, missionComplete: false);
        else if (!ResLoad.instance!.generalConfigsAsset.IsFlagEnabled(GeneralConfigFlags.MissionEnergyDisabled)
            && info.HeaderText.Node.Get<LocalizationUIElement>().Live() is { } header)
        {
            // The new id has to be set before refresh, which then puts its text in the header.
            header.id = TextId.txt_collect_energy_in_free_run;
            header.refresh(force: true);
        }
        // Shown only now, so the player does not see the template's text before it is filled in.
        copy.Active = true;
        yield return Wait.Seconds(ShownTime);
        // On the way to another place the picture is black: the player reads his target while he lands there.
        if (Main.instance!.RuntimeStatisticsValues.levelStartType == LevelStartType.TeleportToTargetSite)
            while (LevelController.instance.Live() is { HasArrived: false }) yield return Wait.NextFrame;
        Close(immediate: false, destroyBackground: false);
        // No yield stands between Close and this call, so it still runs in the same step even if
        // closing kills this routine.
        GUIPanels.instance!.GetInstance<UiCanvas_GamePlay>().Live()?.InitStar();
    }
}
