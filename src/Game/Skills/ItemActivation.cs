using System.Collections;

namespace Varnel.Skills;

/// <summary>An item at work.</summary>
public sealed partial class ItemActivation(ItemAsset itemAsset, SkillExecuterBase skillExecuter)
{
    /// <summary>Skills that keep ending at once take no longer than that: the others have their turn in the next frame.</summary>
    private const int StartsAtOnce = 201;
    /// <summary>Groups that start each other without an end would take the whole program along.</summary>
    private const int DeepestStart = 32;

    private int startDepth;

    public ItemAsset itemAsset { get; } = itemAsset;
    public SkillExecuterBase skillExecuter { get; } = skillExecuter;
    public List<SkillGroupActivation> skillGroupActivations { get; } = new(1);
    /// <summary>Data for skills that find nothing among the earlier ones of their group.</summary>
    public SkillData? sharedSkillData { get; set; }
    public SkillDataFlags skillDataProvided { get; set; }
    /// <summary>Which skills are on, by their type; all are without it.</summary>
    public BitArray? skillsEnabled { get; set; }
    public SkillResult status { get; set; }

    /// <summary>The item has been cleaned up, maybe by one of its own skills.</summary>
    internal bool IsOver => status >= SkillResult.Done;

    /// <summary>Starts a group of the item, or starts it anew, and runs it as far as it goes at once.</summary>
    public SkillGroupActivation ActivateSkillGroup(byte groupIndex, ushort callerId, SkillGroupActivation? existing)
    {
        if (startDepth == DeepestStart)
            throw new InvalidOperationException(itemAsset + " has groups that start each other without an end.");
        SkillGroup group = itemAsset.SkillGroups[groupIndex];
        if (existing == null && (group.skillGroupFlags & SkillGroupFlags.KeepEarlierSkillGroupActivation) != 0)
            existing = skillGroupActivations.Find(earlier => earlier.groupIndex == groupIndex);
        SkillGroupActivation activation = existing ?? new SkillGroupActivation(this, groupIndex);
        activation.callerGroupActivationId = callerId;
        bool listed = skillGroupActivations.Contains(activation);
        if (!listed) skillGroupActivations.Add(activation);
        if (existing == null)
        {
            activation.groupActivationId = (ushort)skillGroupActivations.Count;
            activation.LogGroup(SkillDebugFlags.GroupActivation, $"activating skill group {GroupLabel(activation)} caller {callerId}");
        }
        else
        {
            activation.Restart();
            activation.LogGroup(SkillDebugFlags.GroupActivation,
                $"re-activating skill group {GroupLabel(activation)} caller {callerId} existing {listed}");
        }

        if (skillsEnabled != null)
            for (int i = 0; i < group.Skills.Count; i++)
                if (!skillsEnabled[(int)group.Skills[i].skillType]) activation.PassOver(i);

        // The status of the group stays: the next frame finds out that it has ended.
        ProcessFlags flags = ProcessFlags.None;
        startDepth++;
        StartSkills(activation, ref flags, StartsAtOnce);
        startDepth--;
        activation.callerGroupActivationId = 0;
        activation.frameProcessed = MainBase.byteFrameCounter;
        return activation;
    }

    public string GroupLabel(SkillGroupActivationBase group) =>
        itemAsset.Name + "[" + ByteOrderUtil.IntToText(group.groupIndex) + "]";

    public string SkillLabel(SkillGroupActivationBase group, byte skillIndex) =>
        GroupLabel(group) + "[" + ByteOrderUtil.IntToText(skillIndex) + "]_" + group.GetSkill(skillIndex).Name;
}
