namespace Game;

/// <summary>Follows a node, each axis in its own way; cameras hang on it.</summary>
[Order(late: 100)]
public sealed class TargetFollower : Component
{
    public Node? Target;
    public CameraSettings Settings = new();

    /// <summary>How far the follower looks aside from straight ahead.</summary>
    public Vector3 LookOffset { get; private set; }

    public void SetTarget(Node? target)
    {
        Target = target;
        if (target == null) return;
        (Vector3 own, Vector3 its) = (Node.Position, target.Position);
        Settings.X.Begin(own.X, its.X);
        Settings.Y.Begin(own.Y, its.Y);
        Settings.Z.Begin(own.Z, its.Z);
    }

    public void TriggerX(float value, bool immediate) => Settings.X.Trigger(value, immediate);
    public void TriggerY(float value, bool immediate) => Settings.Y.Trigger(value, immediate);
    public void TriggerZ(float value, bool immediate) => Settings.Z.Trigger(value, immediate);

    public void TriggerAll(bool immediate)
    {
        if (Target != null) Trigger(Target.Position, immediate);
    }

    protected override void OnLate()
    {
        if (Target == null) return;
        Vector3 its = Target.Position;
        Settings.X.Follow(its.X);
        Settings.Y.Follow(its.Y);
        Settings.Z.Follow(its.Z);
        Node.Position = new Vector3(Settings.X.CurrentValue, Settings.Y.CurrentValue, Settings.Z.CurrentValue);
        LookOffset = new Vector3(Settings.X.CenterValue, Settings.Y.CenterValue, Settings.Z.CenterValue);
        Node.Forward = Vector3.UnitZ + LookOffset;
    }

    private void Trigger(Vector3 position, bool immediate)
    {
        TriggerX(position.X, immediate);
        TriggerY(position.Y, immediate);
        TriggerZ(position.Z, immediate);
    }

    // Nothing in the game calls these yet.
    public Node MyTransform => Node;
    /// <summary>Lets the follower go to the place in its own time.</summary>
    public void Estimate(Vector3 position) => Trigger(position, immediate: false);

    /// <summary>Puts the follower onto the target itself, whatever the offsets.</summary>
    public void WarpToTarget()
    {
        if (Target == null) return;
        Vector3 its = Target.Position;
        (Settings.X.CurrentValue, Settings.Y.CurrentValue, Settings.Z.CurrentValue) = (its.X, its.Y, its.Z);
    }
}
