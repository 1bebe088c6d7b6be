namespace Game;

/// <summary>Calls the phone's activity. What fails there is logged and lost, and whoever asked goes on.</summary>
public class AndroidSdk
{
    /// <summary>A program for phones names its activity here before the game starts. A desktop has none.</summary>
    public static IAndroidActivity? RunningActivity { get; set; }

    public AndroidSdk(bool isEnable)
    {
        if (isEnable) CurrentActivity = RunningActivity ?? throw new InvalidOperationException("There is no activity to call.");
    }

    public IAndroidActivity? CurrentActivity { get; }

    public void Call(string method, params object[] arguments) =>
        Guard(method, activity => { activity.Call(method, arguments); return true; });

    public T? CallReturn<T>(string method, params object[] arguments) =>
        Guard(method, activity => activity.CallReturn<T>(method, arguments));

    public static void DebugLog(string text) => Log.Info(KeldaSdk.LogMark + text);

    private T? Guard<T>(string method, Func<IAndroidActivity, T> call)
    {
        if (CurrentActivity is null) return default;
        try { return call(CurrentActivity); }
        catch (Exception e)
        {
            Log.Exception(e, method);
            return default;
        }
    }

    // Nothing in the game calls these yet.

    /// <summary>Without an activity nothing is called, and every answer is empty.</summary>
    public bool IsEnable => CurrentActivity is not null;

    public void CallStatic(string method, params object[] arguments) =>
        Guard(method, activity => { activity.CallStatic(method, arguments); return true; });
}
