using System.Text;

namespace Varnel.Base;

public abstract partial class MainBase
{
    private static int mainThread;

    /// <summary>Game seconds since the last frame.</summary>
    public static float deltaTime { get; private set; }
    /// <summary>Real seconds since the last frame, at most 1.</summary>
    public static float unscaledDeltaTime { get; private set; }
    /// <summary>The same in whole milliseconds; what is left over counts in later frames.</summary>
    public static int unscaledDeltaTimeMillis { get; private set; }
    /// <summary>Runs from 1 to 127 and round again, so that 0 can stand for never.</summary>
    public static byte byteFrameCounter { get; private set; } = 1;

    /// <summary>The camera that draws the game; whoever switches cameras writes it.</summary>
    public static Camera? ActiveCamera { get; set; }

    /// <summary>For short use on the main thread. Whoever has built a text takes it, see <see cref="TextUtil.TakeText"/>.</summary>
    public static StringBuilder StringBuilder { get; } = new();

    public static EventSystem? DummyEventSystemInstance => EventSystem.Current;

    /// <summary>The application is ending.</summary>
    public static bool quitting { get => field || App.Quitting; set; }

    public static int SecondsSinceEpoch => Tools.getSecondsSinceEpoch() + AddedSeconds;
    /// <summary>By the player's own clock.</summary>
    public static int SecondsSinceEpochNow => Tools.getSecondsSinceEpochNow() + AddedSeconds;

    /// <summary>By how much development has moved the game's clock.</summary>
    public static int AddedSeconds => AddedHours() * 3600;
    public static Func<int> AddedHours { get; set; } = static () => 0;

    public static void RecordMainThread() => mainThread = Environment.CurrentManagedThreadId;
    public static bool IsMainThread() => Environment.CurrentManagedThreadId == mainThread;

    /// <summary>Asks the system anew: the player may have changed it meanwhile.</summary>
    public static string GetCurrentCultureString()
    {
        App.Culture.ClearCachedData();
        return App.Culture.Name;
    }

    /// <summary>Shows a web address in the player's browser.</summary>
    public static void OpenURL(string address, bool ignored = false) => App.OpenUrl(address);
}
