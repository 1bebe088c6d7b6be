/*
 * Keeps the state of the debug interface: whether it is shown or minimized, its last size, a count
 * of errors and a list of waiting actions. The constants, the preferences and the mission calls
 * are static, so they can be reached without a window. What belongs to one window goes through the
 * static instance instead.
 */
namespace Game;

/// <summary>Tools for development, above the game.</summary>
public sealed partial class DebugWindow : Component
{
    public const string ButtonText_CorruptSave = "corruptSave";
    public const string ButtonText_StartOffset = "StartOffset";

    /// <summary>There before any window.</summary>
    public static readonly EnumPrefs<DebugPrefKey> save = new();

    /// <summary>
    /// Null until OnCreate has run, so code that may come earlier has to check it. A second window
    /// would take the place of the first.
    /// </summary>
    public static DebugWindow? instance { get; private set; }

    public bool showGUI { get; set; }
    public float toggleCooldown { get; set; }
    public bool Minimized { get; set; }
    public float lastWidth { get; set; }
    public float lastHeight { get; set; } = 600;
    /// <summary>Errors since the start.</summary>
    public int badLogs { get; set; }
    /// <summary>One of them runs each frame.</summary>
    public List<Action> onePerFrameCallList { get; } = [];

    /// <summary>
    /// These four start as null and stay so until something assigns a button.
    /// </summary>
    public DebugButton? DebugButton_SiteRestrictions { get; set; }
    public DebugButton? DebugButton_JobQueueControl { get; set; }
    public DebugButton? DebugButton_ForceAbTest { get; set; }
    public DebugButton? DebugButton_ErrorPause { get; set; }

    public void populateInGame() => NotYet.Say();
    public void addButton(DebugButton button) => NotYet.Say();
    public void removeButton(DebugButton button) => NotYet.Say();
    /// <summary>
    /// Null is a possible answer, so check it before using the button.
    /// </summary>
    public DebugButton? GetDebugButton(string text) => NotYet.Answer<DebugButton?>(null);
    /// <summary>Blocks the thread.</summary>
    public static void Lag(float seconds) => NotYet.Say();
    public static void SkipMission(bool showHome) => NotYet.Say();
    public static void RollbackMission() => NotYet.Say();

    protected override void OnCreate() => instance = this;
}
