/*
 * Sorts skills by kind; COUNT must stay last to equal the number of entries before it, 10.
 */
namespace Varnel.Skills;

public enum SkillCategory : byte
{
    None, Timing, Automation, FlowControl, Gameplay, Instance, SkillData, Stats, Visuals, Misc, COUNT,
}
