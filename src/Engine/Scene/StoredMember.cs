using System.Reflection;

namespace Engine;

/// <summary>A field or property that files and copies hold.</summary>
internal sealed class StoredMember(MemberInfo member)
{
    private static readonly NullabilityInfoContext Nullability = new();

    public MemberInfo Member { get; } = member;
    public string Name => Member.Name;
    public Type Type { get; } = member is FieldInfo field ? field.FieldType : ((PropertyInfo)member).PropertyType;

    /// <summary>Declared with a question mark, so that it may stay null when a file says nothing.</summary>
    public bool MayBeNull { get; } = IsNullable(member);

    public object? Get(object of) => Member is FieldInfo field ? field.GetValue(of) : ((PropertyInfo)Member).GetValue(of);

    public void Set(object of, object? value)
    {
        if (Member is FieldInfo field) field.SetValue(of, value);
        else ((PropertyInfo)Member).SetValue(of, value, BindingFlags.DoNotWrapExceptions, null, null, null);
    }

    private static bool IsNullable(MemberInfo member)
    {
        lock (Nullability)
            return (member is FieldInfo field ? Nullability.Create(field) : Nullability.Create((PropertyInfo)member))
                .WriteState == NullabilityState.Nullable;
    }
}
