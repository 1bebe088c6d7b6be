namespace Engine;

/// <summary>An array whose entries files may name by the values of an enumeration.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class IndexedByAttribute(Type values) : Attribute
{
    public Type Values => values;
    /// <summary>The value that entry 0 belongs to.</summary>
    public int First { get; init; }
    /// <summary>The field of an entry that takes the value it is named by.</summary>
    public string? Key { get; init; }
}
