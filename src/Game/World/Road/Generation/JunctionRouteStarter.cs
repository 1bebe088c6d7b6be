namespace Game;

public static class JunctionRouteStarter
{
    private static readonly MovementDirection[] Right = [MovementDirection.Right], Left = [MovementDirection.Left],
        Both = [MovementDirection.Left, MovementDirection.Right];

    /// <summary>Where the side roads of such a junction lead to.</summary>
    internal static MovementDirection[] DirectionsOf(BlockType junction) => junction switch
    {
        BlockType.Junction_Right => Right,
        BlockType.Junction_Left => Left,
        BlockType.Junction_LeftAndRight => Both,
        _ => [],
    };

    /// <summary>Begins the side roads of a junction that has its place.</summary>
    public static void StartJunctionRoutes(BlockPromise junction)
    {
        Vector3 offset = ResLoad.instance!.SiteTemplates[(int)junction.Template.Site]!.BlockOffsetAfterJunction;
        foreach (MovementDirection direction in DirectionsOf(junction.Template.BlockType))
            junction.StartRoute(direction, offset.X, junction.Position.Z + offset.Z);
    }
}
