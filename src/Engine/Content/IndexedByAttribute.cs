namespace Engine;

/// <summary>
/// An array whose entries files may name by the values of an enumeration. An entry's first field of that enumeration takes the
/// value by which it is named.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class IndexedByAttribute(Type values) : Attribute
{
    public Type Values => values;
    /// <summary>The value that entry 0 belongs to.</summary>
    public int First { get; init; }
}
