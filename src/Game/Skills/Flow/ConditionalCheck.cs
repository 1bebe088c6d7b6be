namespace Varnel.Skills;

/// <summary>A number made of what the skills before this one did, compared with a given one.</summary>
public struct ConditionalCheck
{
    public CompareFunction compareFunction;
    /// <summary>How many skills of the group, from its first one, give a bit.</summary>
    public byte maxDepth;
    public int value;

    public readonly bool Check(SkillGroupActivation group, byte skillIndex)
    {
        int bits = group.GetConditionalBits(skillIndex, maxDepth);
        return compareFunction switch
        {
            CompareFunction.Less => bits < value,
            CompareFunction.Equal => bits == value,
            CompareFunction.LessEqual => bits <= value,
            CompareFunction.Greater => bits > value,
            CompareFunction.NotEqual => bits != value,
            CompareFunction.GreaterEqual => bits >= value,
            CompareFunction.Always => true,
            _ => false,
        };
    }
}
