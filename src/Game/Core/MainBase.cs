using System.Text;

namespace Varnel.Base;

/// <summary>
/// The object that lives as long as the application; its turn comes before all others in a frame. Here is what everybody reads from
/// it: the times of the frame, the game's clock, the present camera.
/// </summary>
/// <remarks>
/// Quit: ends the application.<br/>
/// Session (in Progress): who plays, the clock of the run, the executers of skills; keeps what comes with this object for all scenes.<br/>
/// Adverts (in Progress): what screens ask about adverts, always answered with no.<br/>
/// Advice (in Interface): ends the application after the player has read what he can do about it.<br/>
/// Frame (in App): its first frame, its work in each frame, and what follows a pause of the window.<br/>
/// Travel (in App): the ways to the menu and into a run.<br/>
/// </remarks>
[Order(frame: -1000)]
public abstract partial class MainBase : Component
{
    private static int mainThread;

    /// <summary>Game seconds since the last frame.</summary>
    public static float deltaTime { get; private set; }
    /// <summary>Real seconds since the last frame, at most 1.</summary>
    public static float unscaledDeltaTime { get; private set; }
    /// <summary>Whole real milliseconds since the last frame; what is left over counts in later frames.</summary>
    public static int unscaledDeltaTimeMillis { get; private set; }
    /// <summary>The number of the frame, from 1 to 127 and round again, so that 0 can stand for never.</summary>
    public static byte byteFrameCounter { get; private set; } = 1;

    /// <summary>The camera that draws the game; whoever switches cameras writes it.</summary>
    public static Camera? ActiveCamera { get; set; }

    /// <summary>For short texts on the main thread. Whoever has built a text takes it, see <see cref="TextUtil.TakeText"/>.</summary>
    public static StringBuilder StringBuilder { get; } = new();

    public static EventSystem? DummyEventSystemInstance => EventSystem.Current;

    /// <summary>The application is ending.</summary>
    public static bool quitting { get => field || App.Quitting; set; }

    public static int SecondsSinceEpoch => Tools.getSecondsSinceEpoch() + AddedSeconds;
    /// <summary>The game's clock by the player's own date and time of day.</summary>
    public static int SecondsSinceEpochNow => Tools.getSecondsSinceEpochNow() + AddedSeconds;

    /// <summary>By how much development has moved the game's clock.</summary>
    public static int AddedSeconds => AddedHours() * 3600;
    public static Func<int> AddedHours { get; set; } = static () => 0;

    public static void RecordMainThread() => mainThread = Environment.CurrentManagedThreadId;
    public static bool IsMainThread() => Environment.CurrentManagedThreadId == mainThread;

    /// <summary>Asks the system for its language anew: the player may have changed it meanwhile.</summary>
    public static string GetCurrentCultureString()
    {
        App.Culture.ClearCachedData();
        return App.Culture.Name;
    }

    /// <summary>Shows a web address in the player's browser.</summary>
    public static void OpenURL(string address, bool ignored = false) => App.OpenUrl(address);
}
