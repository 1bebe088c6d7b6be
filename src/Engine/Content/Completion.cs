using System.Collections;
using System.Collections.Concurrent;

namespace Engine;

/// <summary>
/// Gives what is declared as never null a value where neither constructor nor text did: empty texts and lists,
/// constructed parts.
/// </summary>
internal static class Completion
{
    private static readonly ConcurrentDictionary<Type, bool> Known = new();
    private static readonly ConcurrentDictionary<StoredClass, StoredMember[]> Members = new();

    // Classes that hold a part of their own kind would be constructed without end.
    [ThreadStatic] private static List<Type>? building;

    public static void Of(object target)
    {
        foreach (StoredMember member in CanLack(StoredClass.Of(target.GetType()))) Of(target, member);
    }

    /// <summary>The members that may need a value.</summary>
    public static StoredMember[] CanLack(StoredClass of) =>
        Members.TryGetValue(of, out StoredMember[]? known) ? known : Members[of] = [.. of.Members.Where(member => CanLack(member.Type))];

    public static void Of(object target, StoredMember member)
    {
        if (!CanLack(member.Type)) return;
        object? value = member.Get(target);
        if (value is null && member.MayBeNull) return;
        if (value is string or Curve || value is IList { Count: 0 }) return;
        object? complete = value is null ? Empty(member.Type) : Inside(value);
        if (complete is not null && (value is null || value is ValueType)) member.Set(target, complete);
    }

    /// <summary>What a field of that type holds when nothing is known; null for objects of the engine.</summary>
    public static object? Empty(Type type)
    {
        if (type == typeof(string)) return "";
        if (type == typeof(Curve)) return new Curve();
        if (type.IsArray) return Array.CreateInstance(type.GetElementType()!, 0);
        if (typeof(EngineObject).IsAssignableFrom(type) || Nullable.GetUnderlyingType(type) is not null) return null;
        building ??= [];
        if (building.Contains(type)) return null;
        building.Add(type);
        try { return Inside(Activator.CreateInstance(type)!); }
        finally { building.Remove(type); }
    }

    private static object Inside(object value)
    {
        if (value is IList list)
        {
            Type element = StoredTypes.ElementOf(value.GetType())!;
            if (!CanLack(element)) return value;
            for (int i = 0; i < list.Count; i++) list[i] = list[i] is { } item ? Inside(item) : Empty(element);
        }
        else if (CanLack(value.GetType()) && value is not (string or Curve)) Of(value);
        return value;
    }

    private static bool CanLack(Type type)
    {
        if (Known.TryGetValue(type, out bool known)) return known;
        return Known[type] = !typeof(EngineObject).IsAssignableFrom(type) && Nullable.GetUnderlyingType(type) is null
            && (!type.IsValueType || !type.IsPrimitive && !type.IsEnum && StoredClass.Of(type).Members.Any(member => CanLack(member.Type)));
    }
}
