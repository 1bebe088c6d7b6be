/*
 * Checks the life of pooled instances: parked, taken, returned, removed. Take gives a
 * PoolItemHandle, which leads to its PoolItem only until that item is returned or the pool is
 * cleared. The pool keeps parked items apart from AliveObjects, whose order follows the position
 * on the road. Nodes that are to be destroyed are gone only after the next frame, which is why
 * some tests run one before they look.
 */
namespace Game.Tests;

public sealed class ObjectPoolTests
{
    [Fact]
    public void A_handle_is_good_for_one_use()
    {
        using TestHost host = new();
        ObjectPool pool = new(new Node("Template"), "test", 1)
        {
            DefaultPosition = new(0, -50, 0), DefaultPositionOffsetPerItem = new(2, 0, 0),
        };
        pool.AddItemToPool(deactivate: true);
        PoolItemHandle first = pool.Take(activate: true);
        PoolItem item = first.GetItem()!;
        Assert.True(item.Node.Active);
        item.Node.Position = new Vector3(1, 1, 1);
        // Under a parent with scale 0 the item has no usable world scale. Its return has to take
        // it out from there and put the scale back to 1.
        item.Node.SetParent(new Node("Shrunk away") { LocalScale = Vector3.Zero }, keepWorld: false);

        item.ReturnToPool(deactivate: true);
        Assert.False(first.IsValid);
        Assert.False(item.Node.Active);
        // The parking place is the default position plus one offset: (0, -50, 0) + (2, 0, 0).
        Assert.Equal((new Vector3(2, -50, 0), Vector3.One), (item.Node.Position, item.Node.WorldScale));

        PoolItemHandle second = pool.Take(activate: true);
        Assert.Same(item, second.GetItem());
        // The same item is in use again, but the old handle must not reach it, or a former holder
        // could move or return somebody else's item.
        Assert.Null(first.GetItem());
        Assert.False(default(PoolItemHandle).IsValid);
    }

    [Fact]
    public void An_empty_pool_makes_an_instance_that_ends_with_its_return()
    {
        using TestHost host = new();
        ObjectPool pool = new(new Node("Template"), "test", 0);
        // Nothing is parked, so the template is copied. Such an extra item is destroyed on its
        // return instead of being parked.
        PoolItem extra = pool.Take(activate: true).GetItem()!;
        extra.ReturnToPool(deactivate: true);
        Assert.False(extra.Node.Active);
        // A second return changes nothing: the item is counted as destroyed once and doesn't get
        // into the free ones.
        extra.ReturnToPool(deactivate: true);
        host.Frame();
        Assert.True(extra.Node == null);
        Assert.Equal(0, pool.FreeItemCount);
        Assert.Equal(1, pool.CountInstantiatedDestroyed);
        Assert.Empty(pool.AliveObjects);
    }

    [Fact]
    public void Parked_instances_that_somebody_has_removed_are_passed_over()
    {
        using TestHost host = new();
        ObjectPool pool = new("test", 2);
        // Without a template an empty pool can make nothing and gives an invalid handle.
        Assert.False(pool.Take(activate: true).IsValid);
        PoolItem kept = pool.AddInstanceToPool(new Node("kept"), 0, deactivate: false);
        // The node is destroyed behind the pool's back while its item is still parked. Take must
        // skip it and not hand out a dead node.
        pool.AddInstanceToPool(new Node("gone"), 0, deactivate: false).Node.RemoveNow();
        Assert.Same(kept, pool.Take(activate: true).GetItem());
        Assert.False(pool.Take(activate: true).IsValid);
    }

    /// <summary>
    /// The items stand at 0, 10, 20 and 30, and the first is moved to z. At 25 it belongs between
    /// 20 and 30; at 20 it goes behind the item already there.
    /// </summary>
    [Theory]
    [InlineData(25, "1 2 0 3")]
    [InlineData(5, "0 1 2 3")]
    [InlineData(35, "1 2 3 0")]
    [InlineData(20, "1 2 0 3")]
    public void Live_items_are_kept_in_the_order_of_the_road(float z, string order)
    {
        using TestHost host = new();
        ObjectPool pool = new(new Node("Template"), "test", 4);
        PoolItem[] items = [.. Enumerable.Range(0, 4).Select(_ => pool.Take(activate: true).GetItem()!)];
        for (int i = 0; i < items.Length; i++) items[i].Node.Position = new Vector3(0, 0, i * 10);
        items[0].Node.Position = new Vector3(0, 0, z);
        // The answer is true also for z = 5, where the order stays as it was.
        Assert.True(items[0].FixItemPosition());
        Assert.Equal(order, string.Join(' ', pool.AliveObjects.Select(item => Array.IndexOf(items, item))));
    }

    [Fact]
    public void Clearing_ends_all_instances_and_handles()
    {
        using TestHost host = new();
        ObjectPool pool = new(new Node("Template"), "test", 2);
        PoolItem parked = pool.AddItemToPool(deactivate: true);
        // One instance is parked and two are taken, so the second has to be made new. Clear must
        // reach both kinds.
        PoolItemHandle taken = pool.Take(activate: true), extra = pool.Take(activate: true);
        PoolItem alive = extra.GetItem()!;
        pool.Clear();
        host.Frame();
        Assert.False(taken.IsValid || extra.IsValid);
        Assert.True(parked.Node == null && alive.Node == null);
        // A return that comes after Clear must not put the item back among the free ones.
        alive.ReturnToPool(deactivate: true);
        Assert.Equal(0, pool.FreeItemCount);
    }
}
