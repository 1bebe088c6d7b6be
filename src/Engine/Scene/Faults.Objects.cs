/*
 * Logs an exception with the place it came from, so that a component's fault names node path,
 * class and callback.
 */
namespace Engine;

internal static partial class Faults
{
    public static void Report(Exception exception, EngineObject at, string callback) =>
        Log.Exception(exception, at switch
        {
            Component component => component.Node.Path + " " + component.GetType().Name + "." + callback,
            Node node => node.Path + " " + callback,
            _ => at.Name + " " + callback,
        });
}
