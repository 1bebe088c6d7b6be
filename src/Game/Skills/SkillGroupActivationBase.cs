using System.Runtime.CompilerServices;

namespace Varnel.Skills;

/// <summary>A group of skills that runs, or has run.</summary>
public abstract partial class SkillGroupActivationBase(ItemActivation item, byte groupIndex)
{
    // Bits of ChainedSkillEntry.skillActivationEnded. An ended skill may still owe its cleanup: later ones use its data.
    public const byte BitDone = 128;
    public const byte BitCleanup = 64;
    /// <summary>What conditions count. No skill sets it yet.</summary>
    public const byte BitConditional = 32;
    /// <summary>Has no effect.</summary>
    public const byte BitReserved = 16;
    public const byte MaskInternal = BitDone | BitCleanup;
    public const byte MaskInternalAll = MaskInternal | BitConditional | BitReserved;
    public const byte MaskProjectSpecific = 15;

    public SkillResult status { get; set; }
    public byte groupIndex { get; } = groupIndex;
    /// <summary>The next skill to start.</summary>
    public byte skillIndex { get; set; }
    /// <summary>1 while the newest routine holds the group up.</summary>
    public byte lastCoroutineBlocking { get; set; }
    /// <summary>The frame, by <see cref="MainBase.byteFrameCounter"/>, in which the group had its last turn; 0 for never.</summary>
    public byte frameProcessed { get; set; }
    /// <summary>Who started the group, while it is being started; otherwise 0.</summary>
    public ushort callerGroupActivationId { get; set; }
    /// <summary>The place among the activations of the item, from 1.</summary>
    public ushort groupActivationId { get; set; }
    /// <summary>The state of each skill of the group.</summary>
    public ChainedSkillEntry[] skillExecutionDatas { get; } =
        new ChainedSkillEntry[item.itemAsset.SkillGroups[groupIndex].Skills.Count];
    public ItemActivation itemAssetActivations { get; } = item;

    public SkillGroupActivation? GetCallerGroupActivation() =>
        callerGroupActivationId == 0 ? null : itemAssetActivations.skillGroupActivations[callerGroupActivationId - 1];
    public BaseSkill GetSkill(byte skillIndex) => itemAssetActivations.itemAsset.SkillGroups[groupIndex].Skills[skillIndex];

    /// <summary>The data that the skill has made for itself; none before its first step.</summary>
    internal T? DataOf<T>(byte skillIndex) where T : SkillData => skillExecutionDatas[skillIndex].skillActivation as T;

    /// <summary>Data of the nearest earlier skill that offers all that is wanted, or else what came with the item's activation.</summary>
    public SkillData? FindSkillData(SkillDataFlags wanted, byte skillIndex, bool ignored, byte depth)
    {
        for (int i = skillIndex - 1; i >= 0 && i >= skillIndex - depth; i--)
            if (skillExecutionDatas[i].skillActivation is { } data && Covers(GetSkill((byte)i).ProvidedSkillData, wanted)) return data;
        return Covers(itemAssetActivations.skillDataProvided, wanted) ? itemAssetActivations.sharedSkillData : null;

        static bool Covers(SkillDataFlags provided, SkillDataFlags wanted) => (wanted & ~provided) == 0;
    }

    /// <summary>Looks as far back as skills usually do.</summary>
    internal SkillData? FindSkillData(SkillDataFlags wanted, byte skillIndex) => FindSkillData(wanted, skillIndex, ignored: false, 100);

    /// <summary>The object that the data refers to, if it still exists.</summary>
    internal Node? FindInstance(SkillData data, byte skillIndex)
    {
        Node? instance = (data as IInstanceData)?.GetInstance().Live();
        if (instance == null) LogSkill(skillIndex, SkillDebugFlags.SkillDataEmpty, $"null instance");
        return instance;
    }

    /// <summary>A number from 0 to 15 that a skill keeps between its steps, and when its group starts anew.</summary>
    public byte ProjectState(byte skillIndex) => (byte)(skillExecutionDatas[skillIndex].skillActivationEnded & MaskProjectSpecific);

    public void SetProjectState(byte skillIndex, byte value)
    {
        ref byte state = ref skillExecutionDatas[skillIndex].skillActivationEnded;
        state = (byte)(state & MaskInternalAll | value & MaskProjectSpecific);
    }

    /// <summary>The conditional bit of each skill before this one, the group's first skill lowest.</summary>
    public int GetConditionalBits(byte skillIndex, byte depth)
    {
        int bits = 0;
        for (int i = 0; i < depth && i < skillIndex; i++)
            if ((skillExecutionDatas[i].skillActivationEnded & BitConditional) != 0) bits |= 1 << i;
        return bits;
    }

    public void LogGroup(SkillDebugFlags category,
        [InterpolatedStringHandlerArgument("", nameof(category))] ref SkillTrace text)
    {
        if (text.Take() is { } line)
            itemAssetActivations.skillExecuter.Debug(itemAssetActivations.GroupLabel(this) + " " + line, category);
    }

    public void LogSkill(byte skillIndex, SkillDebugFlags category,
        [InterpolatedStringHandlerArgument("", nameof(category))] ref SkillTrace text)
    {
        if (text.Take() is { } line)
            itemAssetActivations.skillExecuter.Debug(itemAssetActivations.SkillLabel(this, skillIndex) + " " + line, category);
    }
}
