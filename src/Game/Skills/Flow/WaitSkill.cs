/*
 * Lets time pass by yielding frames until the elapsed seconds reach the duration. The time lies in
 * WaitSkillData, since one skill object serves several activations. IsBlocking isn't overridden,
 * so _BlockExecution decides it.
 */
namespace Varnel.Skills;

[AssetMenu("RUdeza/Skills/Wait")]
[SkillInfo(SkillCategory.Timing, "Wait", SkillType.AlwaysActive)]
public sealed class WaitSkill : BaseSkill
{
    /// <summary>Seconds.</summary>
    public float Duration = 1;
    /// <summary>The time passes by the real clock, whatever the speed of the game.</summary>
    public bool Unscaled;

    /// <summary>
    /// Execute relies on this data being there and doesn't test for null.
    /// </summary>
    public override SkillData CreateSkillData(SkillGroupActivation group, byte skillIndex) => new WaitSkillData(group, skillIndex);

    public override SkillResult Execute(SkillGroupActivation group, byte skillIndex)
    {
        WaitSkillData data = group.DataOf<WaitSkillData>(skillIndex)!;
        // The test comes before the frame is added: with a duration of 1 and frames of 0.4, the
        // fourth call sees 1.2 and ends. A duration of 0 or less ends on the first call.
        if (data.elapsed >= Duration)
        {
            group.LogSkill(skillIndex, SkillDebugFlags.Unsorted, $"Wait done");
            return SkillResult.Done;
        }
        float frame = Unscaled ? Time.UnscaledDelta : Time.Delta;
        group.LogSkill(skillIndex, SkillDebugFlags.Unsorted, $"Wait {frame} elapsed {data.elapsed} duration {Duration}");
        data.elapsed += frame;
        return SkillResult.YieldFrame;
    }
}
