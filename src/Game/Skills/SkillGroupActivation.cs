namespace Varnel.Skills;

/// <summary>A group of skills that runs, or has run: the kind that the game makes.</summary>
public sealed class SkillGroupActivation(ItemActivation item, byte groupIndex) : SkillGroupActivationBase(item, groupIndex);
