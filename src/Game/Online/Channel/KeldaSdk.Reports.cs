namespace Game;

public sealed partial class KeldaSdk
{
    /// <summary>The way of all reports: none without the player's consent, which is not known before his save has been read.</summary>
    private ZizUdo? Reports => AnalyticsBackend.MayReport ? zizUdo : null;
    public void DotEvent(string eventName, string field, int value) => Reports?.DotEvent(eventName, field, value);
    public void DoEventMultiple(string eventName, params object[] keyValues) => Reports?.DotEvent(eventName, keyValues);
}
