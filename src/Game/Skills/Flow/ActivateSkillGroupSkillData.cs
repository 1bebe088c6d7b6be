namespace Varnel.Skills;

public sealed class ActivateSkillGroupSkillData(SkillGroupActivation skillGroupActivation, byte skillIndex)
    : SkillData(skillGroupActivation, skillIndex)
{
    /// <summary>How many groups have been started.</summary>
    public uint count { get; set; }
    /// <summary>Seconds towards the next start.</summary>
    public float elapsed { get; set; }
    public SkillGroupActivation? currentActivation { get; set; }
    /// <summary>All groups that were started, when they run side by side.</summary>
    public List<SkillGroupActivation>? activations { get; set; }
}
