/*
 * Collects what happened in a run as lists of sites and comma-separated texts, until
 * ClearRunValues empties them all for the next run. AddSite writes a site to a list and a text
 * together, so the two stay in step.
 */
using System.Text;

namespace Game;

// What the reports tell of a run, collected on the way. Nothing in the game collects it yet.
public sealed partial class Analytics
{
    /// <summary>A text of this length takes no more entries.</summary>
    private const int AnalyticsMaxStringLength = 950;

    public List<Site> SitesEncountered { get; } = [];
    public List<Site> SitesMissedList { get; } = [];
    public StringBuilder SitesEncounteredString { get; } = new();
    public StringBuilder SitesMissedString { get; } = new();
    public StringBuilder PowerupsMissedString { get; } = new();
    public StringBuilder PowerupsCollectedString { get; } = new();
    public StringBuilder MissionGoalMissedString { get; } = new();
    public StringBuilder MissionGoalCollectedString { get; } = new();
    public StringBuilder StuntsString { get; } = new();

    /// <summary>
    /// Counts from 1: no increase yet gives 1, three increases give 4.
    /// </summary>
    private static int SpeedLevel => GameStateFlags.GetRunStatistic(StatId.SpeedIncreaseCount) + 1;

    public void ClearRunValues()
    {
        SitesEncountered.Clear();
        SitesMissedList.Clear();
        // A text added to this class must be named here too, or its entries carry over into the
        // next run.
        foreach (StringBuilder text in (ReadOnlySpan<StringBuilder>)[SitesEncounteredString, SitesMissedString, PowerupsMissedString,
            PowerupsCollectedString, MissionGoalMissedString, MissionGoalCollectedString, StuntsString])
            text.Clear();
    }

    private void AddSite(Site site, List<Site> sites, StringBuilder text)
    {
        // The length is tested before the entry is added, so a text can end above the limit: at
        // 949 characters a site with a name of ten still goes in and makes it 960. From then on
        // the list stops growing as well.
        if (IsSilent || site == Site.None || text.Length >= AnalyticsMaxStringLength) return;
        sites.Add(site);
        // The comma goes before each entry but the first, so none is left at the end.
        if (text.Length > 0) text.Append(',');
        text.Append(site.ToString());
    }
}
