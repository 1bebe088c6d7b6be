namespace Game;

/// <summary>
/// A picture that flies to a place of the interface: it shrinks on its way, or it grows and stays for a while. Nothing in the game
/// uses it yet.
/// </summary>
public sealed class NotificationItem : Component
{
    private const float Arrived = 1, TimeAfterArrival = 4;

    private NotificationShowType kind;
    private Vector3 targetPosition;
    private Vector3 targetScale = Vector3.One;
    private float targetSpeed = 10;
    private float currentSpeed;
    private bool leaving;

    public void show(NotificationShowType type, UiRect target)
    {
        kind = type;
        targetPosition = target.Node.Position;
        targetSpeed = (type == NotificationShowType.ENLARGEMOVEITEM ? 0.08f : 0.05f) * Vector3.Distance(targetPosition, Node.Position);
        targetScale = Node.LocalScale * 3;
    }

    protected override void OnFrame()
    {
        if (kind == NotificationShowType.NONE) return;
        float time = MainBase.deltaTime;
        currentSpeed = float.Lerp(currentSpeed, targetSpeed, Math.Clamp(time * 6, 0, 1));
        Node.Position = Vector3.Lerp(Node.Position, targetPosition, Math.Clamp(time * currentSpeed, 0, 1));
        if (Vector3.Distance(Node.Position, targetPosition) < Arrived && !leaving)
        {
            leaving = true;
            if (kind == NotificationShowType.MOVEITEM) Node.Remove();
            else Node.Remove(TimeAfterArrival);
        }
        (Vector3 scale, float speed) = kind == NotificationShowType.ENLARGEMOVEITEM
            ? (targetScale, 5) : (Vector3.Zero, currentSpeed * 0.85f);
        Node.LocalScale = Vector3.Lerp(Node.LocalScale, scale, Math.Clamp(time * speed, 0, 1));
    }
}

public enum NotificationShowType { NONE, MOVEITEM, ENLARGEMOVEITEM }
