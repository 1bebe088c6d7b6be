namespace Varnel.Base;

/// <summary>Owns the player's data and decides when it is saved.</summary>
/// <remarks>
/// Sessions: the time from the start, or the window's return, until the window is gone.<br/>
/// Saving: the save, and what it asks of the network.<br/>
/// Upgrades: the steps that bring loaded data up to date, and the player's id.<br/>
/// </remarks>
public abstract partial class DataHandlerBase : Component
{
    protected const int SecondsPerDay = 86400;

    public static DataHandlerBase? _instance { get; private set; }

    protected UserValueStore userValueStore { get; private set; } = null!;

    public int getSecondsSinceFirstLaunch() => MainBase.SecondsSinceEpoch - userValueStore.getInt(SaveItemId.InstallDate);

    // The last key belongs to the range.

    public void SetIntRange(SaveItemId first, SaveItemId last, int value)
    {
        for (SaveItemId key = first; key <= last; key++) userValueStore.setInt(key, value);
    }

    public void SetFlagRange(SaveFlagId first, SaveFlagId last, bool value)
    {
        for (SaveFlagId flag = first; flag <= last; flag++) userValueStore.setFlag(flag, value);
    }

    protected virtual UserValueStore CreateUserValueStore() => new();

    protected virtual int GetCurrentSeconds() => Tools.getSecondsSinceEpoch();
    /// <summary>The time by the player's own clock.</summary>
    protected virtual DateTime GetCurrentDateTime() => Time.LocalDate;

    protected override void OnCreate()
    {
        _instance = this;
        userValueStore = CreateUserValueStore();
        // The last save comes when the application ends, and the database has to be there for it.
        if (DatabaseBase._instance != null) DatabaseBase._instance.applicationQuitExternalControl = true;
    }
}
