namespace Game;

/// <summary>
/// Steers a runner, or what he runs after, around obstacles. Triggers in the blocks tell it what to do; besides, it looks now and
/// then whether its lane stays free.
/// </summary>
public sealed class AutopilotController : Component
{
    /// <summary>Stronger than any swipe.</summary>
    private const float Magnitude = 1000;
    private const int CheckFrameInterval = 3;
    /// <summary>What a mission object wants to have free before it.</summary>
    private const float MissionObjectSight = 10;
    /// <summary>Seconds before an obstacle or a hole at which the runner takes off. Earlier he would come down in it.</summary>
    private const float TakeOff = 0.2f;

    public bool onlyFollowTriggers;
    public BasicRunnerController? basicRunner;
    public MissionObject? missionObject;

    private readonly Hit[] hitBuffer = new Hit[10];
    private int hitMask;
    private SphereCollider? sweepCollider;
    private LevelTrigger? obeyed;

    private static MainCharacterController Runner => LevelController.instance!.MainCharacterController;

    protected override void OnCreate()
    {
        if (basicRunner == null) basicRunner = Node.Get<BasicRunnerController>();
        if (missionObject == null) missionObject = Node.Get<MissionObject>();
        hitMask = LayerIds.LayerMask_Trigger | LayerIds.LayerMask_Obstacle | LayerIds.LayerMask_Collectable | LayerIds.LayerMask_Ramp;
    }

    protected override void OnStart()
    {
        if (sweepCollider == null) sweepCollider = Runner.BasicRunner.StandCollider;
    }

    protected override void OnFrame()
    {
        CheckHits();
        if (Time.FrameCount % CheckFrameInterval != 0 || Time.Scale <= 0 || onlyFollowTriggers) return;
        if (basicRunner != null) CheckBestLaneBasicRunner();
        if (missionObject != null) CheckBestLaneMissionObject();
    }

    /// <summary>Obeys the triggers on the way of this frame.</summary>
    public void CheckHits()
    {
        if (sweepCollider == null) return;
        Vector3 way = Runner.ActiveController.Movement;
        int count = Physics.SweepSphere(Node.Position, sweepCollider.Radius, way, way.Length(), hitMask, hitBuffer);
        foreach (ref readonly Hit hit in hitBuffer.AsSpan(0, count))
        {
            if (hit.Collider == null || hit.Collider.Node.Layer != LayerIds.layer_Trigger
                || hit.Collider.Node.Get<LevelTrigger>().Live() is not { } trigger || trigger == obeyed) continue;
            // It takes the runner some frames to pass through a trigger.
            obeyed = trigger;
            switch (trigger.GlobalType)
            {
                case GlobalType.AI_Jump_Trigger: Jump(); break;
                case GlobalType.AI_Slide_Trigger: Slide(); break;
                case GlobalType.AI_Left_Trigger: ChangeLane(trigger, -1); break;
                case GlobalType.AI_Right_Trigger: ChangeLane(trigger, 1); break;
            }
        }
    }

    /// <summary>On a mirrored block the way leads to the other side.</summary>
    private void ChangeLane(LevelTrigger trigger, int side)
    {
        if (trigger.Node.GetAbove<Block>().Live() is { LaneObjectPosMult: < 0 }) side = -side;
        if (basicRunner != null && Runner.ActiveController is WallRunController wall)
        {
            if (side < 0) wall.MoveLeft(Magnitude);
            else wall.MoveRight(Magnitude);
            return;
        }
        ChangeLane((Lane)Math.Clamp((int)LevelController.GetClosestLane(Node.Position.X) + side, (int)Lane.Left, (int)Lane.Right));
    }

    public void CheckBestLaneBasicRunner()
    {
        if (basicRunner == null || !basicRunner.Enabled || basicRunner.MovementState != MoveState.Running
            || !basicRunner.ControlState.HasFlag(ControlFlags.MovementControl)
            // Half-way over the runner is in no lane, and on a roof the roof itself would look like an obstacle.
            || basicRunner.LaneChangeInProgress || basicRunner.LaneChangeRequestPending || basicRunner.OnHighGround) return;
        float sight = 4 * basicRunner.Movement.Z + 5;
        if (IsCurrentLaneSafe(sight)) return;
        SafeLaneChoice choice = Runner.GetSafestLane(Node, basicRunner.CurrentLane, sight - 1);
        if (!choice.needToJump || !IsCurrentLaneSafe(TakeOff * basicRunner.CurrentMovementSpeed)) Follow(choice, basicRunner.CurrentLane);
    }

    public void CheckBestLaneMissionObject()
    {
        if (missionObject == null || missionObject.JumpInProgress || missionObject.SlideInProgress || missionObject.LaneChangeInProgress
            || missionObject.OnHighGround || IsCurrentLaneSafe(MissionObjectSight)) return;
        SafeLaneChoice choice = Runner.GetSafestLane(Node, missionObject.currentLane, MissionObjectSight - 1);
        if (missionObject.Enabled) Follow(choice, missionObject.currentLane);
    }

    /// <summary>Whether the lane stays free for more than that distance.</summary>
    public bool IsCurrentLaneSafe(float distance)
    {
        Vector3 place = Node.Position;
        (int row, int col) = MainCharacterController.CellAt(place);
        float front = basicRunner != null ? Runner.FrontOf(place.Z) : place.Z;
        return MainCharacterController.LaneSafeDistanceLeft(row, col, front, checkBelow: true, triggerMinimum: 0) > distance;
    }

    private void Follow(in SafeLaneChoice choice, Lane current)
    {
        if (choice.isBad) return;
        if (choice.needToSlide) Slide();
        else if (choice.needToJump) Jump();
        else if (choice.lane != current) ChangeLane(choice.lane);
    }

    private void Jump()
    {
        if (basicRunner != null) basicRunner.Jump(Magnitude);
        else missionObject.Live()?.Jump(Magnitude);
    }

    private void Slide()
    {
        if (basicRunner != null) basicRunner.Slide(Magnitude);
        else missionObject.Live()?.Slide(Magnitude);
    }

    private void ChangeLane(Lane lane)
    {
        if (basicRunner != null) basicRunner.ChangeLane(lane, ignored: false);
        else missionObject.Live()?.ChangeLane(lane);
    }
}
