namespace Game;

// Movement along the road, and what the object does when the player comes near.
public sealed partial class LaneObject
{
    internal static int ResetId { get; } = Animator.Id("Reset");
    internal static int MovingId { get; } = Animator.Id("Moving");

    public float ReactToPlayerDist { get; set; }
    public float movementSpeed { get; set; }
    public MovementDirection movementDirection { get; set; }
    /// <summary>Negative for an object that never stops.</summary>
    public float stoppingDistance { get; set; }
    /// <summary>Seconds until the player's distance is looked at again.</summary>
    internal float reactionTimer { get; set; }
    internal bool hasReacted { get; set; }
    /// <summary>What follows the reaction under way.</summary>
    internal ObstacleEffectKind nextEffect { get; set; }
    internal bool wasOnAlternativeRoute { get; set; }

    public bool IsMovingObject => movementDirection != MovementDirection.None && movementSpeed >= LayerIds.MinimumMovementSpeed
        || MyParentObject != null && MyParentObject.movementDirection != MovementDirection.None;

    public void Init(bool resetPosition) => NotYet.Say();
    internal void TriggerEffect(ObstacleEffectKind kind, bool fastForward) => NotYet.Say();
    /// <summary>Most objects neither move nor react and need no frames.</summary>
    internal void CheckIfNeedToUpdate() => NotYet.Say();
}
