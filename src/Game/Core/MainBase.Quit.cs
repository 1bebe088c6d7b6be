namespace Varnel.Base;

public abstract partial class MainBase
{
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
        if (Main.instance != null) Main.instance.menuIsLoading = true;
        App.Quit(exitCode);
    }
}
