namespace Varnel.Base;

/// <summary>Refers to one use of a pooled instance; it goes stale when the instance is given back. The default refers to none.</summary>
public readonly record struct PoolItemHandle(int id, PoolItem? item)
{
    public bool IsValid => id != 0 && item is not null && id == item.InstanceId;
    public PoolItem? GetItem() => IsValid ? item : null;
}
