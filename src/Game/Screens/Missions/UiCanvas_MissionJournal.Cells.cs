/*
 * Draws the journal's cells. SetCellState is the way in for looks: a mission to come goes through
 * ShowToCome alone, while the others first get stars and a background and then end in ShowClaimed
 * or ShowOpen. WriteTexts and PlayCellAnimation work beside it on wording and movement. The cell's
 * missionIndex, largeElement, rewardType and rewardValue steer the branches, so they must be set
 * beforehand. Showing a cell as selected also changes the player's chosen mission, and pictures of
 * sites and chests arrive later through the job queue.
 */
namespace Game;

// How a mission looks. Those that open a new place are large and show it.
public sealed partial class UiCanvas_MissionJournal
{
    private const int StarCount = 3;

    private static readonly Color openNumberColor = new(0, 1, 0, 1);

    public UiRect MissionElementDefault = null!;
    public UiRect MissionElementLarge = null!;
    /// <summary>The colour of a star that the player has.</summary>
    public Color StarColor;
    // Pictures behind a mission: one to come, one that is done or brings a chest, and the next one.
    public Sprite PurpleRewardImage = null!;
    public Sprite GreenRewardImage = null!;
    public Sprite OrangeRewardImage = null!;
    public Sprite MissionBanImg = null!;
    public Sprite MissionCompleteImg = null!;
    /// <summary>
    /// Indexed by the kind's number, so the clips must stand in the order of the enum.
    /// </summary>
    [IndexedBy(typeof(CellAnimationKind))] public CellAnimations[] defaultTemplateClips = [];
    [IndexedBy(typeof(CellAnimationKind))] public CellAnimations[] largeTemplateClips = [];
    /// <summary>For the texts of a mission that is done, and of the next one.</summary>
    public Material[] TextPro = [];

    /// <summary>What a mission is shown with: the last place that it opens, else the last thing that it brings when reached.</summary>
    private static (GlobalType Type, int Value, bool IsSite) FindReward(Mission mission)
    {
        (GlobalType Type, int Value, bool IsSite) found = default;
        foreach (Mission.Rewards rewards in mission.MissionReachedRewards)
            foreach (Mission.Reward reward in rewards.TargetRewards)
            {
                bool isSite = reward.RewardType == GlobalType.Reward_UnlockSite;
                // A site replaces whatever was found, and anything else only a non-site. Coins,
                // site 2, chest gives site 2; coins, chest gives the chest. With no rewards the
                // default stays.
                if (isSite || !found.IsSite) found = (reward.RewardType, reward.RewardValue, isSite);
            }
        return found;
    }

    internal void SetCellState(MissionElementTemplate? cell, MissionCellState state, bool keepReward)
    {
        // A missing cell or a value beyond the enum's last state changes nothing.
        if (cell == null || state > MissionCellState.ReachedAndSelected) return;
        Mission mission = missions[cell.missionIndex];
        if (state == MissionCellState.Default)
        {
            ShowToCome(cell);
            return;
        }
        ShowStars(cell, mission.completion);
        bool isNext = state is MissionCellState.Reached or MissionCellState.ReachedAndSelected;
        // Selected alone does not count as next, so such a mission keeps the look of a done one
        // here, though ShowOpen still makes it glow.
        cell.MissionBan.Sprite = isNext ? MissionBanImg : MissionCompleteImg;
        if (cell.largeElement) ShowSite(cell);
        else
        {
            cell.BGImage.Sprite = isNext ? OrangeRewardImage : GreenRewardImage;
            cell.MissionNumberText.Material = cell.MissionDescText.Material = TextPro[isNext ? 1 : 0];
        }
        if (state == MissionCellState.Claimed) ShowClaimed(cell);
        else ShowOpen(cell, state, keepReward);
    }

    /// <summary>Writes the texts of the mission and of its chapter.</summary>
    private void WriteTexts(MissionElementTemplate cell)
    {
        int mission = cell.missionIndex;
        // Indexes start at 0 and the shown numbers at 1: with ten missions to a chapter, index 10
        // gives chapter 2, mission 11.
        cell.parentChapter.ChapterNumberText.Text = LocalizationTable.Format(TextId.txt_chapter, mission / MissionsPerChapter + 1);
        cell.MissionNumberText.Text = LocalizationTable.Format(TextId.txt_mission_arg, mission + 1);
        cell.MissionDescText.Text = Loader.missionsInfoAsset.GetObjectiveText(missions[mission].MissionGoal);
        // Only large cells go on, as rewardValue is read as a site here; their two reward texts
        // must exist.
        if (!cell.largeElement) return;
        cell.RewardText!.Text = Loader.themeInfoAsset.GetSiteNameText((Site)cell.rewardValue);
        cell.RewardInfoText!.Text = LocalizationTable.Format(TextId.txt_unlock_location, cell.RewardText.Text);
    }

    /// <summary>Plays a clip on the mission and answers how long it lasts.</summary>
    internal float PlayCellAnimation(int missionIndex, CellAnimationKind kind)
    {
        // Without a live cell nothing plays and the length is 0, so a caller that waits for it
        // goes straight on.
        if (CellOf(missionIndex).Live() is not { } cell) return 0;
        ClipPlayer player = cell.CurrentElementAnimation;
        player.Clip = (cell.largeElement ? largeTemplateClips : defaultTemplateClips)[(int)kind].cellAnimationClip;
        player.Play();
        return (float)player.Duration;
    }

    private static void ShowClaimed(MissionElementTemplate cell)
    {
        ResetCell(cell);
        cell.MissionClaimedImage.Live()?.Node.Active = !cell.largeElement;
        if (cell.largeElement) cell.BGImage.Color = Color.White;
    }

    private void ShowOpen(MissionElementTemplate cell, MissionCellState state, bool keepReward)
    {
        // Only Selected, Reached and ReachedAndSelected get here, so everything but plain Reached
        // is selected.
        bool isSelected = state != MissionCellState.Reached;
        cell.SelectedGlow.Enabled = isSelected;
        cell.MissionNumberBGImage.Color = openNumberColor;
        cell.Node.Active = true;
        // A large cell's picture is its site, which ShowSite has already set, so keepReward
        // matters only for small ones.
        if (!keepReward && !cell.largeElement) HideReward(cell);
        if (!isSelected) return;
        cell.SelectedGlow.Color = Color.White;
        // Drawing has a lasting effect here: the mission becomes the chosen one in the journal and
        // in the player's data alike, so the two stay equal.
        selectedIndex = Data.SelectedMissionIndex = cell.missionIndex;
    }

    private void ShowToCome(MissionElementTemplate cell)
    {
        ResetCell(cell);
        if (cell.largeElement)
        {
            ShowSite(cell);
            return;
        }
        // A character as reward ends the drawing here, before background, picture and glow; the
        // flag tells others that the cell shows none.
        cell.skipReward = cell.rewardType == GlobalType.Reward_UnlockCharacter;
        if (cell.skipReward) return;
        bool isChest = Loader.currenciesAsset.IsChest(cell.rewardType);
        cell.BGImage.Sprite = isChest ? GreenRewardImage : PurpleRewardImage;
        // A chest's picture has to be loaded, while for coins the cell's own image is just
        // switched on. Other rewards return without picture or glow.
        if (isChest) ShowWhenLoaded(ResLoad.GetImageWithGlobalTypeAsync(cell.rewardType)!, cell.RewardImage!);
        else if (cell.rewardType == GlobalType.Currency_Coins) cell.RewardImage!.Node.Active = true;
        else return;
        cell.RewardGlow!.Active = true;
    }

    private static void ShowSite(MissionElementTemplate cell)
    {
        // The site fills the whole background, so the small reward picture would only cover it.
        ShowWhenLoaded(Loader.themeInfoAsset.GetSitePreviewImageAsync((Site)cell.rewardValue)!, cell.BGImage);
        cell.RewardImage.Live()?.Node.Active = false;
    }

    private static void ShowWhenLoaded(BundleLoadRequest picture, Image place) =>
        Loader.myJobQueue.AddJob(new ApplySpriteJob(picture, place, spriteRenderer: null, place.Node), afterCurrent: false);

    private void ShowStars(MissionElementTemplate cell, int completion)
    {
        bool allAtOnce = Loader.generalConfigsAsset.IsFlagEnabled(GeneralConfigFlags.UseOneStarMissions);
        // With the one-star flag any completion earns all three: 1 gives 3 stars, 0 none.
        // Otherwise the count is capped, so 2 gives 2 and 5 gives 3.
        int stars = completion > 0 && allAtOnce ? StarCount : Math.Min(completion, StarCount);
        for (int i = 0; i < stars; i++) cell.StarsLayout.Child(i).Get<Image>()!.Color = StarColor;
    }

    private static void ResetCell(MissionElementTemplate cell)
    {
        cell.SelectedGlow.Enabled = false;
        cell.CurrentElementAnimation.Enabled = true;
        cell.Node.LocalScale = Vector3.One;
    }

    private static void HideReward(MissionElementTemplate cell)
    {
        // Small cells may lack these parts, hence the checks for live ones.
        cell.RewardImage.Live()?.Node.Active = false;
        cell.RewardGlow.Live()?.Active = false;
    }
}
