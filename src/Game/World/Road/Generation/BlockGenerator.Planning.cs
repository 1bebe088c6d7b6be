/*
 * Decides whether the road leaves the current site, by a forced or an optional way and to which
 * site, then queues the junction or transition block. The kind is chosen first, by turns or by
 * weight; Draw then picks an allowed site and a block leading there, with one retry when none is
 * found. Weights kept on the site templates carry the state from call to call. The speed step does
 * not depend on finding a way, but predefined mission blocks end the call before it.
 */
namespace Game;

public static partial class BlockGenerator
{
    /// <summary>Chooses the next site and the way there, and lets the road become faster when it is time.</summary>
    public static JobStatus PlanSiteChange(JobQueue queue, byte randomIndex, bool allowForced)
    {
        LevelController level = LevelController.instance!;
        SiteTemplate current = level.CurrentSiteTemplate!;
        Mission? mission = Main.instance!.RuntimeStatisticsValues.PlayMode == PlayMode.mission ? SlowMotionController.CurrentMission : null;
        if (mission is { PredefinedBlocks.Length: > 0 } && current.predefinedBlocksUsed == PredefinedBlocksUse.Yes) return JobStatus.Done;
        SiteMask allowed = FindAllowedSites(level, mission);

        // One number serves the choice of kind and of site, and the retry uses it again.
        float random = LevelController.RandomFloat((RandomStream)randomIndex);
        GrowSiteWeights(allowed);
        bool takesTurns = LevelController.AlwaysTryOptionalSiteChangeFirst(current.site);
        SiteTemplate? target = null;
        BlockTemplate? way = null;
        bool forced = false;
        if (takesTurns ? ChooseByTurn(current, allowForced, out forced) : ChooseByWeight(current, allowForced, random, out forced))
        {
            (target, way) = Draw(current, forced, random, allowed, randomIndex);
            if (way is null)
            {
                // A failed forced try turns to optional, and a failed optional one to forced if
                // allowForced is set; the switches have the last word.
                forced = ObeySwitches(!forced && allowForced);
                (target, way) = Draw(current, forced, random, allowed, randomIndex);
            }
        }
        RaiseSpeed(level, mission);
        if (way is null) return JobStatus.Done;

        target!.WeightPickByRandom.Choose();
        RandomWeight taken = forced ? current.WeightForcedTransition : current.WeightOptionalTransition;
        // Marks the kind really used. If optional was marked but the retry found a forced way,
        // both stand at 1 and the next call starts again with optional.
        if (takesTurns) taken.WeightAccumulated = 1;
        else taken.Choose();
        if (way.IsJunction) QueueJunctionBlock(queue, randomIndex, way, addStart: true);
        else QueueTransitionBlock(queue, randomIndex, way, addStart: true);
        return JobStatus.Done;
    }

    /// <summary>The sites that may come next. A mission without restrictions allows every site that is open.</summary>
    private static SiteMask FindAllowedSites(LevelController level, Mission? mission)
    {
        // A nonzero debug choice replaces the whole mask, unlocked sites included.
        if (DebugWindow.instance.Live()?.DebugButton_SiteRestrictions?.customData is int chosen and not 0) return (SiteMask)chosen;
        SiteMask restrictions = mission?.SiteRestrictions ?? SiteMask.None;
        return (restrictions == SiteMask.None ? SiteMask.Any : restrictions) & level.unlockedSitesFlag;
    }

    /// <summary>Takes turns: first an optional way, then a forced one. False when that may not come yet.</summary>
    private static bool ChooseByTurn(SiteTemplate site, bool allowForced, out bool forced)
    {
        RandomWeight optional = site.WeightOptionalTransition, end = site.WeightForcedTransition;
        // From 0/0 the turn is optional (1/0), then forced (1/1); the next call clears both and
        // takes optional again.
        if (optional.WeightAccumulated > 0 && end.WeightAccumulated > 0) optional.WeightAccumulated = end.WeightAccumulated = 0;
        forced = optional.WeightAccumulated >= 1;
        // Leaves before marking, so the forced turn stays due.
        if (forced && !allowForced) return false;
        (forced ? end : optional).WeightAccumulated = 1;
        return true;
    }

    private static bool ChooseByWeight(SiteTemplate site, bool allowForced, float random, out bool forced)
    {
        float end = site.WeightForcedTransition.Accumulate(), optional = site.WeightOptionalTransition.Accumulate();
        // With end 3 and optional 1, random 0.5 gives 3 > 2, so forced; 0.8 gives 3 > 3.2, so
        // optional. Both weights have grown by now, even if forced is not allowed.
        forced = ObeySwitches(allowForced && end > random * (end + optional));
        return true;
    }

    /// <summary>
    /// Only-forced wins over the other switch, and even over a caller that passes false.
    /// </summary>
    private static bool ObeySwitches(bool forced) =>
        Settings.Features!.onlyForcedSiteChanges || forced && !Settings.Features.onlyOptionalSiteChanges;

    private static (SiteTemplate? Target, BlockTemplate? Way) Draw(SiteTemplate site, bool forced, float random, SiteMask allowed,
        byte randomIndex)
    {
        List<Site> targets = forced ? site.TransitionsToSitesForced : site.TransitionsToSitesOptional;
        // The sum and the pick need the same list and mask. With weights 1 and 3 and random 0.5, 2
        // is left, which passes the first site and falls in the second.
        SiteTemplate? target = PickSiteByWeight(random, SumSiteWeights(targets, allowed), targets, allowed);
        return (target, target == null ? null : site.PickTransitionBlock(randomIndex,
            forced ? site.ForcedSiteChangeIndexes : site.OptionalSiteChangeIndexes, (SiteMask)(1 << (int)target.site)));
    }

    /// <summary>The road becomes faster first; the runner follows when he comes to the next starting block.</summary>
    private static void RaiseSpeed(LevelController level, Mission? mission)
    {
        GeneralConfigsAsset general = LaneObject.General;
        if (level.speedUpDistanceCounter < general.RunSpeedIncreaseDistance || !MayRaiseSpeed(level, general, mission)) return;
        // Subtracting keeps the surplus distance for the next step. A mission cap has returned
        // above and leaves the counter as it is.
        level.speedUpDistanceCounter -= general.RunSpeedIncreaseDistance;
        if (level.BlockGenSpeedIncrease >= general.SpeedIncreaseSteps) return;
        level.BlockGenSpeedIncrease++;
        level.nextStartBlockIncreasesSpeedPlayer++;
    }

    private static bool MayRaiseSpeed(LevelController level, GeneralConfigsAsset general, Mission? mission)
    {
        if (mission is null || !general.IsFlagEnabled(GeneralConfigFlags.PerMissionMinMaxSpeed)) return true;
        int cap = mission.GetMaxSpeed(mission.completion);
        // A cap of 0 means the mission sets none and the default holds. With cap 3, step 2 may
        // still rise to 3.
        return level.BlockGenSpeedIncrease < (cap == 0 ? general.missionSettings.GetDefaultMaxSpeed(mission.completion) : cap);
    }
}
