namespace Game;

/// <summary>
/// The side roads of a block at which the way divides. A side road that is not there answers with zeros and ignores orders.
/// </summary>
public sealed class BlockJunction
{
    public JunctionRoute[] AlternativeRoutes = [];

    public BlockStatus GetRouteStatus(MovementDirection direction) => Route(direction).ObjectStatus;
    public float GetRouteAngle(MovementDirection direction) => Route(direction).DirectionAngle;
    public float GetRouteStartZ(MovementDirection direction) => Route(direction).StartingZPos;
    public float GetRouteBlockGenY(MovementDirection direction) => Route(direction).BlockGenY;
    public void SetRouteBlockGenY(MovementDirection direction, float y) => Route(direction).BlockGenY = y;

    /// <summary>The x at which the side road's next block begins.</summary>
    public float GetRouteEndX(MovementDirection direction)
    {
        ref JunctionRoute route = ref Route(direction);
        return route.StartingXPos + route.XDistance;
    }

    /// <summary>Begins a side road, once.</summary>
    internal void StartRoute(MovementDirection direction, float offsetX, float startZ)
    {
        ref JunctionRoute route = ref Route(direction);
        if (route.ObjectStatus != BlockStatus.Loading) return;
        float side = direction switch { MovementDirection.Right => 1, MovementDirection.Left => -1, _ => 0 };
        (route.StartingXPos, route.StartingZPos, route.DirectionAngle) = (side * offsetX, startZ, side * 90);
        route.ObjectStatus = BlockStatus.Active;
    }

    public void AdvanceRoute(MovementDirection direction, float distance)
    {
        ref JunctionRoute route = ref Route(direction);
        if (route.ObjectStatus == BlockStatus.Active) route.XDistance += route.DirectionAngle > 0 ? distance : -distance;
    }

    /// <summary>Puts new blocks at the end of a side road from now on. Answers the z at which it begins once it lies ahead.</summary>
    public float EnterRoute(MovementDirection direction)
    {
        ref JunctionRoute route = ref Route(direction);
        if (route.ObjectStatus != BlockStatus.Active) return 0;
        LevelController level = LevelController.instance!;
        level.zPosForNextBlock = level.zPosFarActivated = route.StartingZPos + MathF.Abs(route.XDistance - route.StartingXPos);
        return route.StartingZPos - MathF.Abs(route.StartingXPos);
    }

    /// <summary>Where power-ups come on a side road. It begins like the main one.</summary>
    public PowerupSpawnLimit[] GetRouteSpawnLimits(MovementDirection direction) =>
        Route(direction).SpawnLimits ??= [.. LevelController.instance!.PowerupSpawnLimits];

    private ref JunctionRoute Route(MovementDirection direction)
    {
        for (int i = 0; i < AlternativeRoutes.Length; i++)
            if (AlternativeRoutes[i].Direction == direction) return ref AlternativeRoutes[i];
        return ref (new JunctionRoute[1])[0];
    }
}
