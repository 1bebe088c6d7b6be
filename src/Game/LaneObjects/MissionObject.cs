namespace Game;

/// <summary>What the player of a mission runs after.</summary>
public sealed partial class MissionObject : Component
{
    public MissionGoal missionGoal;
    /// <summary>The lead at the start of the chase.</summary>
    public float distFromPlayer = 50;
    public float heightModifier;
    public float fallingSpeed = 0.99f;
    public float raycastOffset = 2;
    public float fixedDistanceMod;
    public Animator? animator;
    public string animTriggerName = "";
    public TimelineType missionEndTimeline;
    public Node? propParent;
    public Node? prop;
    /// <summary>Props that exist only while the start animation plays.</summary>
    public Node?[] startProps = [];
    public AutopilotController? autopilot;
    public bool OnHighGround;

    public Lane currentLane { get; set; }
    public float startAnimDuration { get; set; }
    public float distanceRun { get; set; }
    public bool LaneChangeInProgress { get; set; }
    public bool JumpInProgress { get; set; }
    public bool SlideInProgress { get; set; }

    public void InitMissionObj() => NotYet.Say();
    public void Jump(float ignored) => NotYet.Say();
    public void Slide(float ignored) => NotYet.Say();
    public void ChangeLane(Lane lane) => NotYet.Say();
    public void EnableVisuals(bool visible) => NotYet.Say();
}
