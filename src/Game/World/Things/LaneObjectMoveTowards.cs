namespace Game;

/// <summary>Moves a lane object to a place or after a node. Until it arrives nothing can touch it.</summary>
public sealed partial class LaneObjectMoveTowards(Node movedTransform)
{
    private const float ArrivalDistanceSqr = 0.81f;
    private const float MaxMoveSeconds = 10;

    private RoutineHandle routineHandle;

    public Node movedTransform { get; } = movedTransform;
    public LaneObject? laneObject { get; set; }
    /// <summary>1 after the end of a movement.</summary>
    public byte cleaned { get; set; }
    /// <summary>Has no effect.</summary>
    public byte expectToBeKilled { get; set; }

    public bool IsMoving => routineHandle.IsRunning;

    private static MainCharacterController Runner => LevelController.instance!.MainCharacterController;

    // An object that is already on the way is left alone.

    /// <summary>Moves the object to a place on an arc.</summary>
    public void FlyToPosition(Vector3 targetPos, float speed, float arcHeight, LaneObject laneObject)
    {
        if (!IsMoving) Start(FlyToPositionRoutine(laneObject, targetPos, speed, arcHeight));
    }

    /// <summary>Moves the object to a place, faster and faster, with a jump on the way.</summary>
    public void MoveTowards(Vector3 targetPos, float speed, float jumpHeightModifier)
    {
        if (!IsMoving) Start(JumpTowardsPositionRoutine(targetPos, speed, jumpHeightModifier));
    }

    /// <summary>Moves the object to a node that comes nearer, with a small jump at the start. One that has passed is let go.</summary>
    public void MoveTowards(Node target, float speed)
    {
        if (IsMoving) return;
        if (target.Position.Z > movedTransform.Position.Z) HandleDestroyComponent();
        else Start(MoveTowardsTargetRoutine(target, speed));
    }

    /// <summary>Ends the movement and leaves the object to the runner again.</summary>
    public void HandleDestroyComponent()
    {
        if (cleaned == 1) return;
        cleaned = 1;
        expectToBeKilled = 0;
        if (movedTransform != null) movedTransform.LocalScale = Vector3.One;
        Routines.Shared.Kill(routineHandle);
        routineHandle = default;
        if (laneObject != null)
        {
            laneObject.EnableColliders(true);
            laneObject.moveTowardsTarget = null;
            GameLog.Write(this, GameLogLevel.DLevel3, $"HandleDestroyComponent {Tools.getFullPath(laneObject.MyTransform)} " +
                $"block {laneObject.GetBlockDebugString()} isExtra {laneObject.isExtraCollectable}");
        }
        laneObject = null;
    }

    /// <summary>A place on an arc, whose top is so high above the straight way.</summary>
    public static Vector3 ParabolicLerp(Vector3 start, Vector3 end, float height, float t) =>
        MathX.Lerp(start, end, t) + new Vector3(0, 4 * height * t * (1 - t), 0);

    public override string ToString() => $"{nameof(LaneObjectMoveTowards)}(moving {IsMoving}, cleaned {cleaned})";

    private void Start(IEnumerator<Wait> routine)
    {
        cleaned = 0;
        routineHandle = Routines.Shared.Run(routine);
    }

    /// <summary>Lets a coin that has landed while the magnet is on fly straight on to the player.</summary>
    private bool GoOnToMagnet()
    {
        if (!MagnetSkill.MagnetActive || laneObject == null || laneObject.ObjectType != LaneObjectType.Collectable_Coin) return false;
        routineHandle = default;
        expectToBeKilled = 1;
        MoveTowards(Runner.MyTransform, Runner.GetBaseMovementSpeed() + LaneObject.General.MagnetPullSpeedMoreThanPlayerSpeed);
        return true;
    }

    private void Finish(Vector3 place)
    {
        if (movedTransform != null) movedTransform.Position = place;
        SnapToPlayerIfReached();
        HandleDestroyComponent();
    }

    /// <summary>Puts an object that ends beside the player into him, so that he collects it with his next step.</summary>
    private void SnapToPlayerIfReached()
    {
        if (movedTransform == null || laneObject == null || !laneObject.Node.Active || !laneObject.IsCollectable) return;
        Vector3 player = Runner.MyTransform.Position;
        if (Vector3.DistanceSquared(movedTransform.Position, player) >= ArrivalDistanceSqr) return;
        MovementController controller = Runner.ActiveController;
        if (controller != null && (!controller.Enabled || controller.ControlState != ControlFlags.FullControl)) controller.Enabled = true;
        laneObject.Node.Position = player;
    }
}
