namespace Varnel.Skills;

[Flags]
public enum SkillGroupFlags : byte
{
    None = 0,
    KeepEarlierSkillGroupActivation = 2,
    NoCleanupOnGroupEnd = 4,
    MAX = 128,
}
