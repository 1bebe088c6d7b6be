using System.Collections.Concurrent;
using System.Linq.Expressions;
using System.Reflection;

namespace Engine;

/// <summary>
/// The stored members of a class: public fields, private ones marked <see cref="StoredAttribute"/>, and in the
/// engine's own classes the writable properties. Copying is compiled once per class.
/// </summary>
internal sealed class StoredClass
{
    private const BindingFlags Declared =
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly ConcurrentDictionary<Type, StoredClass> Known = new();

    private readonly Dictionary<string, StoredMember> byName = [];
    private readonly Lazy<Action<object, object>> copy;

    private StoredClass(Type type)
    {
        Type = type;
        Members = Find(type);
        foreach (StoredMember member in Members) byName[member.Name] = member;
        copy = new Lazy<Action<object, object>>(Compiled);
    }

    public Type Type { get; }

    /// <summary>Those of base classes first.</summary>
    public IReadOnlyList<StoredMember> Members { get; }

    public static StoredClass Of(Type type) => Known.GetOrAdd(type, static t => new StoredClass(t));

    public StoredMember? Member(string name) => byName.GetValueOrDefault(name);

    /// <summary>Copies all stored values; references into a tree that is being copied lead to the copy.</summary>
    public void Copy(object from, object to) => copy.Value(from, to);

    /// <summary>Makes what the first copy would have to wait for.</summary>
    public void Compile() => _ = copy.Value;

    private static List<StoredMember> Find(Type type)
    {
        List<StoredMember> members = type.BaseType is { } b && b != typeof(object) && b != typeof(ValueType) ? [.. Of(b).Members] : [];
        foreach (FieldInfo field in type.GetFields(Declared))
            if (!field.IsInitOnly && !field.IsLiteral && (field.IsPublic || field.IsDefined(typeof(StoredAttribute)))
                && !field.IsDefined(typeof(NotStoredAttribute)) && StoredTypes.CanHold(field.FieldType))
                members.Add(new StoredMember(field));
        if (type.Assembly == typeof(StoredClass).Assembly && typeof(EngineObject).IsAssignableFrom(type))
            foreach (PropertyInfo property in type.GetProperties(Declared))
                if (property.GetMethod is { IsPublic: true } && property.SetMethod is { IsPublic: true }
                    && property.GetIndexParameters().Length == 0 && !property.IsDefined(typeof(NotStoredAttribute))
                    && StoredTypes.CanHold(property.PropertyType))
                    members.Add(new StoredMember(property));
        return members;
    }

    private Action<object, object> Compiled()
    {
        ParameterExpression from = Expression.Parameter(typeof(object)), to = Expression.Parameter(typeof(object));
        UnaryExpression source = Expression.Convert(from, Type);
        // Unboxing, not converting: a struct's fields must be written inside its box.
        Expression target = Type.IsValueType ? Expression.Unbox(to, Type) : Expression.Convert(to, Type);
        List<Expression> steps = [];
        foreach (StoredMember member in Members)
        {
            Expression value = Expression.MakeMemberAccess(source, member.Member);
            if (!StoredTypes.IsPlain(member.Type))
                value = Expression.Call(typeof(StoredTypes), nameof(StoredTypes.CopyOf), [member.Type], value);
            steps.Add(Expression.Assign(Expression.MakeMemberAccess(target, member.Member), value));
        }
        steps.Add(Expression.Empty());
        return Expression.Lambda<Action<object, object>>(Expression.Block(steps), from, to).Compile();
    }
}
