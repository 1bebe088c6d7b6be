using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>The classes that content may name: those of the program first, then the engine's own.</summary>
internal sealed class ClassNames(Assembly[] assemblies)
{
    private static readonly ConcurrentDictionary<Assembly, ILookup<string, Type>> Known = new();

    /// <summary>The program's assemblies and the engine's own.</summary>
    public IReadOnlyList<Assembly> Assemblies => assemblies;

    private readonly Assembly[] assemblies = [.. assemblies.Append(typeof(ClassNames).Assembly).Distinct()];

    /// <summary>Looks through all classes, which are known from then on.</summary>
    public static void Learn(Assembly[] assemblies)
    {
        foreach (Assembly assembly in new ClassNames(assemblies).assemblies) Of(assembly);
    }

    /// <summary>The class of that name that is a <paramref name="kind"/>, or null.</summary>
    public Type? Find(string name, Type kind)
    {
        foreach (Assembly assembly in assemblies)
            foreach (Type type in Of(assembly)[name])
                if (kind.IsAssignableFrom(type)) return type;
        return null;
    }

    public IEnumerable<Type> All(Type kind) => assemblies.SelectMany(Of).SelectMany(group => group).Where(kind.IsAssignableFrom);

    /// <summary>One object of each class that is a <typeparamref name="T"/>, always in the same order.</summary>
    public IEnumerable<T> Make<T>() => All(typeof(T)).OrderBy(type => type.FullName, StringComparer.Ordinal)
        .Select(type => (T)Activator.CreateInstance(type, nonPublic: true)!);

    /// <summary>The class that a text names; an unknown one throws with what may have been meant.</summary>
    public Type Get(Doc name, string text, Type kind) => Find(text, kind)
        ?? throw name.Fault(
            "there is no " + Describe(kind) + " " + text + NearName.Hint(text, All(kind).Select(type => type.Name)), ContentCodes.Name);

    private static string Describe(Type kind) => kind == typeof(Component) ? "component" : kind.Name;

    private static ILookup<string, Type> Of(Assembly assembly) => Known.GetOrAdd(assembly, static assembly => assembly.GetTypes()
        .Where(type => type is { IsClass: true, IsAbstract: false, IsGenericTypeDefinition: false }).ToLookup(type => type.Name));
}
