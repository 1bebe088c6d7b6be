/*
 * Walks from the static fields of the types it is given through the objects they lead to, and
 * notes field values and copies of arrays on the way. RememberStatics may be called for several
 * types before Restore, since they share one set of seen objects. Restore writes into the same
 * objects and arrays, and keeps its notes, so it can run again.
 */
using System.Reflection;

namespace Engine;

/// <summary>
/// The values of fields and arrays at one moment, to be written back later. It follows static fields into the program's
/// own objects and into collections; whatever else they hold is left as it is.
/// </summary>
internal sealed class ObjectMemory(Assembly own)
{
    /// <summary>
    /// Inherited private fields are not listed for a derived type, so Visit climbs the base types
    /// and takes from each only its own.
    /// </summary>
    private const BindingFlags Declared = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private readonly List<(FieldInfo Field, object? Owner, object? Value)> fields = [];
    private readonly List<(Array Array, Array Content)> arrays = [];
    /// <summary>
    /// By reference, as objects that call themselves equal must still be remembered one by one.
    /// </summary>
    private readonly HashSet<object> seen = new(ReferenceEqualityComparer.Instance);
    private readonly Stack<object> unvisited = new();
    private readonly Dictionary<Type, bool> structs = [];

    public void RememberStatics(Type type)
    {
        foreach (FieldInfo field in type.GetFields(Declared | BindingFlags.Static))
            if (!field.IsLiteral && !field.IsDefined(typeof(ThreadStaticAttribute))) Remember(field, null);
        while (unvisited.TryPop(out object? found)) Visit(found);
    }

    public void Restore()
    {
        foreach ((FieldInfo field, object? owner, object? value) in fields) field.SetValue(owner, value);
        foreach ((Array array, Array content) in arrays) Array.Copy(content, array, content.Length);
    }

    private void Remember(FieldInfo field, object? owner)
    {
        if (field.FieldType.IsPointer || field.FieldType.IsFunctionPointer) return;
        object? value = field.GetValue(owner);
        // The parts of a struct are written back with the whole.
        if (!field.IsInitOnly && owner is not ValueType) fields.Add((field, owner, value));
        // Readonly fields get here too: they are not written back, but the list or object in them
        // can change.
        Follow(value);
    }

    private void Follow(object? value)
    {
        // A boxed struct is a new object at each reading, so seen could not recognise it; cycles
        // still end at the classes and arrays inside it.
        if (value is not null && IsFollowed(value.GetType()) && (value is ValueType || seen.Add(value))) unvisited.Push(value);
    }

    private void Visit(object o)
    {
        if (o is Array array)
        {
            // A shallow copy: it holds the same elements, whose own fields are remembered by
            // following them.
            arrays.Add((array, (Array)array.Clone()));
            if (HoldsReferences(array.GetType().GetElementType()!))
                foreach (object? item in array) Follow(item);
            return;
        }
        for (Type? type = o.GetType(); type is not null; type = type.BaseType)
            foreach (FieldInfo field in type.GetFields(Declared | BindingFlags.Instance)) Remember(field, o);
    }

    /// <summary>
    /// A Dictionary is followed into its inner arrays, while a StringBuilder is not, so its text
    /// stays as it is.
    /// </summary>
    private bool IsFollowed(Type type) => HoldsReferences(type)
        && (type.IsValueType || type.IsArray || type.Assembly == own && !typeof(Delegate).IsAssignableFrom(type)
            || type.Namespace?.StartsWith("System.Collections", StringComparison.Ordinal) == true
            || type.IsGenericType && type.GetGenericTypeDefinition() == typeof(Lazy<>));

    /// <summary>
    /// Tells whether anything worth following can be inside. Strings cannot change and do not
    /// count, so a struct of an int and a string gives false.
    /// </summary>
    private bool HoldsReferences(Type type)
    {
        if (!type.IsValueType) return type != typeof(string) && !type.IsPointer;
        if (type.IsPrimitive || type.IsEnum) return false;
        if (!structs.TryGetValue(type, out bool known))
            structs[type] = known = type.GetFields(Declared | BindingFlags.Instance).Any(field => HoldsReferences(field.FieldType));
        return known;
    }
}
