namespace Game;

public static class JunctionRouteStarter
{
    /// <summary>Begins the side roads of a junction that has its place.</summary>
    public static void StartJunctionRoutes(BlockPromise junction) => NotYet.Say();
}
