namespace Varnel.Skills;

public sealed partial class ItemActivation
{
    /// <summary>Starts skills one after the other, until one holds the group up or none is left.</summary>
    private SkillResult StartSkills(SkillGroupActivation group, ref ProcessFlags flags, int most)
    {
        SkillResult answer = SkillResult.Done;
        for (int i = 0; i < most && answer == SkillResult.Done; i++) answer = ExecuteNextSkill(group, ref flags);
        return answer;
    }

    private SkillResult ExecuteNextSkill(SkillGroupActivation group, ref ProcessFlags flags)
    {
        List<BaseSkill> skills = SkillsOf(group);
        int i = group.skillIndex;
        if (i >= skills.Count) return SkillResult.AtEnd;
        if (!skills[i].Enabled) group.PassOver(i);
        SkillResult answer = SkillResult.Done;
        if (group.IsFinished(i)) i = Skip(group, skills, i, flags);
        else answer = StartSkill(group, skills, i, ref flags);
        // Only now: a group that the skill starts looks for data up to here.
        group.skillIndex = (byte)(i + 1);
        return answer;
    }

    /// <returns>The last skill skipped: what is chained to a skill goes with it.</returns>
    private static int Skip(SkillGroupActivation group, List<BaseSkill> skills, int i, ProcessFlags flags)
    {
        group.LogSkill((byte)i, SkillDebugFlags.SkillStarted, $"skip skill");
        if (Has(flags, ProcessFlags.InSkillChain)) group.skillExecutionDatas[i].childSkillIndex = (byte)i;
        else
            while (i + 1 < skills.Count && Is(skills[i], SkillExecutionMode.NextSkillChained))
            {
                group.PassOver(++i);
                group.LogSkill((byte)i, SkillDebugFlags.SkillStarted, $"skip chained skill");
            }
        return i;
    }

    private SkillResult StartSkill(SkillGroupActivation group, List<BaseSkill> skills, int i, ref ProcessFlags flags)
    {
        BaseSkill skill = skills[i];
        if (Is(skill, SkillExecutionMode.NextSkillChained)) flags |= ProcessFlags.InSkillChain;
        ref ChainedSkillEntry entry = ref group.skillExecutionDatas[i];
        entry.skillActivation ??= skill.CreateSkillData(group, (byte)i);
        SkillResult answer = Execute(group, i);
        bool held = group.lastCoroutineBlocking != 0, hasData = entry.skillActivation != null;
        group.LogSkill((byte)i, SkillDebugFlags.SkillStarted,
            $"activated. status {answer} coroutineBlocking {group.lastCoroutineBlocking} has activation {hasData}");
        switch (answer)
        {
            case SkillResult.Terminate:
                flags = ProcessFlags.None;
                Terminated(group, i, skills);
                return SkillResult.Terminate;
            case < SkillResult.Done:
                if (held || Is(skill, SkillExecutionMode.BlockExecution)) return SkillResult.YieldFrame;
                flags |= ProcessFlags.SkillsOngoing;
                return Is(skill, SkillExecutionMode.BlockUntilAllChainedActivated) && Has(flags, ProcessFlags.InSkillChain)
                    ? SkillResult.YieldFrame : SkillResult.Done;
        }
        if (!held)
        {
            End(group, i);
            return answer;
        }
        // The skill has started a routine that holds the group up, and is cleaned up with the group.
        entry.skillActivationEnded |= SkillGroupActivationBase.BitDone;
        return SkillResult.YieldFrame;
    }

    /// <summary>Ends a skill. One that offers data to later ones is cleaned up only at the group's end.</summary>
    private static void End(SkillGroupActivation group, int i)
    {
        if (group.GetSkill((byte)i).ProvidedSkillData == SkillDataFlags.None) group.Finish(i);
        else group.skillExecutionDatas[i].skillActivationEnded |= SkillGroupActivationBase.BitDone;
    }

    private SkillResult Terminated(SkillGroupActivation group, int i, List<BaseSkill> skills)
    {
        // When the item is over, everything has been cleaned up already.
        if (!IsOver) TerminateGroupFrom(group, i, skills);
        return SkillResult.Done;
    }

    /// <summary>Ends all skills of the group. Later ones are cleaned up only if they have run.</summary>
    private static void TerminateGroupFrom(SkillGroupActivation group, int index, List<BaseSkill> skills)
    {
        group.LogGroup(SkillDebugFlags.GroupTerminate, $"terminate from index {index}");
        EndNow(index);
        for (int i = 0; i < index; i++)
            if (!group.IsFinished(i)) EndNow(i);
        for (int i = index + 1; i < skills.Count; i++)
        {
            bool hasRun = (group.skillExecutionDatas[i].skillActivationEnded & SkillGroupActivationBase.MaskInternal) != 0;
            if (hasRun) EndNow(i);
            else group.PassOver(i);
        }
        group.DropRoutines();

        void EndNow(int i)
        {
            group.LogSkill((byte)i, SkillDebugFlags.SkillEnd, $"execution end");
            group.Finish(i);
        }
    }
}
