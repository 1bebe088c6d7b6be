namespace Varnel.Skills;

// A frame of a running group: its routines first, then the skills that run already, then new ones.
public sealed partial class ItemActivation
{
    private const int StartsInFrame = 101;

    /// <summary>What one pass over a group's skills carries from skill to skill.</summary>
    [Flags]
    private enum ProcessFlags
    {
        None = 0,
        /// <summary>A skill that does not hold the group up is still running.</summary>
        SkillsOngoing = 1,
        InSkillChain = 2,
        /// <summary>The first skill of the chain wants the group to wait for all of it.</summary>
        SkillChainBlockingUntilAllActivated = 4,
        SkillChainOngoing = 8,
    }

    /// <summary>A frame's work on a running group.</summary>
    public SkillResult ProcessGroup(SkillGroupActivation group)
    {
        if (group.frameProcessed == MainBase.byteFrameCounter) return SkillResult.YieldFrame;
        group.frameProcessed = MainBase.byteFrameCounter;
        int started = group.skillIndex;
        if (!group.UpdateRoutines())
        {
            group.LogGroup(SkillDebugFlags.Unsorted, $"coroutine blocking skill {group.skillIndex}");
            // The skill that has started the routine waits for it.
            started--;
        }
        if (IsOver) return SkillResult.Terminate;

        ProcessFlags flags = ProcessFlags.None;
        SkillResult answer = ContinueSkills(group, started, ref flags);
        if (answer != SkillResult.CallAgain) return answer;
        if (group.lastCoroutineBlocking != 0) return SkillResult.YieldFrame;
        answer = StartSkills(group, ref flags, StartsInFrame);
        return answer >= SkillResult.Done && (Has(flags, ProcessFlags.SkillsOngoing) || group.lastCoroutineBlocking != 0)
            ? SkillResult.YieldFrame : answer;
    }

    /// <summary>Takes another step with each skill that runs already.</summary>
    /// <returns>CallAgain when new skills may start.</returns>
    private SkillResult ContinueSkills(SkillGroupActivation group, int started, ref ProcessFlags flags)
    {
        List<BaseSkill> skills = SkillsOf(group);
        for (int i = 0; i < started; i++)
        {
            if (Is(skills[i], SkillExecutionMode.NextSkillChained))
            {
                SkillResult chain = ContinueChain(group, skills, started, ref i, ref flags);
                if (chain != SkillResult.CallAgain) return chain;
                continue;
            }
            if (group.IsDone(i)) continue;
            SkillResult answer = Execute(group, i);
            bool blocks = Is(skills[i], SkillExecutionMode.BlockExecution);
            group.LogSkill((byte)i, SkillDebugFlags.Unsorted,
                $"DoExecution. status {answer} block {blocks} coroutineBlock {group.lastCoroutineBlocking}");
            if (answer == SkillResult.Terminate) return Terminated(group, i, skills);
            if (answer < SkillResult.Done)
            {
                flags |= ProcessFlags.SkillsOngoing;
                if (blocks) return SkillResult.YieldFrame;
                continue;
            }
            End(group, i);
            group.LogSkill((byte)i, SkillDebugFlags.Unsorted, $"skill execution ended. coroutineBlocking {group.lastCoroutineBlocking}");
        }
        return SkillResult.CallAgain;
    }

    /// <summary>Goes on with the skills of a chain, from the index on, and leaves the index at the last one that was looked at.</summary>
    private SkillResult ContinueChain(SkillGroupActivation group, List<BaseSkill> skills, int started, ref int index,
        ref ProcessFlags flags)
    {
        int first = index;
        flags |= ProcessFlags.InSkillChain;
        if (Is(skills[first], SkillExecutionMode.BlockUntilAllChainedActivated)) flags |= ProcessFlags.SkillChainBlockingUntilAllActivated;
        while (true)
        {
            int i = index;
            if (!group.IsDone(i))
            {
                SkillResult answer = Execute(group, i);
                bool blocks = Is(skills[i], SkillExecutionMode.BlockExecution);
                group.LogSkill((byte)i, SkillDebugFlags.Unsorted,
                    $"DoExecutionChain. status {answer} block {blocks} coroutineBlock {group.lastCoroutineBlocking}");
                if (answer == SkillResult.Terminate) return Terminated(group, i, skills);
                if (answer >= SkillResult.Done)
                {
                    End(group, i);
                    group.LogSkill((byte)i, SkillDebugFlags.Unsorted,
                        $"chained skill execution ended. coroutineBlocking {group.lastCoroutineBlocking}");
                }
                else
                {
                    flags |= ProcessFlags.SkillsOngoing | ProcessFlags.SkillChainOngoing;
                    if (blocks)
                    {
                        if (i == first || Has(flags, ProcessFlags.SkillChainBlockingUntilAllActivated)) return SkillResult.YieldFrame;
                        index = MoveAlongChain(group, skills, first, i);
                        flags &= ProcessFlags.SkillsOngoing;
                        return SkillResult.CallAgain;
                    }
                }
            }
            if (!Is(skills[i], SkillExecutionMode.NextSkillChained) || i + 1 >= started) break;
            index++;
        }
        if (Has(flags, ProcessFlags.SkillChainBlockingUntilAllActivated | ProcessFlags.SkillChainOngoing)) return SkillResult.YieldFrame;
        if (!Is(skills[index], SkillExecutionMode.NextSkillChained)) flags &= ProcessFlags.SkillsOngoing;
        return SkillResult.CallAgain;
    }

    /// <summary>A later member of a chain holds the group up only in the frame of its start. Then the group goes on behind it.</summary>
    private static int MoveAlongChain(SkillGroupActivation group, List<BaseSkill> skills, int first, int member)
    {
        int next = member + 1;
        for (int i = member + 2; i < skills.Count && Is(skills[i], SkillExecutionMode.NextSkillChained); i++) next = i;
        if (group.skillIndex < next) group.skillIndex = (byte)next;
        group.skillExecutionDatas[first].childSkillIndex = (byte)next;
        return next;
    }

    private List<BaseSkill> SkillsOf(SkillGroupActivation group) => itemAsset.SkillGroups[group.groupIndex].Skills;
    private static bool Is(BaseSkill skill, SkillExecutionMode mode) => (skill.executionMode & mode) != 0;
    private static bool Has(ProcessFlags flags, ProcessFlags all) => (flags & all) == all;

    /// <summary>Takes a step with a skill. One that fails ends its group, and the run goes on.</summary>
    private SkillResult Execute(SkillGroupActivation group, int index)
    {
        BaseSkill skill = group.GetSkill((byte)index);
        try
        {
            SkillResult answer = skill.Execute(group, (byte)index);
            return IsOver ? SkillResult.Terminate : answer;
        }
        catch (Exception e)
        {
            GameLog.LogException(skill.GetType(), e);
            return SkillResult.Terminate;
        }
    }
}
