namespace Game;

/// <summary>
/// Teaches the moves during a run: the game stands still until the player has made the move that is asked for, or has read
/// what is explained. It looks at a move before the runner begins it, so that a wrong one can be taken back.
/// </summary>
/// <remarks>
/// Prompts: hints that ask for a move, and explanations that the player closes.<br/>
/// Collectables: explains what the mission collects.<br/>
/// Glide: teaches gliding.<br/>
/// Stunts: explains the first stunt, and leads the runner from coin to coin.
/// </remarks>
[Order(frame: 100)]
public sealed partial class TutorialSystem : Component
{
    /// <summary>The tutorial that the first mission teaches.</summary>
    private const int tutorialId = 1;

    private TutorialAsset tutorialAsset = null!;

    public static TutorialSystem? instance { get; private set; }

    public UiCanvas_Tutorial? tutorialCanvas { get; set; }
    /// <summary>The move that the open hint asks for.</summary>
    public SwipeType waitForSwipe { get; set; }
    /// <summary>Whether the run stands until the open explanation is closed.</summary>
    public bool waitForTutorialPanel { get; set; }
    /// <summary>Seconds in which a move doesn't count: the player cannot have seen the hint yet.</summary>
    public float minimumDisplayTimeLeft { get; set; }
    public GlobalType triggerType { get; set; }

    private static GUIPanels Panels => GUIPanels.instance!;
    private static MainCharacterController? Runner => LevelController.instance.Live()?.MainCharacterController.Live();

    /// <summary>The living system; makes one on the main object when there is none.</summary>
    public static TutorialSystem GetOrCreateInstance()
    {
        if (instance != null) return instance;
        TutorialSystem made = Main.instance!.Node.Add<TutorialSystem>();
        GameLog.Write(made, GameLogLevel.DLevel2, "TutorialSystem was not active when requested, added component");
        return made;
    }

    /// <summary>Removes the system after the last lesson. What still refers to it can finish its step.</summary>
    public void Done()
    {
        if (instance == this) instance = null;
        Tools.Destroy(this);
    }

    /// <summary>Counts a stage of the tutorial, and ends it with the last one.</summary>
    public void TriggerTutorialDone(GlobalType trigger)
    {
        tutorialAsset.CountTrigger(tutorialId, trigger);
        if (tutorialAsset.CountCompletedStates(tutorialId, trigger) < 1 || !tutorialAsset.FindState(tutorialId, trigger).tutorialEnd)
            return;
        MainBase.UserDataInstance.setFlag(SaveFlagId.TutorialDone, true);
        Done();
    }

    public void CancelAllTutorials()
    {
        Routines.Shared.Kill(stuntTutorialHandle);
        stuntTutorialHandle = default;
        if (!glideTutorialHandle.IsRunning) return;
        Routines.Shared.Kill(glideTutorialHandle);
        glideTutorialHandle = default;
        waitForSwipe = SwipeType.None;
        triggerType = GlobalType.None;
        if (Runner.Live() is { } player) player.lastSwipeType = SwipeType.None;
    }

    /// <summary>Holds the runner where he is.</summary>
    public static void FreezeRunner(BasicRunnerController runner)
    {
        runner.ControlState = ControlFlags.MovementControl;
        runner.ForceStopAllMovement();
        if (Time.Scale <= 0.01f) runner.Movement = Vector3.Zero;
        else runner.Movement.X = 0;
    }

    protected override void OnCreate()
    {
        instance = this;
        tutorialAsset = ResLoad.LoadNeededAsset<TutorialAsset>("RUdeza/TutorialAsset", ".asset", bundleIndex: 0)!;
        tutorialAsset.ResetTriggerCounts();
        GameLog.Write(this, GameLogLevel.DLevel2, "TutorialSystem Started");
    }

    protected override void OnFrame()
    {
        if (waitForSwipe != SwipeType.None) WaitForMove();
        else if (waitForTutorialPanel) WaitForReader();
    }

    protected override void OnDestroy() => CancelAllTutorials();
}
