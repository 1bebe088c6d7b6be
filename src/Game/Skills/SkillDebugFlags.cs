/*
 * Bits that SkillExecuterBase.Debug tests against debugFlags: a report is written only if its
 * category is set there.
 */
namespace Varnel.Skills;

[Flags]
public enum SkillDebugFlags
{
    Unsorted = 1,
    GroupActivation = 2,
    SkillStarted = 4,
    SkillEnd = 8,
    GroupTerminate = 16,
    SkillDataEmpty = 32,
    Everything = -1,
}
