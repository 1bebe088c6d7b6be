using System.Reflection;

namespace Engine;

/// <summary>The classes that content may name: those of the program first, then the engine's own.</summary>
internal sealed class ClassNames(Assembly[] assemblies)
{
    private readonly Lazy<ILookup<string, Type>> types = new(() => assemblies.Append(typeof(ClassNames).Assembly).Distinct()
        .SelectMany(assembly => assembly.GetTypes()).Where(type => type is { IsClass: true, IsAbstract: false, IsGenericTypeDefinition: false })
        .ToLookup(type => type.Name));

    /// <summary>The class of that name that is a <paramref name="kind"/>, or null.</summary>
    public Type? Find(string name, Type kind) => types.Value[name].FirstOrDefault(kind.IsAssignableFrom);

    public IEnumerable<Type> All(Type kind) => types.Value.SelectMany(group => group).Where(kind.IsAssignableFrom);

    /// <summary>The class that a text names; an unknown one throws with what may have been meant.</summary>
    public Type Get(Doc name, string text, Type kind) => Find(text, kind)
        ?? throw name.Fault("there is no " + Describe(kind) + " " + text + NearName.Hint(text, All(kind).Select(type => type.Name)), ContentCodes.Name);

    private static string Describe(Type kind) => kind == typeof(Component) ? "component" : kind.Name;
}
