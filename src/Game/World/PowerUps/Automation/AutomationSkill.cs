namespace Game;

/// <summary>
/// A step of a scripted play test. It says what is to be done; whoever plays the script does it. The group waits for a frame. The game
/// itself reads none of the values.
/// </summary>
public abstract class AutomationSkill : BaseSkill
{
    public override SkillResult Execute(SkillGroupActivation group, byte skillIndex)
    {
        group.AddRoutine(WaitFrame(), blocking: true, skillIndex);
        return SkillResult.Done;
    }

    private static IEnumerator<Wait> WaitFrame()
    {
        yield return Wait.NextFrame;
    }
}
