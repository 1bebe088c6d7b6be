using System.Runtime.CompilerServices;

namespace Varnel.Skills;

/// <summary>A line about the work of skills. It is put together only when somebody wants to read lines of its category.</summary>
[InterpolatedStringHandler]
public ref struct SkillTrace
{
    private readonly bool wanted;
    private DefaultInterpolatedStringHandler text;

    public SkillTrace(int literalLength, int formattedCount, SkillGroupActivationBase group, SkillDebugFlags category, out bool wanted)
    {
        this.wanted = wanted = (group.itemAssetActivations.skillExecuter.debugFlags & category) != 0;
        if (wanted) text = new(literalLength, formattedCount, CultureInfo.InvariantCulture);
    }

    public void AppendLiteral(string value) => text.AppendLiteral(value);
    public void AppendFormatted<T>(T value) => text.AppendFormatted(value);

    internal string? Take() => wanted ? text.ToStringAndClear() : null;
}
