namespace Game;

/// <summary>The state of the game and the counters of a run.</summary>
public class GameStateFlags
{
    private readonly int[] counters = new int[(int)StatId.MAX];

    public GameState GameState { get; set; }

    private static GameStateFlags? Current => Main.instance.Live()?.RuntimeStatisticsValues;

    // The current run's counters; others do not exist and read as 0.
    public static void AddRunStatistic(StatId id, int amount) => Current?.Write(id, Current.getStatValue(id) + amount);
    public static void SetRunStatistic(StatId id, int value) => Current?.Write(id, value);
    public static int GetRunStatistic(StatId id) => Current?.getStatValue(id) ?? 0;

    public int getStatValue(StatId id) => IsCounter(id) ? counters[(int)id] : 0;

    /// <summary>Adds the counters to the player's totals, or takes them back out.</summary>
    public virtual void CommitRunStatistics(bool clear, bool subtract)
    {
        MainBase.UserDataInstance.addStatistics(this, subtract ? -1 : 1);
        if (clear) Array.Clear(counters);
    }

    private void Write(StatId id, int value)
    {
        if (IsCounter(id)) counters[(int)id] = value;
    }

    private static bool IsCounter(StatId id) => id is > StatId.None and < StatId.MAX;

    // Nothing in the game calls these yet.
    public static void ResetRunStatistic(StatId id) => SetRunStatistic(id, 0);
}
