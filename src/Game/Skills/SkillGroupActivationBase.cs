namespace Varnel.Skills;

/// <summary>A group of skills that runs, or has run.</summary>
public abstract partial class SkillGroupActivationBase(ItemActivation item, byte groupIndex)
{
    // Of ChainedSkillEntry.skillActivationEnded. An ended skill may still owe its cleanup: later ones use its data.
    public const byte BitDone = 128;
    public const byte BitCleanup = 64;
    public const byte BitConditional = 32;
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
    /// <summary>One for each skill of the group.</summary>
    public ChainedSkillEntry[] skillExecutionDatas { get; } =
        new ChainedSkillEntry[item.itemAsset.SkillGroups[groupIndex].Skills.Count];
    public ItemActivation itemAssetActivations { get; } = item;
    /// <summary>Advanced by the group itself, once a frame; what they wait for doesn't count.</summary>
    public List<IEnumerator<Wait>>? coroutines { get; set; }

    public virtual void CleanupSkills() => NotYet.Say();
    /// <summary>From the nearest earlier skill that offers all that is wanted, or else what came with the item's activation.</summary>
    public SkillData? FindSkillData(SkillDataFlags wanted, byte skillIndex, bool ignored, byte depth) =>
        NotYet.Answer<SkillData?>(null);
    /// <summary>Not taken while another one holds the group up.</summary>
    public void AddRoutine(IEnumerator<Wait> routine, bool blocking, byte skillIndex) => NotYet.Say();
    /// <summary>Whether no routine holds the group up.</summary>
    public bool UpdateRoutines() => NotYet.Answer(true);
    public SkillGroupActivation? GetCallerGroupActivation() =>
        callerGroupActivationId == 0 ? null : itemAssetActivations.skillGroupActivations[callerGroupActivationId - 1];
    public BaseSkill GetSkill(byte skillIndex) => itemAssetActivations.itemAsset.SkillGroups[groupIndex].Skills[skillIndex];
    /// <summary>A number from 0 to 15 that a skill keeps between its steps, and when its group starts anew.</summary>
    public byte ProjectState(byte skillIndex) => (byte)(skillExecutionDatas[skillIndex].skillActivationEnded & MaskProjectSpecific);
    public void SetProjectState(byte skillIndex, byte value) => NotYet.Say();
    public int GetConditionalBits(byte skillIndex, byte depth) => NotYet.Answer(0);
    public void LogGroup(string text, SkillDebugFlags category) => NotYet.Say();
    public void LogSkill(string text, byte skillIndex, SkillDebugFlags category) => NotYet.Say();
}
