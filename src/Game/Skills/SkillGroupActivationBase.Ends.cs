namespace Varnel.Skills;

// How skills end. A cleanup that fails ends alone: the run goes on.
public abstract partial class SkillGroupActivationBase
{
    /// <summary>Ends the group: what has not been cleaned up yet is now.</summary>
    public virtual void CleanupSkills()
    {
        DropRoutines();
        for (int i = 0; i < skillExecutionDatas.Length; i++)
        {
            if ((skillExecutionDatas[i].skillActivationEnded & BitCleanup) != 0) continue;
            skillExecutionDatas[i].skillActivationEnded |= BitCleanup;
            LogSkill((byte)i, SkillDebugFlags.Unsorted, $"cleanup ");
            CallCleanup(i);
        }
    }

    /// <summary>Begins the group anew from its first skill. What skills have kept stays.</summary>
    internal void Restart()
    {
        skillIndex = 0;
        status = SkillResult.YieldFrame;
        frameProcessed = 0;
        for (int i = 0; i < skillExecutionDatas.Length; i++) skillExecutionDatas[i].skillActivationEnded &= MaskProjectSpecific;
    }

    /// <summary>The skill has ended and is cleaned up, or was passed over.</summary>
    internal bool IsFinished(int skill) => (skillExecutionDatas[skill].skillActivationEnded & MaskInternal) == MaskInternal;
    internal bool IsDone(int skill) => (skillExecutionDatas[skill].skillActivationEnded & BitDone) != 0;
    internal void PassOver(int skill) => skillExecutionDatas[skill].skillActivationEnded |= MaskInternal;

    internal void Finish(int skill)
    {
        PassOver(skill);
        CallCleanup(skill);
    }

    private void CallCleanup(int skill)
    {
        try { GetSkill((byte)skill).Cleanup(this, (byte)skill); }
        catch (Exception e) { GameLog.LogException(GetSkill((byte)skill).GetType(), e); }
    }
}
