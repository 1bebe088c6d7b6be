namespace Varnel.Skills;

/// <summary>Drops what earlier skills of its group have started; their last steps don't come any more.</summary>
[AssetMenu("RUdeza/Skills/KillCoroutines")]
[SkillInfo(SkillCategory.Timing, "KillCoroutines", SkillType.AlwaysActive)]
public sealed class KillCoroutinesSkill : BaseSkill
{
    public override bool IsBlocking => false;

    public override SkillResult Execute(SkillGroupActivation group, byte skillIndex)
    {
        if (group.coroutines is not { } routines) return SkillResult.Done;
        foreach (IEnumerator<Wait> routine in routines)
            group.LogSkill(skillIndex, SkillDebugFlags.Unsorted, $"kill coroutine {routine}");
        routines.Clear();
        // Nothing is left that the group could wait for.
        group.lastCoroutineBlocking = 0;
        return SkillResult.Done;
    }
}
