/*
 * Carries the progress of one shown effect from one call of ParticleEffectSkill.Execute to the
 * next.
 */
namespace Game;

public sealed class ParticleEffectSkillData(SkillGroupActivation skillGroupActivation, byte skillIndex)
    : GameSkillData(skillGroupActivation, skillIndex)
{
    public ParticleSystem? particleSystem { get; set; }
    /// <summary>Seconds.</summary>
    public float particleSystemDuration { get; set; }
    public float elapsed { get; set; }
}
