namespace Varnel.Base;

public abstract partial class MainBase
{
    /// <summary>Ends the application because it cannot go on. The player first reads what he can do about it.</summary>
    public static void quit(string reason, string advice)
    {
        if (advice.Length == 0 || LoadingScreenBase.instance.Live() is not LoadingScreenBase screen)
        {
            quit(reason);
            return;
        }
        Log.Error(reason);
        quitting = true;
        screen.ShowAdvice(advice, static () => Quit(1));
    }
}
