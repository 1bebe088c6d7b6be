namespace Varnel.Skills;

/// <summary>The answer of a skill to one step.</summary>
public enum SkillResult : byte { CallAgain, YieldFrame, Done, Terminate, AtEnd }
