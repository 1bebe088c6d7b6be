namespace Game;

// The places through which a run leads, one after the other.
public sealed partial class LevelController
{
    private const int FarOutside = 20;
    private const float Above = 0.1f, Below = 10;

    /// <summary>The site whose blocks are queued next.</summary>
    public SiteTemplate? CurrentSiteTemplate { get; set; }
    public Site CurrentSite => CurrentSiteTemplate == null ? Site.None : CurrentSiteTemplate.site;
    /// <summary>Length of the road until the next change of site is planned.</summary>
    public float siteDistanceTimer { get; set; }
    /// <summary>What comes on top of <see cref="siteDistanceTimer"/> once, after a first try.</summary>
    public float siteDistanceTimerOnHold { get; set; }
    /// <summary>How far the player has run beside the road's height.</summary>
    public float PlayerOutsideOfBoundsDistance { get; set; }

    public static bool AlwaysTryOptionalSiteChangeFirst(Site site) =>
        site != Site.None && LaneObject.General.IsFlagEnabled(GeneralConfigFlags.NoRandomizeTransitionOrder)
            && ValuesOf(site).tryQuickOptionalSiteChangeFirst;

    public void ChangeCurrentSiteTemplate(SiteTemplate site)
    {
        if (site != CurrentSiteTemplate && AlwaysTryOptionalSiteChangeFirst(site.site))
        {
            ForgetTurns(site);
            if (CurrentSiteTemplate != null) ForgetTurns(CurrentSiteTemplate);
        }
        CurrentSiteTemplate = site;
    }

    /// <summary>Sets how long the site's road still is, of which so much is queued already.</summary>
    public void SetSiteDistanceTimer(Site site, float queuedAhead)
    {
        SiteValue values = ValuesOf(site);
        if (values.tryQuickOptionalSiteChangeFirst) siteDistanceTimerOnHold = values.distance - values.quickChangeDistance;
        siteDistanceTimer = (values.tryQuickOptionalSiteChangeFirst ? values.quickChangeDistance : values.distance) - queuedAhead;
    }

    /// <param name="teleport">Makes no difference.</param>
    public SiteChangeJob ChangeSite(Site site, bool teleport, bool endOfRoad, float heightChange, Block? exitingBlock,
        bool insertAfterCurrent)
    {
        ChangeFogSiteTemplate(ResLoad.instance!.SiteTemplates[(int)site], Site.None);
        SiteChangeJob change = new(site, endOfRoad, heightChange, exitingBlock.Live()?.MyBlockTemplate.BlockType ?? BlockType.Default)
        {
            insertAfterCurrent = insertAfterCurrent,
        };
        MyJobQueue.AddJob(change.WithRandomIndex((byte)RandomStream.BasicRunnerController), afterCurrent: false);
        ExitingBlockBecauseOfTransition(exitingBlock);
        return change;
    }

    /// <summary>Builds the site anew ahead of a player who has lost the road, and puts him onto it.</summary>
    internal void RestartSiteAtSafeSpot(Site site)
    {
        ChangeSite(site, teleport: false, endOfRoad: false, heightChange: 0, exitingBlock: null, insertAfterCurrent: true);
        MyJobQueue.AddJob(new RestartSiteStep(), afterCurrent: false);
    }

    /// <summary>Asks for a change when the site has been long enough.</summary>
    internal void CheckSiteChange()
    {
        if (IsOnHold || siteDistanceTimer > 0) return;
        bool isFirstTry = siteDistanceTimerOnHold > 0;
        if (isFirstTry)
        {
            siteDistanceTimer += siteDistanceTimerOnHold;
            siteDistanceTimerOnHold = 0;
        }
        BlockGenerator.PlanSiteChange(MyJobQueue, (byte)RandomStream.Update_CheckChangeSite, allowForced: !isFirstTry);
    }

    private void CheckOutOfBounds(int units)
    {
        if (CurrentGameMode == GameMode.SuperHero || MainCharacterController == null || MainCharacterController.IsLaneHeightChangeOngoing
            || MainCharacterController.State != PlayerState.Alive) return;
        Vector3 player = MainCharacterController.MyTransform.Position;
        if (GetBlockFromPositionZ(player.Z, RotatingWithJunction).Live() is
            { MyBlockTemplate.TransitionBlock: false } block)
        {
            float y = block.Node.Position.Y;
            if (y > player.Y + Above || y < player.Y - Below) PlayerOutsideOfBoundsDistance += units;
            else if (!float.IsNegativeInfinity(PlayerOutsideOfBoundsDistance)) PlayerOutsideOfBoundsDistance = 0;
            if (PlayerOutsideOfBoundsDistance > FarOutside) RestartAfterLoss(block.MyBlockTemplate.Site);
        }
        else if (ActiveBlocks.Count == 0 && !float.IsNegativeInfinity(PlayerOutsideOfBoundsDistance)) RestartAfterLoss(CurrentSite);
    }

    private void RestartAfterLoss(Site site)
    {
        PlayerOutsideOfBoundsDistance = float.NegativeInfinity;
        RestartSiteAtSafeSpot(site);
    }

    private static void ForgetTurns(SiteTemplate site) =>
        site.WeightOptionalTransition.WeightAccumulated = site.WeightForcedTransition.WeightAccumulated = 0;

    private static SiteValue ValuesOf(Site site) => LaneObject.General.siteValues.sites[(int)site - 1];
}
