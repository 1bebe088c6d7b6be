namespace Game;

public sealed partial class DataHandler
{
    /// <summary>Whether the tutorial is done; makes the tutorial system when it is not.</summary>
    public partial bool CheckTutorial();

    public bool IsSiteUnlocked(Site site)
    {
        SaveFlagId flag = Loader.themeInfoAsset.GetSiteUnlockValue(site);
        return flag == SaveFlagId.None || userData.getFlag(flag);
    }

    public void UnlockSites()
    {
        foreach (SiteInfo info in Loader.themeInfoAsset.SiteInfos) userData.setFlag(info.UnlockValue, true);
    }

    public void TryUnlockAll()
    {
        UnlockSites();
        UnlockAllCharacters();
        UnlockPowerUps();
    }

    /// <summary>What the start has to look after, once the save is there.</summary>
    public void checkUserData()
    {
        if (Settings.Features.Live()?.showTutorial == true) CheckTutorial();
        else userData.setFlag(SaveFlagId.TutorialDone, true);
        CheckMissionTimer();
        if (Settings.Features.Live()?.UnlockAll == true) TryUnlockAll();
        if (userData.getInt(SaveItemId.Shop_FreeItemTimer) == 0) checkFreeItemAvailability();
    }

    private void UnlockSite(Site site) => userData.setFlag(Loader.themeInfoAsset.GetSiteUnlockValue(site), true);
}
