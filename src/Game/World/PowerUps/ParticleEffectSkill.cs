/*
 * Shows a copy of the template under the executer's node and holds the step until the particle
 * system's duration has passed. Execute runs anew after each YieldFrame, so its progress lives in
 * the group's ParticleEffectSkillData and not in this object. Cleanup destroys the copy.
 */
namespace Game;

/// <summary>Shows an effect, which goes with the group.</summary>
[AssetMenu("RUdeza/Skills/VisualEffect")]
[SkillInfo(SkillCategory.Visuals, "Visual Effect", SkillType.AlwaysActive)]
public sealed class ParticleEffectSkill : BaseSkill
{
    /// <summary>
    /// Marks data for which Begin has run, so that repeated calls of Execute do not make further
    /// copies.
    /// </summary>
    private const byte Started = 1;

    public Node? EffectTemplate;

    public override SkillDataFlags ProvidedSkillData => SkillDataFlags.Instance;
    public override SkillData CreateSkillData(SkillGroupActivation group, byte skillIndex) =>
        new ParticleEffectSkillData(group, skillIndex);

    public override SkillResult Execute(SkillGroupActivation group, byte skillIndex)
    {
        ParticleEffectSkillData data = group.DataOf<ParticleEffectSkillData>(skillIndex)!;
        if (data.ProjectState != Started)
        {
            data.SetProjectState(Started);
            Begin(data, group.itemAssetActivations.skillExecuter.Node);
        }
        // Without a template or a particle system the step is done at once. With a duration of 2
        // and frames of 0.5 seconds, four calls yield and the fifth returns Done.
        if (data.particleSystem == null || data.elapsed >= data.particleSystemDuration) return SkillResult.Done;
        data.elapsed += Time.Delta;
        return SkillResult.YieldFrame;
    }

    public override void Cleanup(SkillGroupActivationBase group, byte skillIndex)
    {
        if (group.DataOf<ParticleEffectSkillData>(skillIndex) is not { } data) return;
        Tools.Destroy(data.Instance);
        data.Instance = null;
    }

    private void Begin(ParticleEffectSkillData data, Node parent)
    {
        if (EffectTemplate == null)
        {
            GameLog.Write(this, Name + " has no effect to show.");
            return;
        }
        data.Instance = EffectTemplate.Copy();
        data.Instance.SetParent(parent);
        data.particleSystem = data.Instance.Get<ParticleSystem>();
        if (data.particleSystem != null) data.particleSystemDuration = data.particleSystem.Duration;
        // This component would take the copy away at a time of its own.
        if (data.Instance.Get<EffectPlayer>().Live() is { } player) player.Enabled = false;
    }
}
