namespace Game;

/// <summary>Follows a node, each axis in its own way; cameras hang on it.</summary>
[Order(late: 100)]
public sealed partial class TargetFollower : Component
{
    public Node? Target;
    public CameraSettings Settings = new();

    public Vector3 LookOffset { get; private set; }
    public Node MyTransform => Node;

    public void SetTarget(Node? target) => NotYet.Say();
    public void TriggerX(float value, bool immediate) => NotYet.Say();
    public void TriggerY(float value, bool immediate) => NotYet.Say();
    public void TriggerZ(float value, bool immediate) => NotYet.Say();
    public void TriggerAll(bool immediate) => NotYet.Say();
    public void Estimate(Vector3 position) => NotYet.Say();
    public void WarpToTarget() => NotYet.Say();
}
