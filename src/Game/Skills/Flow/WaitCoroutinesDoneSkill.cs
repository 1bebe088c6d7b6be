namespace Varnel.Skills;

/// <summary>Waits for the routines that the skills of its group have started.</summary>
[AssetMenu("RUdeza/Skills/WaitCoroutinesDone")]
[SkillInfo(SkillCategory.Timing, "WaitCoroutinesDone", SkillType.AlwaysActive)]
public sealed class WaitCoroutinesDoneSkill : BaseSkill
{
    /// <summary>Seconds after which it waits no longer. The routines go on.</summary>
    public float Timeout = 15;
    /// <summary>The time passes by the real clock, whatever the speed of the game.</summary>
    public bool Unscaled;

    public override bool IsBlocking => true;
    public override SkillData CreateSkillData(SkillGroupActivation group, byte skillIndex) => new WaitSkillData(group, skillIndex);

    public override SkillResult Execute(SkillGroupActivation group, byte skillIndex)
    {
        WaitSkillData data = group.DataOf<WaitSkillData>(skillIndex)!;
        if (data.elapsed >= Timeout) return SkillResult.Done;
        if (group.coroutines is not { Count: > 0 })
        {
            group.LogSkill(skillIndex, SkillDebugFlags.Unsorted, $"done {data.elapsed}");
            return SkillResult.Done;
        }
        float frame = Unscaled ? Time.UnscaledDelta : Time.Delta;
        group.LogSkill(skillIndex, SkillDebugFlags.Unsorted, $"dt {frame} elapsed {data.elapsed} timeout {Timeout}");
        data.elapsed += frame;
        return SkillResult.YieldFrame;
    }
}
