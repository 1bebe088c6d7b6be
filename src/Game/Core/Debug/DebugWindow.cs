namespace Game;

/// <summary>
/// Tools for development above the game: a list of entries, and short texts that stay when the window is hidden. Every build has it;
/// three fingers, or Ctrl+F1, open it. Here are the switches that others read.
/// </summary>
/// <remarks>
/// All other parts lie in App.<br/>
/// Entries: the list of all entries; each draws itself in one of the parts below.<br/>
/// Faults: bad conditions, such as a slow disk, a bad network and errors.<br/>
/// Level: the road, panels, shaders, and the way to the model preview.<br/>
/// Performance: resolution, smoothing, memory and detailed lines of the log.<br/>
/// Progress: missions, coins, scores and what is unlocked.<br/>
/// Run: the runner, his speed and his power-ups.<br/>
/// SaveData: the values of the save, its end, test groups and reports.<br/>
/// Statistics: the figures of the run.<br/>
/// Time: the speed of time, the frame rate and lags.<br/>
/// Overlay: the short texts that stay when the window is hidden.<br/>
/// Drawing: the window itself, its list and what entries draw with.<br/>
/// Opening: the three fingers.<br/>
/// Life: its beginning, its frames and its end.<br/>
/// </remarks>
public sealed partial class DebugWindow : Component
{
    public const string ButtonText_CorruptSave = "corruptSave";
    public const string ButtonText_StartOffset = "StartOffset";

    /// <summary>The switches that this device keeps, there before any window.</summary>
    public static readonly EnumPrefs<DebugPrefKey> save = new();

    /// <summary>The window created last; none once the one of the start is closed.</summary>
    public static DebugWindow? instance { get; private set; }

    /// <summary>Players find the window, too. What would lock them out of their game works only where it is developed.</summary>
    public static bool IsForDevelopers { get; set; } =
#if DEBUG
        true;
#else
        false;
#endif

    /// <summary>Nothing is loaded while this is set, and the game never reaches its menu: players could not undo it.</summary>
    public static bool IsLoadingPaused => IsForDevelopers && save.GetBool(DebugPrefKey.AsyncLoadPaused_Bool);

    private readonly List<DebugButton> buttonsToRemove = [];

    /// <summary>The entries in the order in which they are drawn.</summary>
    internal List<DebugButton> buttons { get; } = [];

    public bool showGUI { get; set; }
    /// <summary>Seconds until the fingers count again.</summary>
    public float toggleCooldown { get; set; }
    /// <summary>Only pinned entries are drawn.</summary>
    public bool Minimized { get; set; }
    public float lastWidth { get; set; }
    public float lastHeight { get; set; } = 600;
    /// <summary>Errors since the start.</summary>
    public int badLogs { get; set; }
    /// <summary>Calls that wait for their turn: one runs each frame.</summary>
    public List<Action> onePerFrameCallList { get; } = [];

    // Entries that others read.
    public DebugButton? DebugButton_FastNotifications { get; private set; }
    public DebugButton? DebugButton_OnScreenDisplay { get; private set; }
    /// <summary>The entry's data is a mask of sites, its number the site that runs begin in.</summary>
    public DebugButton? DebugButton_SiteRestrictions { get; private set; }
    public DebugButton? DebugButton_ErrorPause { get; private set; }
    /// <summary>The entry's number is a <see cref="JobQueueMode"/>.</summary>
    public DebugButton? DebugButton_JobQueueControl { get; private set; }
    /// <summary>The entry's number is the player's test group, 0 for none and below for any.</summary>
    public DebugButton? DebugButton_ForceAbTest { get; private set; }

    /// <summary>Blocks the thread.</summary>
    public static void Lag(float seconds)
    {
        System.Diagnostics.Stopwatch passed = System.Diagnostics.Stopwatch.StartNew();
        while (passed.Elapsed.TotalSeconds < seconds) Thread.Sleep(1);
    }

    /// <summary>Makes the list of entries, once.</summary>
    public partial void populateInGame();

    public DebugButton? GetDebugButton(string text) => buttons.Find(button => button.text == text);
}
