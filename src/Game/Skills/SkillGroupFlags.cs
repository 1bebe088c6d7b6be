namespace Varnel.Skills;

[Flags]
public enum SkillGroupFlags : byte
{
    None = 0,
    KeepEarlierSkillGroupActivation = 2,
    /// <summary>Has no effect: the end of a group always cleans up.</summary>
    NoCleanupOnGroupEnd = 4,
    MAX = 128,
}
