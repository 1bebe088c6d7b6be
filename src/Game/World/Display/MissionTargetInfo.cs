/*
 * Fills a plate that tells the player either that the mission is complete or what its goal is.
 * LoadTemplate fetches the prefab that belongs to a mission type, and SetTarget then fills its
 * parts. The goal comes from the current run's statistics and not from the arguments, so the run's
 * mission type and index must be set before that call. A switch on the type picks the parts to
 * write, so a template has to supply the nullable parts that its own case uses.
 */
namespace Game;

/// <summary>Shows the next target of the mission. Each type of mission has a template with the parts that it needs.</summary>
public sealed class MissionTargetInfo : Component
{
    /// <summary>
    /// LoadTemplate appends the name of the enum member, so MissionType.Run ends in
    /// "MissionType_Run". Renaming a member breaks the path to its prefab.
    /// </summary>
    private const string TemplatePath = "Prefabs/Menu/Templates/MissionTargetInfos/MissionType_";
    private const int PlateHeight = 82, LeastPlateWidth = 300, LetterWidth = 55, PlateEdges = 80;

    private static readonly Color completeColor = Color.Parse("#FBE83C");

    public UiText HeaderText = null!;
    public UiText? TargetText;
    public UiText? TargetProgressText;
    public Image? TargetImage;
    public Image? TargetFillImage;
    public Image? LetterBoxTemplateBG;
    /// <summary>The plate behind the letters.</summary>
    public UiRect? DiBan;
    public UiRect? LetterBoxTemplate;
    public UiRect? LetterBoxLayout;
    public Sprite? SilverLetterBox;
    public Sprite? GoldLetterBox;

    public static BundleLoadRequest LoadTemplate(MissionType type) =>
        ResLoadBase.LoadBundleAssetAsync(TemplatePath + type, ".prefab", bundleIndex: 0, 1);

    /// <summary>
    /// A complete mission wins over nextTarget, which only chooses between the header for the next
    /// target and the one for the goal.
    /// </summary>
    public void SetTarget(bool nextTarget, bool missionComplete)
    {
        if (missionComplete)
        {
            SetHeader(TextId.txt_mission_complete);
            HeaderText.Text = LocalizationTable.Capitals(HeaderText.Text);
            HeaderText.Color = completeColor;
            if (TargetText != null) TargetText.Text = "";
            return;
        }
        RunStatistics run = Main.instance!.RuntimeStatisticsValues;
        // With no mission in the run, or an index that finds none, the plate keeps what it showed
        // before.
        if (run.CurrentMissionType == MissionType.None || MissionsAsset.Find(run.CurrentMissionIndex) is not { } mission) return;
        SetHeader(nextTarget ? TextId.txt_next_target : ResLoad.instance!.missionsInfoAsset.GetObjectiveTextId(mission.MissionGoal));
        string target = ByteOrderUtil.IntToText(mission.GetDisplayTarget());
        if (TargetImage != null) ShowGoal(TargetImage, mission.MissionGoal);
        switch (run.CurrentMissionType)
        {
            case MissionType.Run:
                // Show also activates the label. The cases that write Text directly leave the
                // label as active or hidden as it was.
                Show(TargetText!, LocalizationTable.Format(TextId.txt_metres_arg, target));
                break;
            case MissionType.Refill_Timed:
                TargetText!.Text = target + LocalizationTable.Get(TextId.txt_seconds_short);
                break;
            case MissionType.Collect:
                Show(TargetText!, "x  " + target);
                break;
            case MissionType.Get_StuntPoints:
                Show(TargetText!, "x " + target);
                break;
            case MissionType.Collect_Letters:
                ShowLetters(mission);
                break;
            case MissionType.Grind:
                TargetText!.Text = "x" + target;
                TargetProgressText!.Text = NumberText.Of(mission.currentProgress, mission.GetDisplayTarget());
                // The cast keeps the fraction: 30 of 120 fills 0.25, where whole numbers would
                // give 0.
                BarFill.Setup(TargetFillImage!, (float)mission.currentProgress / mission.GetDisplayTarget());
                break;
        }
    }

    /// <summary>Writes the header for good: the template's own text would come back when it appears.</summary>
    private void SetHeader(TextId id)
    {
        if (HeaderText.Node.Get<LocalizationUIElement>().Live() is { } own) own.id = id;
        HeaderText.Text = LocalizationTable.Get(id);
    }

    /// <summary>Shows the player what to look for: one template serves all goals of a type.</summary>
    private static void ShowGoal(Image picture, MissionGoal goal)
    {
        // A goal without an icon of its own keeps the sprite already in the picture, which is
        // shown in either case.
        SpriteId icon = ResLoad.instance!.missionsInfoAsset.GetMissionIcon(goal);
        if (icon != SpriteId.None) picture.Sprite = ResLoad.GetImage(icon);
        picture.Node.Active = true;
    }

    private static void Show(UiText label, string text)
    {
        label.Text = text;
        label.Node.Active = true;
    }

    private void ShowLetters(Mission mission)
    {
        // This comes before the boxes are copied, so that an image inside the template passes its
        // sprite on to each copy. A completion of 0 keeps the present sprite, 1 takes silver and
        // anything higher gold.
        if (mission.completion > 0) LetterBoxTemplateBG!.Sprite = mission.completion == 1 ? SilverLetterBox : GoldLetterBox;
        string word = mission.GetCurrentTargetString();
        LetterBoxes.Show(word, LetterBoxLayout!, LetterBoxTemplate!);
        // Five letters give 55 * 5 + 80 = 355. Four would give exactly 300, so the width grows
        // without a jump from the least one.
        DiBan!.Size = new Vector2(word.Length < 5 ? LeastPlateWidth : LetterWidth * word.Length + PlateEdges, PlateHeight);
        LetterBoxLayout!.Node.Active = true;
    }
}
