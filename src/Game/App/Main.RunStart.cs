namespace Game;

public sealed partial class Main
{
    private void PrepareRun()
    {
        RunStatistics run = RuntimeStatisticsValues;
        run.levelStartingSite = DrawStartingSite();
        // The menu's building stands at the beginning of the first site; the others are reached by a leap, once somebody can fly.
        run.levelStartType = run.levelStartingSite == Site.MiniScene_MiniTown || Settings.Features.Live()?.disableSuperHero == true
            ? LevelStartType.RotateCameraAndRunToTargetSite : LevelStartType.TeleportToTargetSite;
        run.CurrentRunBonus = FindRunBonus(run.CurrentMissionType);
        // Whatever happens to the run, what the player has bought for it stays his.
        DataHandler.instance!.SaveInBackground();
    }

    private Site DrawStartingSite()
    {
        if (RunSite is { } wanted) return wanted;
        SiteTemplate?[] templates = ResLoad.instance!.SiteTemplates;
        SiteMask allowed = DebugWindow.instance.Live()?.DebugButton_SiteRestrictions?.customData is int mask and not 0
            ? (SiteMask)mask : SlowMotionController.CurrentMission?.SiteRestrictions ?? SiteMask.None;
        Span<Site> sites = stackalloc Site[(int)Site.COUNT];
        int count = 0;
        for (Site site = Site.None + 1; site < Site.COUNT; site++)
            if (templates[(int)site] != null && DataHandler.instance!.IsSiteUnlocked(site) && LayerIds.IsSiteInMask(site, allowed))
                sites[count++] = site;
        return count == 0 ? Site.MiniScene_MiniTown : sites[RandomGenerator.RangeInclusive(0, count - 1)];
    }
}
