/*
 * Attaches a category, a text and a skill type to a skill class as metadata; one class may carry
 * several.
 */
namespace Varnel.Skills;

/// <summary>How tools name a skill and where they list it.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public sealed class SkillInfoAttribute(SkillCategory category, string text, SkillType type) : Attribute
{
    /// <summary>
    /// The text becomes the name of the enum member, so SkillType.Magnet gives "Magnet".
    /// </summary>
    public SkillInfoAttribute(SkillCategory category, SkillType namingType, SkillType type)
        : this(category, namingType.ToString(), type) { }

    public string Text { get; set; } = text;
    public SkillCategory Category { get; set; } = category;
    public SkillType SkillType { get; set; } = type;
}
