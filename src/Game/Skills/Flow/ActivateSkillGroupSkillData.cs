namespace Varnel.Skills;

public sealed class ActivateSkillGroupSkillData(SkillGroupActivation skillGroupActivation, byte skillIndex)
    : SkillData(skillGroupActivation, skillIndex)
{
    /// <summary>How many have been started.</summary>
    public uint count { get; set; }
    /// <summary>Seconds towards the next one.</summary>
    public float elapsed { get; set; }
    public SkillGroupActivation? currentActivation { get; set; }
    /// <summary>All that were started, when they run side by side.</summary>
    public List<SkillGroupActivation>? activations { get; set; }
}
