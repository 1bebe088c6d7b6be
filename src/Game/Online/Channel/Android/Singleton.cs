namespace Game;

public interface ISingleton
{
    /// <summary>The next one who asks gets a new object.</summary>
    void ReleaseInstance();
}

/// <summary>An object that is made when somebody first asks for it.</summary>
public abstract class Singleton<T> : ISingleton where T : Singleton<T>, new()
{
    private static T? instance;

    public static T Instance
    {
        get
        {
            if (instance is not null) return instance;
            instance = new T();
            instance.OnCreate();
            PersistentObjects.AddSingleton(instance);
            return instance;
        }
    }

    protected virtual void OnCreate() { }

    public virtual void ReleaseInstance() => instance = null;
}

/// <summary>All singletons that were made, in their order. Nothing in the game reads them yet.</summary>
public static class PersistentObjects
{
    private static readonly List<ISingleton> Made = [];

    public static IReadOnlyList<ISingleton> All => Made;

    public static void AddSingleton(ISingleton singleton) => Made.Add(singleton);
}
