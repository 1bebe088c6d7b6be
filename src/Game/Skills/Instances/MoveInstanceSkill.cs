namespace Varnel.Skills;

/// <summary>Moves what an earlier skill has made until it is far enough from its place.</summary>
[AssetMenu("RUdeza/Skills/MoveInstance")]
[SkillInfo(SkillCategory.Instance, "Move", SkillType.AlwaysActive)]
public sealed class MoveInstanceSkill : BaseSkill
{
    public MoveType moveType;
    public float speed = 10;
    public float maxDistance = 100;

    public override SkillDataFlags RequiredSkillData => SkillDataFlags.Instance | SkillDataFlags.ActivationPosition;

    public override SkillResult Execute(SkillGroupActivation group, byte skillIndex)
    {
        SkillData? found = group.FindSkillData(RequiredSkillData, skillIndex);
        if (found is not IActivationPositionData place) return SkillResult.Done;
        Node? instance = group.FindInstance(found, skillIndex);
        if (instance == null) return SkillResult.Done;
        float step = speed * Time.Delta;
        switch (moveType)
        {
            case MoveType.Forward: instance.Position += place.GetActivationForward() * step; break;
            case MoveType.ForwardInstance: instance.Position += instance.Forward * step; break;
            default: return SkillResult.Done;
        }
        return Vector3.DistanceSquared(place.GetActivationPosition(), instance.Position) < maxDistance * maxDistance
            ? SkillResult.YieldFrame : SkillResult.Done;
    }
}

public enum MoveType
{
    /// <summary>Along the direction that was given with the instance's place.</summary>
    Forward,
    /// <summary>Wherever the instance looks.</summary>
    ForwardInstance,
}
