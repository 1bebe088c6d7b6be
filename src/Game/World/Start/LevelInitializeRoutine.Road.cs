/*
 * Sets what the first blocks are generated from: the unlocked sites, the starting site, the road's
 * height and beginning, the block lists, the power-up limits and the mission's speed. Run calls
 * the steps in a fixed order. BeginSites returns the site PlaceStart needs; PlaceStart may move
 * the player, from whose position the power-up limits are measured; and ApplyMission comes after
 * DrawPowerUpLimits because it overwrites one of those limits.
 */
using System.Text;

namespace Game;

// What the first blocks are chosen by.
internal sealed partial class LevelInitializeRoutine
{
    private const int ReportCapacity = 1000;

    private SiteTemplate BeginSites()
    {
        if (RenderTimeCollector.instance.Live() is { } measured)
        {
            // The delay stays infinite while the run is being built; Run sets it to 1 after the
            // station has been removed.
            measured.startDelay = float.PositiveInfinity;
            measured.reset(resetMinMax: true, clearLists: true);
        }
        level.averageFpsString = new StringBuilder(ReportCapacity);
        level.MyJobQueue = new JobQueue();
        // Each site owns the bit of its number, so site 3 adds 8. The site of this run is added
        // even if the player has not unlocked it.
        for (Site site = Site.None + 1; site < Site.COUNT; site++)
            if (DataHandler.instance!.IsSiteUnlocked(site) || site == Main.RunSite) level.unlockedSitesFlag |= (SiteMask)(1 << (int)site);
        if (testSite != null) level.NextSiteTemplateForFog = null;
        SiteTemplate first = testSite.Live() ?? ResLoad.instance!.SiteTemplates[(int)RunValues.levelStartingSite]!;
        level.ChangeFogSiteTemplate(first, Site.None);
        return first;
    }

    private void PlaceStart(SiteTemplate site)
    {
        level.zPosForNextBlock += Main.instance!.StartingLevelGenZPos;
        // No hall lies behind who comes from the sky: the road has to reach out of the picture.
        if (IsTeleport) level.zPosForNextBlock = level.zPosFarActivated = LevelRestartJob.StartZ;
        // Only a whole number other than 0 counts. Road and player shift together: with 500 the
        // road begins at StartZ + 500 and the player stands at 500. This replaces either beginning
        // set above.
        if (DebugWindow.instance.Live()?.GetDebugButton(DebugWindow.ButtonText_StartOffset)?.customData is int offset and not 0)
        {
            level.zPosForNextBlock = level.zPosFarActivated = offset + LevelRestartJob.StartZ;
            Player.MyTransform.SetPositionZ(offset);
        }
        // The starting height counts layers, not units. The ground gets the same height as the
        // first blocks, so that the player starts level with them.
        level.BlockGenYPosition = site.startingHeight * LevelController.LayerHeight;
        level.SetGroundYPos(level.BlockGenYPosition);
        level.SiteTemplateForFog = level.NextSiteTemplateForFog = site;
    }

    /// <summary>A mission that is played for the first time may say of which blocks its road consists.</summary>
    private static void PrepareBlockChoice()
    {
        bool predefined = RunValues.PlayMode == PlayMode.mission
            && MissionsAsset.Find(RunValues.CurrentMissionIndex) is { PredefinedBlocks.Length: > 0, completion: 0 };
        // A predefined road overrides the setting that keeps lists between runs, since its lists
        // have to be built anew.
        bool keepsLists = !predefined && LaneObject.General.IsFlagEnabled(GeneralConfigFlags.KeepBlockRandomizationListBetweenRuns);
        foreach (SiteTemplate? site in ResLoad.instance!.SiteTemplates)
        {
            if (site == null) continue;
            site.predefinedBlocksUsed = predefined ? PredefinedBlocksUse.Yes : PredefinedBlocksUse.No;
            if (!keepsLists)
            {
                site.ClearAvailableBlocks();
                site.ResetMirroring();
            }
            if (!predefined) continue;
            site.RebuildAvailableBlocks((byte)RandomStream.Default, noFallback: true);
            // A site that gets no blocks from the mission stops using predefined ones, while the
            // others go on with theirs.
            if (site.AvailableBlockCount == 0) site.predefinedBlocksUsed = PredefinedBlocksUse.StoppedUsing;
        }
    }

    /// <summary>Draws where each kind of power-up comes first.</summary>
    private void DrawPowerUpLimits()
    {
        float z = Player.MyTransform.Position.Z;
        PowerupSpawnLimit[] limits = level.PowerupSpawnLimits;
        // Group 0 has no settings, which is why the others read theirs at group - 1. Its limit
        // lies at infinity, where no player arrives.
        limits[0] = new PowerupSpawnLimit { LimitWorldPosZ = float.PositiveInfinity, LastSpawnWorldPosZ = float.PositiveInfinity };
        for (int group = 1; group < limits.Length; group++)
        {
            PowerupSpawnGroupSettings settings = LaneObject.General.DefaultSpawnGroupSettings[group - 1];
            // With the player at 0, a distance of 300 and a variance of 50, the limit falls
            // between 250 and 350.
            limits[group] = new PowerupSpawnLimit
            {
                LimitWorldPosZ = z + settings.PowerupSpawnDistance + Spread() * settings.PowerupSpawnDistanceVariance,
                LastSpawnWorldPosZ = float.NegativeInfinity,
            };
        }
    }

    private void ApplyMission()
    {
        if (SlowMotionController.CurrentMission is not { } mission) return;
        // Replaces the limit just drawn for this group with the mission's own spacing, which
        // depends on how far the mission is completed.
        level.PowerupSpawnLimits[(int)PowerupSpawnGroupType.MissionCollectable].LimitWorldPosZ =
            Player.MyTransform.Position.Z + mission.GetTargetSpacing(mission.completion) + Spread() * mission.TargetSpacingVariance;
        GeneralConfigsAsset general = LaneObject.General;
        if (!general.IsFlagEnabled(GeneralConfigFlags.PerMissionMinMaxSpeed)) return;
        int speed = mission.GetMinSpeed(mission.completion);
        // A speed of 0 means that the mission names none, and the default for the same completion
        // is taken. The statistic below holds one less: 3 is recorded as 2.
        level.BlockGenSpeedIncrease = (byte)(speed == 0 ? general.missionSettings.GetDefaultMinSpeed(mission.completion) : speed);
        GameStateFlags.SetRunStatistic(StatId.SpeedIncreaseCount, level.BlockGenSpeedIncrease - 1);
    }

    /// <summary>A number by chance, from −1 to 1.</summary>
    private static float Spread() => 2 * LevelController.RandomFloat(RandomStream.Default) - 1;
}
