namespace Varnel.Base;

/// <summary>An instance that belongs to a pool.</summary>
public sealed class PoolItem
{
    internal PoolItem(ObjectPool pool, Node node, int id)
    {
        Pool = pool;
        Node = node;
        Id = id;
        Place = new LinkedListNode<PoolItem>(this);
    }

    public ObjectPool Pool { get; }
    public Node Node { get; }

    /// <summary>Counts the items of a pool from 1.</summary>
    public int Id { get; }

    /// <summary>The number of the present use: new at every return, so that handles to earlier uses are known.</summary>
    public int InstanceId { get; internal set; }
    /// <summary>A mark of whoever added the instance. It has no effect.</summary>
    public byte Tag { get; init; }

    /// <summary>False for an instance that was made because the pool was empty; its return is its end.</summary>
    public bool IsPooled { get; init; } = true;
    public bool inUse { get; internal set; }

    /// <summary>The item's place in <see cref="ObjectPool.AliveObjects"/>.</summary>
    internal LinkedListNode<PoolItem> Place { get; }

    public PoolItemHandle GetHandle() => new(InstanceId, this);

    public void ReturnToPool(bool deactivate) => Pool.ReturnToPool(this, deactivate);

    /// <summary>Puts the item, if it is in use, where its z belongs among the others; answers whether it is.</summary>
    public bool FixItemPosition()
    {
        if (inUse) Pool.SortAliveByZ(this, Node.Position.Z);
        return inUse;
    }
}
