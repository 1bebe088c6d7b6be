namespace Engine;

/// <summary>Where exceptions of callbacks end: they are logged and the game goes on; tests look at <see cref="Caught"/>.</summary>
internal static class Faults
{
    private static readonly Lock Guard = new();
    private static List<Exception> caught = [];

    public static void Report(Exception exception, string during)
    {
        Log.Exception(exception, during);
        lock (Guard) caught.Add(exception);
    }

    public static void Report(Exception exception, EngineObject at, string callback) =>
        Report(exception, at switch
        {
            Component component => component.Node.Path + " " + component.GetType().Name + "." + callback,
            Node node => node.Path + " " + callback,
            _ => at.Name + " " + callback,
        });

    /// <summary>The exceptions since the last call.</summary>
    public static IReadOnlyList<Exception> Take()
    {
        lock (Guard)
        {
            if (caught.Count == 0) return [];
            List<Exception> taken = caught;
            caught = [];
            return taken;
        }
    }
}
