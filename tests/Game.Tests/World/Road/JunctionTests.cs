/*
 * Checks where blocks land on a side road, and how the level's own positions follow once that road
 * is entered. Left and right run through the same steps, with the sign of x and of the turn
 * swapped.
 */
namespace Game.Tests;

/// <summary>Blocks along the side roads of a junction.</summary>
public sealed class JunctionTests : IDisposable
{
    private readonly BuildingSite site = new();

    public void Dispose() => site.Dispose();

    [Theory]
    [InlineData(MovementDirection.Right, 1)]
    [InlineData(MovementDirection.Left, -1)]
    public void Blocks_go_along_a_side_road_until_it_becomes_the_road(MovementDirection direction, int side)
    {
        BlockPromise junction = new(BuildingSite.Design(3));
        junction.MakeJunction([MovementDirection.Left, MovementDirection.Right]);
        Assert.Same(junction, junction.MyJunctionRoot);
        // Placed before the route has a start, so it stays at the origin and the route is still
        // loading.
        BlockPromise early = Add();
        Assert.Equal((default, BlockStatus.Loading), (early.Position, junction.MyJunction!.GetRouteStatus(direction)));

        junction.StartRoute(direction, 9, 100);
        // A second start is ignored: the blocks below still begin at 9 and 100.
        junction.StartRoute(direction, 1, 1);
        (BlockPromise first, BlockPromise second) = (Add(), Add());
        Assert.Equal((side * 9f, 100f, side * 90f), (first.Position.X, first.Position.Z, first.RotationY));
        // A block of length 4 takes 24 units, so the second begins at 9 + 24 = 33, along x rather
        // than z.
        Assert.Equal((side * 33f, 100f), (second.Position.X, second.Position.Z));
        Assert.Equal(91, junction.MyJunction.EnterRoute(direction));
        // The 91 is 100 - 9, and two blocks of 24 units bring it to 139.
        Assert.Equal((139f, 139f), (site.Level.zPosForNextBlock, site.Level.zPosFarActivated));
        MovementDirection other = direction == MovementDirection.Left ? MovementDirection.Right : MovementDirection.Left;
        Assert.Equal(0, junction.MyJunction.EnterRoute(other));
        // Forward was not among the directions given to MakeJunction, so it has no status.
        Assert.Equal(BlockStatus.None, junction.MyJunction.GetRouteStatus(MovementDirection.Forward));

        BlockPromise Add()
        {
            BlockPromise promise = new(BuildingSite.Design(4)) { MyJunctionRoot = junction };
            BlockActivateJob.PlacePromise(promise, direction);
            return promise;
        }
    }
}
