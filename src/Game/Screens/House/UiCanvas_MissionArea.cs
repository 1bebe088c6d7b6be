namespace Game;

/// <summary>What the next repair of the house needs, below the view of the house.</summary>
public sealed class UiCanvas_MissionArea : GUIPanel
{
    private const int MostRows = 5;

    public StampCard StampCard = null!;
    /// <summary>Has no effect.</summary>
    public UiRect? BackButton;
    /// <summary>Its parent is there only while something is left to repair.</summary>
    public Node ResourcesHolder = null!;
    public Node ResourceTemplate = null!;
    public UiRect FixButton = null!;
    /// <summary>In place of the fix button while the repair can't be bought yet. Leads to the next mission's story.</summary>
    public UiRect CollectMoreButton = null!;
    /// <summary>Beside the fix button. Leads to the next mission's story as well.</summary>
    public UiRect BriefingButton = null!;
    public UiRect MissionCheckmark = null!;
    public UiText LevelText = null!;
    public UiText DescriptionText = null!;
    public UiText CompleteMissionText = null!;
    public UiCanvas_Missions Briefing = null!;
    /// <summary>In place of the costs when all is repaired.</summary>
    public Node StoryEnd = null!;

    private Node[]? resourceRows;

    private static DataHandler Data => DataHandler.instance!;

    public override IEnumerator<Wait> Prepare() => MissionFixes.Load();

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads)
    {
        MissionFixes.Open().CheckRepairables(animateNew: false, disappearing: null);
        UpdateResourceView();
    }

    public override void updateUI(PanelUpdateKind kind)
    {
        if (kind == PanelUpdateKind.Everything) UpdateResourceView();
    }

    public void UpdateResourceView()
    {
        int done = Data.GetMissionFixedDoneCount();
        RepairableLevel[] levels = ResLoad.instance!.MissionFixesAsset.RepairableLevels;
        ResourcesHolder.Parent!.Active = done < levels.Length;
        StoryEnd.Active = done >= levels.Length;
        int index = Math.Min(done, levels.Length - 1);
        RepairableLevel level = levels[index];

        resourceRows ??= Enumerable.Range(0, MostRows).Select(_ => ResourceTemplate.Copy(ResourceTemplate.Parent)).ToArray();
        for (int i = 0; i < MostRows; i++)
        {
            resourceRows[i].Active = i < level.Costs.Length;
            if (i < level.Costs.Length) Fill(resourceRows[i], level.Costs[i]);
        }
        ResourceTemplate.Active = false;

        bool canFix = Data.CanAffordNextRepairable, hasMissions = canFix || Data.GetCompletedMissionsCount() >= level.missionsRequired;
        FixButton.Node.Active = BriefingButton.Node.Active = canFix;
        CollectMoreButton.Node.Active = !canFix;
        MissionCheckmark.Node.Active = hasMissions;
        // Once all is repaired nobody needs resources.
        LabelOf(CollectMoreButton.Node).Text =
            Capitals(hasMissions && done < levels.Length ? TextId.txt_collect_resources : TextId.txt_next_mission);
        CompleteMissionText.Text = LocalizationTable.Format(TextId.txt_complete_mission_arg, level.missionsRequired);
        DescriptionText.Text = Capitals(level.description);
        LevelText.Text = LocalizationTable.Format(TextId.txt_house_level_arg, index + 1);
    }

    /// <summary>Has no effect: the action that calls it belongs to the older screen.</summary>
    public void StampCardVisible(bool visible, bool newStamp) { }

    /// <summary>Tells what the next mission, which brings resources, is about.</summary>
    public void BriefingClicked()
    {
        Part(Briefing).Show(true);
        Briefing.init(args: null, linkedLoads: null);
    }

    public void StampsClicked()
    {
        Part(StampCard).Show(true);
        StampCard.FillCard(false);
    }

    /// <summary>Closes what lies over the costs. False when nothing does.</summary>
    public bool PutAway()
    {
        bool any = Part(Briefing).IsShown || Part(StampCard).IsShown;
        Part(Briefing).Show(false);
        Part(StampCard).Show(false);
        return any;
    }

    /// <summary>A row's children are the picture, the amount, the tick, and the button that buys what is missing.</summary>
    private static void Fill(Node row, Structs.Value cost)
    {
        int have = Data.GetResourceAmount(cost.Type), missing = cost.Amount - have;
        bool isShort = missing > 0;
        row.Child(0).Get<Image>()!.Sprite = ResLoad.GetImageWithGlobalType(cost.Type);
        row.Child(1).Get<UiText>()!.Text = InRed(ByteOrderUtil.IntToText(have), isShort) + "/" + ByteOrderUtil.IntToText(cost.Amount);
        row.Child(2).Active = !isShort;
        Node buy = row.Child(3);
        buy.Active = isShort;
        if (!isShort) return;
        int price = ResLoad.instance!.generalConfigsAsset.ResourceBaseCost * missing;
        InputListener button = buy.Get<InputListener>()!;
        button.SetArg1(ByteOrderUtil.IntToText((int)cost.Type));
        button.Enabled = true;
        LabelOf(buy).Text = InRed(ByteOrderUtil.IntToText(price), Data.CurrentCoinAmount < price);
    }

    private static FadingPart Part(Component root) => root.Node.Get<FadingPart>()!;
    private static string InRed(string text, bool red) => red ? "<color=#FF0000>" + text + "</color>" : text;
    private static string Capitals(TextId text) => LocalizationTable.Capitals(LocalizationTable.Get(text));
    private static UiText LabelOf(Node button) => button.GetBelow<UiText>(inactive: true)!;
}
