namespace Varnel.Base;

/// <summary>Keeps instances of a template ready, and takes them back.</summary>
public sealed partial class ObjectPool
{
    private readonly List<PoolItem> free;
    private int itemCount;
    private int lastInstanceId;

    public ObjectPool(string name, int capacity)
    {
        Name = name;
        Capacity = capacity;
        free = new List<PoolItem>(capacity);
    }

    public ObjectPool(Node? template, string name, int capacity) : this(name, capacity) => SetPrefab(template);

    public string Name { get; }
    public int Capacity { get; }
    public Node? Prefab { get; private set; }
    public bool PrefabSet { get; private set; }
    public Node? DefaultParent { get; set; }

    /// <summary>Parked items stand here, each further on by its number times the offset.</summary>
    public Vector3 DefaultPosition { get; set; }
    public Vector3 DefaultPositionOffsetPerItem { get; set; }

    /// <summary>The items in use.</summary>
    public LinkedList<PoolItem> AliveObjects { get; } = new();
    public int FreeItemCount => free.Count;

    // Figures for a debugger.
    public int CountInstantiated { get; private set; }
    public int CountTakenFromPool { get; private set; }
    public int CountReturnedToPool { get; private set; }
    public int CountInstantiatedDestroyed { get; private set; }

    public void SetPrefab(Node? template)
    {
        if (template == null) return;
        Prefab = template;
        PrefabSet = true;
    }

    public PoolItem AddItemToPool(bool deactivate)
    {
        if (Prefab == null) throw new InvalidOperationException("The pool " + Name + " has no template yet.");
        PoolItem item = AddInstanceToPool(Prefab.Copy(DefaultPosition, Quaternion.Identity, DefaultParent.Live()), tag: 0, deactivate);
        if (deactivate) item.Node.Position = SpotOf(item);
        return item;
    }

    /// <summary>Takes in an instance that the caller has made; it stays where it stands until its first return.</summary>
    public PoolItem AddInstanceToPool(Node instance, byte tag, bool deactivate)
    {
        PoolItem item = new(this, instance, ++itemCount) { InstanceId = ++lastInstanceId, Tag = tag };
        CountInstantiated++;
        if (deactivate) instance.Active = false;
        free.Add(item);
        Write("add item to pool ", item, " count ");
        return item;
    }

    /// <summary>The item parked last, or a new one when none is parked; an empty handle without a template.</summary>
    public PoolItemHandle Take(bool activate)
    {
        if (TakeParked() is not { } item)
        {
            if (Prefab == null) return default;
            item = new PoolItem(this, Prefab.Copy(DefaultPosition, Quaternion.Identity, DefaultParent.Live()), ++itemCount)
            {
                InstanceId = ++lastInstanceId, IsPooled = false,
            };
            item.Node.Position = SpotOf(item);
            CountInstantiated++;
        }
        item.inUse = true;
        AliveObjects.AddLast(item.Place);
        CountTakenFromPool++;
        if (activate) item.Node.Active = true;
        Write("take object from pool ", item, " left ", withPath: true);
        return item.GetHandle();
    }

    public void ReturnToPool(PoolItem item, bool deactivate)
    {
        if (!item.inUse) return;
        int old = item.InstanceId;
        Retire(item);
        AliveObjects.Remove(item.Place);
        WriteReturn(item, old);
        if (item.Node != null)
        {
            // An object that is destroyed works until the end of the frame: nothing may run into it any more.
            // The object's own scale stays: that in the world is 0 below a parent that has shrunk away.
            item.Node.SetParent(DefaultParent.Live(), keepWorld: false);
            if (deactivate) item.Node.Active = false;
        }
        if (item.Node == null || !item.IsPooled)
        {
            CountInstantiatedDestroyed++;
            Tools.Destroy(item.Node);
            return;
        }
        item.Node.Position = SpotOf(item);
        item.Node.Rotation = Quaternion.Identity;
        free.Add(item);
        CountReturnedToPool++;
    }

    /// <summary>Moves the item behind the last other one that does not lie farther on than z.</summary>
    public void SortAliveByZ(PoolItem item, float z)
    {
        if (AliveObjects.Count < 2) return;
        LinkedListNode<PoolItem>? before = AliveObjects.Last;
        while (before is not null && (before == item.Place || before.Value.Node.Position.Z > z)) before = before.Previous;
        if (before == item.Place.Previous) return;
        AliveObjects.Remove(item.Place);
        if (before is null) AliveObjects.AddFirst(item.Place);
        else AliveObjects.AddAfter(before, item.Place);
    }

    /// <summary>Destroys all instances; no handle is valid any more.</summary>
    public void Clear()
    {
        foreach (PoolItem item in AliveObjects) Discard(item);
        foreach (PoolItem item in free) Discard(item);
        AliveObjects.Clear();
        free.Clear();
    }

    private void Discard(PoolItem item)
    {
        Retire(item);
        Tools.Destroy(item.Node);
    }

    private void Retire(PoolItem item)
    {
        item.inUse = false;
        item.InstanceId = ++lastInstanceId;
    }

    private PoolItem? TakeParked()
    {
        while (free.Count > 0)
        {
            PoolItem item = free[^1];
            free.RemoveAt(free.Count - 1);
            // Somebody may have removed the object while it was parked.
            if (item.Node != null) return item;
        }
        return null;
    }

    private Vector3 SpotOf(PoolItem item) => DefaultPosition + item.Id * DefaultPositionOffsetPerItem;
}
