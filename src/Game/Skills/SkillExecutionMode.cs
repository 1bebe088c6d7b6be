/*
 * Combinable bits that decide whether a skill that is still running holds its group up, and
 * whether the next one is chained to it.
 */
namespace Varnel.Skills;

[Flags]
public enum SkillExecutionMode : byte
{
    None = 0,
    BlockExecution = 1,
    NextSkillChained = 2,
    BlockUntilAllChainedActivated = 4,
    /// <summary>Has no effect.</summary>
    NoSkillActivation = 8,
}
