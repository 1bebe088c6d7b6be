namespace Game;

public sealed partial class LaneObject
{
    /// <summary>A runner who is so near to an object has reached it.</summary>
    private const float ArrivalDistance = 0.52f;

    /// <summary>Added to an object's own speed on its way back to where it should be when the runner lives again.</summary>
    private const float ReturnSpeed = 25;

    public float movementSpeed { get; set; }
    public MovementDirection movementDirection { get; set; }
    /// <summary>Negative for an object that never stops.</summary>
    public float stoppingDistance { get; set; }

    private bool hasDrivenOn;

    private bool Moves => movementDirection != MovementDirection.None && movementSpeed >= LayerIds.MinimumMovementSpeed;

    public bool IsMovingObject => Moves || MyParentObject != null && MyParentObject.movementDirection != MovementDirection.None;

    /// <summary>Most objects neither move nor react and need no frames.</summary>
    internal void CheckIfNeedToUpdate()
    {
        if (ObstacleEffectType == ObstacleEffectKind.None && !Moves) Enabled = false;
    }

    protected override void OnFrame()
    {
        if (Node.Layer == LayerIds.layer_Collectable && ObjectType != LaneObjectType.Collectable_SuperHero) Enabled = false;
        if (MyBlock == null || MyBlock.MyStatus != BlockStatus.Active || MyBlock.AlternativeRoute || MyParentObject != null) return;
        LevelController level = LevelController.instance!;
        if (level.RunEnding || level.MainCharacterController.Live() is not { } runner) return;
        hasDrivenOn |= runner.State == PlayerState.Dead;
        if (Moves && runner.GetMovementSpeed() > 0.01f) Move(level, runner);
        if (ObstacleEffectType is not (ObstacleEffectKind.None or ObstacleEffectKind.AnimationIdle) && !EffectTriggeredByCol
            && level.CurrentGameMode != GameMode.SuperHero) LookForRunner(runner);
    }

    /// <summary>Moves the object so that it arrives at its place when the runner does.</summary>
    private void Move(LevelController level, MainCharacterController runner)
    {
        Node graphics = LaneObjectGraphics!;
        Vector3 position = graphics.Position;
        if (runner.State == PlayerState.Dead)
        {
            float step = movementSpeed * Time.Delta;
            graphics.Position = position + movementDirection switch
            {
                MovementDirection.Towards => new Vector3(0, 0, -step),
                MovementDirection.Right => new Vector3(step, 0, 0),
                MovementDirection.Left => new Vector3(-step, 0, 0),
                MovementDirection.Up => new Vector3(0, step, 0),
                MovementDirection.Down => new Vector3(0, -step, 0),
                _ => Vector3.Zero,
            };
            return;
        }
        if (runner.State != PlayerState.Alive || level.RotatingWithJunction) return;
        float left = MyColliderHolder!.Position.Z
            - (runner.MyTransform.Position.Z + runner.ActiveController.Movement.Z + ArrivalDistance);
        if (movementDirection is MovementDirection.Right or MovementDirection.Left)
            left -= 0.4f * LevelController.LaneWidth + stoppingDistance;
        float away = left / runner.GetMovementSpeed() * movementSpeed;
        if (stoppingDistance >= 0) away = MathF.Max(0, away);
        Vector3 target = TargetWorldPosition, place = movementDirection switch
        {
            MovementDirection.Towards => position with { Z = target.Z + away },
            MovementDirection.Right => position with { X = target.X - away },
            MovementDirection.Left => position with { X = target.X + away },
            MovementDirection.Up => position with { Y = target.Y - away },
            MovementDirection.Down => position with { Y = target.Y + away },
            _ => position,
        };
        // While the runner was dead the object went its own way, and he may live again elsewhere.
        graphics.Position = hasDrivenOn ? MathX.MoveTowards(position, place, (ReturnSpeed + movementSpeed) * Time.Delta) : place;
        hasDrivenOn &= graphics.Position != place;
    }

    /// <summary>The ramp of an object that never stops comes to the runner while he climbs it.</summary>
    private void SqueezeRamp(MainCharacterController runner)
    {
        float speed = runner.GetDefaultModeBaseMovementSpeed();
        if (!Moves || speed <= 0.01f || stoppingDistance >= 0) return;
        float scale = speed / (speed + movementSpeed);
        if (!float.IsFinite(scale)) scale = 1;
        ScaleRampCollider(scale);
        if (movementDirection != MovementDirection.Towards || MyColliderHolder == null) return;
        Vector3 size = MyColliderHolder.LocalScale;
        MyColliderHolder.LocalScale = new Vector3(MathF.Sign(size.X), MathF.Sign(size.Y), scale * MathF.Sign(size.Z));
    }
}
