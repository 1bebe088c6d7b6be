namespace Game;

/// <summary>
/// What the player of a mission runs after. Its lead shrinks as he comes near his target. Some hover over the road, others run on it.
/// </summary>
public sealed partial class MissionObject : Component
{
    private const string SackClip = "Ferret_Robber_Mission_Start_Money_Sack";

    public MissionGoal missionGoal;
    /// <summary>The lead at the start of the chase.</summary>
    public float distFromPlayer = 50;
    public float heightModifier;
    /// <summary>What is left each frame of the height above an obstacle that has been passed.</summary>
    public float fallingSpeed = 0.99f;
    public float raycastOffset = 2;
    /// <summary>A distance that is always added to the lead.</summary>
    public float fixedDistanceMod;
    public Animator? animator;
    /// <summary>The animator's trigger that is fired now and then; none without a name.</summary>
    public string animTriggerName = "";
    public TimelineType missionEndTimeline;
    /// <summary>What the object carries; the start of the run gives it its place after the start animation.</summary>
    public Node? prop;
    /// <summary>Props that exist only while the start animation plays.</summary>
    public Node?[] startProps = [];
    public AutopilotController? autopilot;
    public bool OnHighGround;

    private readonly List<Renderer> renderers = [];
    private bool initialized;

    /// <summary>The rest of the lead when the target is reached.</summary>
    public float endingDistModifier { get; set; } = 20;
    public Lane currentLane { get; private set; }
    /// <summary>Seconds of the start animation, for which the run waits.</summary>
    public float startAnimDuration { get; private set; }

    private static BasicRunnerSettings Settings => LaneObject.General.BasicRunnerSettings;

    /// <summary>The way to the next star, counted like the player's.</summary>
    private static int Target => DataHandler.instance!.GetMissionTargetValue(Main.instance!.RuntimeStatisticsValues.CurrentMissionIndex);

    protected override void OnStart() => InitMissionObj();

    protected override void OnLate()
    {
        if (initialized) UpdatePosition();
    }

    public void InitMissionObj()
    {
        // Only a mission has somebody to run after.
        if (initialized || SlowMotionController.CurrentMission is null) return;
        if (animator == null) animator = Node.GetBelow<Animator>();
        if (autopilot == null) autopilot = Node.Get<AutopilotController>();
        if (autopilot != null) autopilot.Enabled = false;
        Node.GetAllBelow(renderers);
        BeginMoving();
        totalDistance = endingDistModifier + Target;
        floor = LevelController.GetGroundYPos();
        Node.Position = new Vector3(0, heightModifier, distFromPlayer);
        Delay(nameof(TryPlayIdleTrigger), 1);
        initialized = true;
    }

    /// <summary>Shows or hides the object, which is out of sight while the player flies above the town.</summary>
    public void EnableVisuals(bool visible)
    {
        foreach (Renderer renderer in renderers)
            if (renderer != null) renderer.Enabled = visible;
    }

    public void TryPlayIdleTrigger()
    {
        Delay(nameof(TryPlayIdleTrigger), 1);
        if (!endReached && Rng.Shared.Value >= 0.5f && animTriggerName.Length > 0) animator.Live()?.SetTrigger(animTriggerName);
    }

    private void BeginMoving()
    {
        switch (missionGoal)
        {
            case MissionGoal.Run_Catch_Balloon: Fly(2); break;
            case MissionGoal.Run_Catch_Paper or MissionGoal.Run_Catch_Drone: Fly(5); break;
            case MissionGoal.Run_Catch_Ferret:
                Run();
                animator.Live()?.SetTrigger("Run");
                break;
            case MissionGoal.Run_Catch_Ferret_Money_Sack:
                Run();
                if (animator == null) break;
                animator.SetTrigger("MoneySackStart");
                animator.Play("MoneySack", layer: 0, 0.01f);
                animator.SetBool("MoneySack", true);
                startAnimDuration = AnimatorParameterCache.GetClipLength(animator, SackClip);
                break;
        }

        void Fly(float lead)
        {
            (isFlying, fallingSpeed, raycastOffset, fixedDistanceMod) = (true, 0.99f, 2, lead);
            animator.Live()?.SetTrigger("Forward");
        }

        void Run() => (fallingSpeed, raycastOffset, fixedDistanceMod) = (0.95f, 2, 10);
    }
}
