/*
 * Takes position and direction from an earlier skill's data, stores them in its own, and on the
 * first such run copies the template there. Later skills can find both the place and the node in
 * that data. Cleanup destroys the node.
 */
namespace Varnel.Skills;

/// <summary>Puts a copy of a template where an earlier skill says. It goes with the group.</summary>
[AssetMenu("RUdeza/Skills/CreateInstance")]
[SkillInfo(SkillCategory.Visuals, "CreateInstance", SkillType.AlwaysActive)]
public sealed class CreateInstanceSkill : BaseSkill
{
    private const byte Created = 1;

    public GlobalType globalType;
    public Node? EffectPrefab;

    public override SkillDataFlags ProvidedSkillData => SkillDataFlags.Instance | SkillDataFlags.ActivationPosition;
    public override SkillDataFlags RequiredSkillData => SkillDataFlags.ActivationPosition;
    public override SkillData CreateSkillData(SkillGroupActivation group, byte skillIndex) => new InstanceSkillData(group, skillIndex);

    public override SkillResult Execute(SkillGroupActivation group, byte skillIndex)
    {
        // Without a source nothing is marked as created, so a later call can still make the copy.
        if (group.FindSkillData(RequiredSkillData, skillIndex) is not IActivationPositionData source) return SkillResult.Done;
        InstanceSkillData own = group.DataOf<InstanceSkillData>(skillIndex)!;
        // The place is refreshed on each call, even after the copy was made; the copy itself isn't
        // moved.
        own.activationPos = source.GetActivationPosition();
        own.activationForward = source.GetActivationForward();
        if (own.ProjectState == Created) return SkillResult.Done;
        // Marked before the template is tested, so a missing template is logged once per
        // activation.
        own.SetProjectState(Created);
        if (EffectPrefab == null)
        {
            GameLog.Write(this, Name + " has no template to show.");
            return SkillResult.Done;
        }
        Node? parent = (group.FindSkillData(SkillDataFlags.Parent, skillIndex) as IParentData)?.GetParent();
        own.Instance = EffectPrefab.Copy(own.activationPos, MathX.LookRotation(own.activationForward, Vector3.UnitY));
        // Without a parent from an earlier skill, the copy hangs on the node of the item's
        // executer.
        own.Instance.SetParent(parent != null ? parent : group.itemAssetActivations.skillExecuter.Node);
        return SkillResult.Done;
    }

    public override void Cleanup(SkillGroupActivationBase group, byte skillIndex)
    {
        if (group.DataOf<InstanceSkillData>(skillIndex) is not { } own) return;
        Tools.Destroy(own.Instance);
        // Forgetting the node keeps a repeated call from destroying it again.
        own.Instance = null;
    }
}
