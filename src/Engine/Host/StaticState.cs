using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Puts the static fields of a program's classes back to what they were after class initialisation, so that a second
/// host in one process starts like a new process.
/// </summary>
internal static class StaticState
{
    private const BindingFlags Declared =
        BindingFlags.Static | BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly Dictionary<Assembly, ObjectMemory> Known = [];

    /// <summary>
    /// The first call for an assembly initialises its classes and remembers what it finds. Each later call puts that back, for
    /// whomever it is made: a program's classes can be used without being named to the host.
    /// </summary>
    public static void Reset(IEnumerable<Assembly> assemblies)
    {
        foreach (ObjectMemory memory in Known.Values) memory.Restore();
        foreach (Assembly assembly in assemblies)
            if (!Known.ContainsKey(assembly)) Known[assembly] = Remember(assembly);
    }

    private static ObjectMemory Remember(Assembly assembly)
    {
        HashSet<Type> types = [];
        foreach (Type type in assembly.GetTypes()) Collect(type, assembly, types);
        types.RemoveWhere(static type => !Initialise(type));
        EngineObject.KeepIds();
        ObjectMemory memory = new(assembly);
        foreach (Type type in types) memory.RememberStatics(type);
        return memory;
    }

    private static bool Initialise(Type type)
    {
        try { RuntimeHelpers.RunClassConstructor(type.TypeHandle); }
        catch (TypeInitializationException) { return false; }    // and whoever uses the class gets it again
        return true;
    }

    /// <summary>Every closed form of a generic class has static fields of its own; they are found where classes name them.</summary>
    private static void Collect(Type type, Assembly assembly, HashSet<Type> types)
    {
        // What the compiler makes (its names begin with "<") holds caches only.
        if (type.Assembly != assembly || type.ContainsGenericParameters || type.Name[0] == '<' || !types.Add(type)) return;
        if (type.BaseType is { IsGenericType: true } parent) Collect(parent, assembly, types);
        foreach (FieldInfo field in type.GetFields(Declared))
            if (field.FieldType.IsGenericType) Collect(field.FieldType, assembly, types);
    }
}
