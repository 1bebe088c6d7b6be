using System.Collections;
using System.Collections.Concurrent;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Which types a stored member may have, and how their values are copied.</summary>
internal static class StoredTypes
{
    private static readonly HashSet<Type> Values =
    [
        typeof(string), typeof(decimal), typeof(Vector2), typeof(Vector3), typeof(Vector4), typeof(Quaternion), typeof(Matrix4x4),
        typeof(Color), typeof(Color32), typeof(Rect), typeof(Bounds), typeof(Curve),
    ];

    private static readonly ConcurrentDictionary<Type, bool> Plain = new();
    private static readonly ConcurrentDictionary<Type, bool> Held = new();
    private static readonly HashSet<Type> Asked = [];

    public static bool CanHold(Type type)
    {
        if (Held.TryGetValue(type, out bool known)) return known;
        lock (Asked)
        {
            // A class may hold itself: asked again meanwhile, the answer is yes. Other threads wait for the real one.
            if (!Asked.Add(type)) return Held.GetValueOrDefault(type, true);
            return Held[type] = Holds(type);
        }
    }

    /// <summary>A value that can be assigned as it is: it has no parts that copies must not share.</summary>
    public static bool IsPlain(Type type) => Plain.TryGetValue(type, out bool known) ? known : Plain[type] =
        type.IsPrimitive || type.IsEnum || Values.Contains(type)
        || Nullable.GetUnderlyingType(type) is { } inner && IsPlain(inner)
        || type.IsValueType && StoredClass.Of(type).Members.All(member => IsPlain(member.Type));

    /// <summary>A plain class or struct of the program, whose members files fill one by one.</summary>
    public static bool IsPart(Type type) => !type.IsPrimitive && !type.IsEnum && !Values.Contains(type) && ElementOf(type) is null
        && Nullable.GetUnderlyingType(type) is null && !typeof(EngineObject).IsAssignableFrom(type);

    /// <summary>The type of an array's or list's elements, or null for other types.</summary>
    public static Type? ElementOf(Type type) =>
        type.IsSZArray ? type.GetElementType()
        : type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>) ? type.GetGenericArguments()[0] : null;

    public static T CopyOf<T>(T value) => (T)Copy(value)!;

    private static object? Copy(object? value)
    {
        switch (value)
        {
            case null: return null;
            case EngineObject o: return o.Twin ?? o;
            case Array array:
                Array fresh = (Array)array.Clone();
                if (!IsPlain(array.GetType().GetElementType()!))
                    for (int i = 0; i < array.Length; i++) fresh.SetValue(Copy(array.GetValue(i)), i);
                return fresh;
            case IList list:
                IList items = (IList)Activator.CreateInstance(value.GetType())!;
                foreach (object? item in list) items.Add(Copy(item));
                return items;
        }
        if (IsPlain(value.GetType())) return value;
        // Objects that hold each other in a circle have no end: an exception can be found, a full stack ends the process.
        RuntimeHelpers.EnsureSufficientExecutionStack();
        object copy = Activator.CreateInstance(value.GetType())!;
        StoredClass.Of(value.GetType()).Copy(value, copy);
        return copy;
    }

    private static bool Holds(Type type)
    {
        if (type.IsPrimitive || type.IsEnum || Values.Contains(type) || typeof(EngineObject).IsAssignableFrom(type)) return true;
        if (Nullable.GetUnderlyingType(type) is { } inner) return CanHold(inner);
        if (ElementOf(type) is { } element) return CanHold(element);
        // Plain classes and structs of the program: they need a constructor without arguments and something to hold.
        if (type.IsInterface || type.IsAbstract || type.IsGenericType || type.IsArray || typeof(Delegate).IsAssignableFrom(type)
            || type.Namespace is { } space && (space == "System" || space.StartsWith("System.", StringComparison.Ordinal))
            || type.IsClass && type.GetConstructor(Type.EmptyTypes) is null) return false;
        return StoredClass.Of(type).Members.Count > 0;
    }
}
