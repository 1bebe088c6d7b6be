// Nothing in the game calls these yet.
namespace Varnel.Base;

public abstract partial class DataHandlerBase
{
    // The game never asks for this permission.
    public bool IsNotificationPersmissionGiven => false;
    public int getHoursSinceFirstLaunch() => getSecondsSinceFirstLaunch() / 3600;
    public int getDaysSinceFirstLaunch() => getSecondsSinceFirstLaunch() / SecondsPerDay;

    public void SetStatRange(StatId first, StatId last, long value)
    {
        for (StatId stat = first; stat <= last; stat++) userValueStore.setStat(stat, value);
    }
}
