namespace Game;

/// <summary>One mission in the journal.</summary>
public sealed class MissionElementTemplate : Component
{
    public Image SelectedGlow = null!;
    /// <summary>Its first argument is the mission's index.</summary>
    public InputListener MissionButton = null!;
    public Image BGImage = null!;
    public Image MissionBan = null!;
    public Image MissionNumberBGImage = null!;
    public UiText MissionNumberText = null!;
    public Image? MissionClaimedImage;
    public UiText MissionDescText = null!;
    /// <summary>Its children are the three stars.</summary>
    public Node StarsLayout = null!;
    public Image? RewardImage;
    public UiText? RewardText;
    public UiText? RewardInfoText;
    public Node? RewardGlow;
    public ClipPlayer? RewardAnimation;
    public ClipPlayer CurrentElementAnimation = null!;

    public int missionIndex { get; set; }
    /// <summary>The mission opens a new place.</summary>
    public bool largeElement { get; set; }
    public GlobalType rewardType { get; set; }
    /// <summary>An amount, a site or a character.</summary>
    public int rewardValue { get; set; }
    public ChapterTemplate parentChapter { get; set; } = null!;
    /// <summary>The reward is shown elsewhere.</summary>
    public bool skipReward { get; set; }
}
