/*
 * Fills the briefing of one mission and starts its run. In the main menu and the mission area,
 * init shows the selected mission by itself; SetupPanel does the same for any index it is given.
 * It writes the common texts, then opens the one block that suits the mission's type, and counts
 * on all blocks being hidden until then. ButtonStartMissionClicked takes the energy and leads into
 * the run, directly from the main menu, otherwise by loading the game state.
 */
namespace Game;

/// <summary>Tells what a mission is about before it begins. It lies in the mission area's screen, hidden until somebody asks.</summary>
public sealed partial class UiCanvas_Missions : GUIPanel
{
    public UiText missionText = null!;
    public UiText missionDescriptionText = null!;
    public UiText missionObjectiveText = null!;
    public UiText missionObjectiveDescText = null!;
    // One block for each type of mission; all are hidden in the template.
    public Node missionTypeDistance = null!;
    public UiText distanceTargetText = null!;
    public Node missionTypeTimed = null!;
    public UiText targetTimeText = null!;
    public Image targetTimeImage = null!;
    public Node missionTypeCollectItem = null!;
    public UiText collectTargetText = null!;
    public Image collectTargetImage = null!;
    public Node missionTypeCollectLetter = null!;
    public UiRect LetterBoxTemplate = null!;
    public UiRect LettersLayout = null!;
    public Node missionTypeGrind = null!;
    public UiText grindTargetText = null!;
    public Image grindTargetImage = null!;
    public UiText grindProgressText = null!;
    public Image grindProgressFillImage = null!;

    private static GameState State => Main.instance!.RuntimeStatisticsValues.GameState;
    private static MissionsInfoAsset Infos => ResLoad.instance!.missionsInfoAsset;

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads)
    {
        int selected = DataHandler.instance!.SelectedMissionIndex;
        // The "or" belongs to the pattern, so the test against -1, no selection, holds for both
        // states. In other states the texts stay as they are until SetupPanel is called.
        if (State is GameState.MainMenu or GameState.MissionArea && selected != -1) SetupPanel(selected);
    }

    /// <summary>
    /// Counts from zero: index 0 is shown as mission 1. The index must name an entry of Missions.
    /// </summary>
    public void SetupPanel(int missionIndex)
    {
        Mission mission = ResLoad.instance!.missionsAsset.Missions[missionIndex];
        missionText.Text = LocalizationTable.Format(TextId.txt_mission_arg, missionIndex + 1);
        missionDescriptionText.Text =
            mission.MissionDesc.Length > 0 ? LocalizationTable.Translate(mission.MissionDesc) : "Missing description";
        missionObjectiveText.Text = Infos.GetObjectiveText(mission.MissionGoal);
        missionObjectiveDescText.Text = LocalizationTable.Translate(mission.ObjectiveDesc);
        // Made once for the four blocks that show a number. The letters block takes its string
        // from the mission instead.
        string target = ByteOrderUtil.IntToText(mission.GetDisplayTarget());
        switch (Infos.GetMissionType(mission.MissionGoal))
        {
            case MissionType.Run:
                Show(missionTypeDistance, distanceTargetText, LocalizationTable.Format(TextId.txt_metres_arg, target));
                break;
            case MissionType.Refill_Timed:
                Show(missionTypeTimed, targetTimeText, target + LocalizationTable.Get(TextId.txt_seconds_short));
                targetTimeImage.Sprite = IconOf(mission);
                break;
            case MissionType.Collect:
                Show(missionTypeCollectItem, collectTargetText, "x" + target);
                ShowWithPicture(mission);
                break;
            case MissionType.Collect_Letters:
                // There is no single label for Show to fill here, so the block is switched on by
                // hand.
                missionTypeCollectLetter.Active = true;
                LetterBoxes.Show(mission.GetCurrentTargetString(), LettersLayout, LetterBoxTemplate);
                break;
            case MissionType.Grind:
                Show(missionTypeGrind, grindTargetText, "x" + target);
                grindTargetImage.Sprite = IconOf(mission);
                grindProgressText.Text = NumberText.Of(mission.currentProgress, mission.GetDisplayTarget());
                // The cast comes before the division: 3 of 12 gives 0.25, where whole numbers
                // would give 0 until the target is reached.
                BarFill.Setup(grindProgressFillImage, (float)mission.currentProgress / mission.GetDisplayTarget());
                break;
        }
    }

    /// <summary>
    /// Outside the mission area CanStartRun must hold; the mission area does without it.
    /// TryUseEvergy stands last in the test because it takes the energy: a start refused by the
    /// first half costs nothing.
    /// </summary>
    public void ButtonStartMissionClicked()
    {
        // Energy is spent only where a run can follow.
        if (!EventHandler.CanStartRun && State != GameState.MissionArea || !DataHandler.instance!.TryUseEvergy()) return;
        if (State == GameState.MainMenu)
        {
            StartRun(PlayMode.mission);
            return;
        }
        if (Analytics.Instance != null) Analytics.Instance.gameStartedFrom = "main_menu";
        GUIPanels.instance!.CloseGUIPanel(PanelId.UiCanvas_MissionArea, immediate: false, destroyBackground: false);
        // The play mode travels as its number, written as text, in the load's argument.
        Main.instance!.loadMenu(ByteOrderUtil.IntToText((int)PlayMode.mission), GameState.Game);
    }

    private static void Show(Node block, UiText label, string text)
    {
        block.Active = true;
        label.Text = text;
    }

    /// <summary>
    /// The icon goes by the mission's goal, not by its type.
    /// </summary>
    private static Sprite? IconOf(Mission mission) => ResLoad.GetImage(Infos.GetMissionIcon(mission.MissionGoal));

    /// <summary>The panel appears when the picture is there.</summary>
    private void ShowWithPicture(Mission mission)
    {
        // The job gets this node together with the picture. Nothing in this class switches the
        // node on again, so the panel's return depends on the job.
        Node content = ResizableContent!.Node;
        ResLoad.instance!.myJobQueue.AddJob(
            new ApplySpriteJob(ResLoad.GetImageAsync(Infos.GetMissionIcon(mission.MissionGoal)), collectTargetImage, spriteRenderer: null,
            content), afterCurrent: false);
        // Has to be set before the node goes off, so that the animator's state lasts while it is
        // hidden.
        if (content.Get<Animator>().Live() is { } animator) animator.KeepState = true;
        content.Active = false;
    }
}
