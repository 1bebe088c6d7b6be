/*
 * Keeps what the tutorial waits for, a swipe or a closed panel, and the handles of its running
 * routines. Callers get the component through GetOrCreateInstance, which adds one to the main
 * object if there is none; OnCreate then publishes it as instance. The tutorial steps themselves
 * go to NotYet and leave the waiting state as it is.
 */
namespace Game;

/// <summary>Teaches the moves during a run.</summary>
public sealed partial class TutorialSystem : Component
{
    /// <summary>
    /// Only reads what exists and may be null; GetOrCreateInstance is the way to get one for
    /// certain.
    /// </summary>
    public static TutorialSystem? instance { get; private set; }

    public UiCanvas_Tutorial? tutorialCanvas { get; set; }
    /// <summary>The move that the open hint asks for.</summary>
    public SwipeType waitForSwipe { get; set; }
    /// <summary>The run stands until the open information is closed.</summary>
    public bool waitForTutorialPanel { get; set; }
    public float minimumDisplayTimeLeft { get; set; }
    public GlobalType triggerType { get; set; }
    /// <summary>
    /// Each of the three routines has a handle of its own, so one can be stopped without the
    /// others.
    /// </summary>
    public RoutineHandle collectableInfoHandle { get; set; }
    public RoutineHandle glideTutorialHandle { get; set; }
    public RoutineHandle stuntTutorialHandle { get; set; }

    /// <summary>Makes one on the main object when there is none.</summary>
    public static TutorialSystem GetOrCreateInstance()
    {
        // Returning here keeps repeated calls from adding a second component.
        if (instance != null) return instance;
        // Needs a Main instance: without one this throws, as the null check is only silenced.
        TutorialSystem made = Main.instance!.Node.Add<TutorialSystem>();
        GameLog.Write(made, "TutorialSystem was not active when requested, added component", GameLogLevel.DLevel2);
        // Returns the component just added, not instance, so the result doesn't depend on when
        // OnCreate runs.
        return made;
    }

    public void StartWaitingForInput(GlobalType trigger, bool skipIfAlreadySwiped) => NotYet.Say();
    public void InputReceived(bool force) => NotYet.Say();
    public void TriggerTutorialDone(GlobalType trigger) => NotYet.Say();
    public void ShowCollectableInfo(TutorialType type) => NotYet.Say();
    public void ShowCollectableInfoDelay(float delay, TutorialType type) => NotYet.Say();
    public void StartGlideTutorial() => NotYet.Say();
    public void StartStuntTutorial() => NotYet.Say();
    /// <summary>
    /// An iterator of waits, which does nothing until something steps through it; the same goes for
    /// the two below.
    /// </summary>
    internal IEnumerator<Wait> CollectableInfoRoutine(float delay, TutorialType tutorialType) => NotYet.Routine();
    internal IEnumerator<Wait> GlideTutorialRoutine() => NotYet.Routine();
    internal IEnumerator<Wait> StuntTutorialRoutine() => NotYet.Routine();
    public void CancelAllTutorials() => NotYet.Say();
    public void Done() => NotYet.Say();
    public void GetTutorialPanel() => NotYet.Say();
    /// <summary>
    /// Static, so a runner can be passed without a tutorial existing.
    /// </summary>
    public static void FreezeRunner(BasicRunnerController runner) => NotYet.Say();

    /// <summary>
    /// Replaces any earlier instance without a check.
    /// </summary>
    protected override void OnCreate() => instance = this;
}
