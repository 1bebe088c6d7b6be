namespace Varnel.Base;

public abstract partial class MainBase
{
    /// <summary>Ends the application after this frame. Only the first call counts.</summary>
    public static void quit() => Quit(0);

    /// <summary>
    /// Ends the application because it cannot go on. The player first reads what he can do about it, if there is anything.
    /// </summary>
    public static void quit(string reason, string advice = "")
    {
        Log.Error(reason);
        if (advice.Length == 0 || LoadingScreenBase.instance.Live() is not LoadingScreenBase screen) Quit(1);
        else
        {
            quitting = true;
            screen.ShowAdvice(advice, () => Quit(1));
        }
    }

    private static void Quit(int exitCode)
    {
        quitting = true;
        if (Main.instance != null) Main.instance.menuIsLoading = true;
        App.Quit(exitCode);
    }
}
