/*
 * Keeps the time waited per activation, from 0, for WaitSkill and WaitCoroutinesDoneSkill.
 */
namespace Varnel.Skills;

public sealed class WaitSkillData(SkillGroupActivation skillGroupActivation, byte skillIndex)
    : SkillData(skillGroupActivation, skillIndex)
{
    /// <summary>Seconds.</summary>
    public float elapsed { get; set; }
}
