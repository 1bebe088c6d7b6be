namespace Engine;

/// <summary>
/// Base of nodes, components and assets. A removed object equals null, wherever it is still referred to.
/// </summary>
public abstract class EngineObject
{
    private static int lastId;
    private static int firstId;

    [NotStored] public virtual string Name { get; set; } = "";

    /// <summary>Never 0 and never given twice.</summary>
    public int InstanceId { get; } = ++lastId;

    internal bool IsRemoved { get; private protected set; }

    /// <summary>The copy that stands for this object while its tree is being copied.</summary>
    internal EngineObject? Twin;

    /// <summary>Removes the object at the end of the frame, or after some seconds of game time.</summary>
    public void Remove(float seconds = 0)
    {
        MainThread.Check();
        if (!IsRemoved) World.Current.Doom(this, seconds);
    }

    /// <summary>Removes the object within the call.</summary>
    public void RemoveNow()
    {
        MainThread.Check();
        if (!IsRemoved) Destroy();
    }

    private protected virtual void Destroy() => IsRemoved = true;

    public static bool operator ==(EngineObject? a, EngineObject? b)
    {
        if (ReferenceEquals(a, b)) return true;
        bool noA = a is not { IsRemoved: false }, noB = b is not { IsRemoved: false };
        return noA && noB;
    }

    public static bool operator !=(EngineObject? a, EngineObject? b) => !(a == b);

    public override bool Equals(object? obj) => ReferenceEquals(this, obj);
    public override int GetHashCode() => InstanceId;
    public override string ToString() => Name + " (" + GetType().Name + ")";

    /// <summary>Begins anew for the next host, after the numbers of what outlives it.</summary>
    internal static void ResetIds() => lastId = firstId;

    /// <summary>What exists now stays for all hosts of this process.</summary>
    internal static void KeepIds() => firstId = lastId;
}
