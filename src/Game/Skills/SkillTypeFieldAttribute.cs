namespace Varnel.Skills;

/// <summary>Tells tools which field holds the type of a skill.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SkillTypeFieldAttribute : Attribute;
