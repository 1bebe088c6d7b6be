namespace Varnel.Skills;

/// <summary>The game's own kind.</summary>
public sealed class SkillGroupActivation(ItemActivation item, byte groupIndex) : SkillGroupActivationBase(item, groupIndex);
