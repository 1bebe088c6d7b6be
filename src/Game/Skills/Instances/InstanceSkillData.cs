/*
 * Keeps a node together with a position and a direction. MoveInstanceSkill measures the node's
 * distance from that position, and RotateInstanceSkill can replace the direction.
 */
namespace Varnel.Skills;

public sealed class InstanceSkillData(SkillGroupActivation skillGroupActivation, byte skillIndex)
    : SkillData(skillGroupActivation, skillIndex), IInstanceData, IActivationPositionData
{
    public Node? Instance { get; set; }
    public Vector3 activationPos { get; set; }
    /// <summary>A direction in the world, of any length.</summary>
    public Vector3 activationForward { get; set; }

    public Node? GetInstance() => Instance;
    public void SetInstance(Node? instance) => Instance = instance;
    public Vector3 GetActivationPosition() => activationPos;
    public Vector3 GetActivationForward() => activationForward;
    public void SetActivationPosition(Vector3 position) => activationPos = position;
    /// <summary>
    /// Stored without normalizing, so a direction of length 2 doubles the speed of a
    /// MoveInstanceSkill in Forward mode.
    /// </summary>
    public void SetActivationForward(Vector3 forward) => activationForward = forward;
}
