namespace Varnel.Base;

/// <summary>Owns the player's data and decides when it is saved.</summary>
public abstract partial class DataHandlerBase : Component
{
    protected UserValueStore userValueStore { get; private set; } = null!;

    public int getSecondsSinceFirstLaunch() => MainBase.SecondsSinceEpoch - userValueStore.getInt(SaveItemId.InstallDate);

    protected abstract UserValueStore CreateUserValueStore();

    protected override void OnCreate()
    {
        userValueStore = CreateUserValueStore();
        // The last save comes when the application ends, and the database has to be there for it.
        if (DatabaseBase._instance != null) DatabaseBase._instance.applicationQuitExternalControl = true;
    }
}
