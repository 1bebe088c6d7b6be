namespace Varnel.Base;

public abstract partial class MainBase
{
    internal static MainBase? current { get; private set; }

    /// <summary>A menu or a level is on its way, until the objects of its scene exist.</summary>
    public bool menuIsLoading { get; set; }

    /// <summary>Ends the application after this frame. Only the first call counts.</summary>
    public static void quit() => Quit(0);

    /// <summary>Ends the application because it cannot go on.</summary>
    public static void quit(string reason)
    {
        Log.Error(reason);
        Quit(1);
    }

    private static void Quit(int exitCode)
    {
        quitting = true;
        if (current != null) current.menuIsLoading = true;
        App.Quit(exitCode);
    }
}
