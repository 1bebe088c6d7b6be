/*
 * Makes the abstract SkillExecuterBase usable as a component and adds no behaviour.
 */
namespace Game;

public sealed class SkillExecuter : SkillExecuterBase;
