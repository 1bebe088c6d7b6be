/*
 * Caches by type what reflection tells of a component class: a compiled constructor, the order
 * numbers and the callbacks it overrides. Of builds an entry on the first request for a type and
 * hands out the same one afterwards. Methods looked up by name are cached in the entry as they are
 * asked for, failed searches included.
 */
using System.Collections.Concurrent;
using System.Linq.Expressions;
using System.Reflection;

namespace Engine;

/// <summary>What the world needs to know of a component class, looked up once.</summary>
internal sealed class ComponentClass
{
    private const BindingFlags Declared =
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly ConcurrentDictionary<Type, ComponentClass> Known = new();

    private readonly Type type;
    private readonly ConcurrentDictionary<string, MethodInfo?> methods = new();

    private ComponentClass(Type type)
    {
        this.type = type;
        // An abstract class still gets an entry, so its order and callbacks can be read; only
        // calling Create throws.
        Create = type.IsAbstract
            ? () => throw new InvalidOperationException(type.Name + " is abstract.")
            : Expression.Lambda<Func<Component>>(Expression.New(type)).Compile();
        OrderAttribute? order = type.GetCustomAttribute<OrderAttribute>(inherit: true);
        FrameOrder = order?.Frame ?? 0;
        LateOrder = order?.Late ?? 0;
        Callbacks = Overrides("OnStart", Callbacks.Start) | Overrides("OnFrame", Callbacks.Frame) | Overrides("OnLate", Callbacks.Late)
            | Overrides("OnGui", Callbacks.Gui) | Overrides("OnOverlay", Callbacks.Overlay)
            | Overrides("BeforeCull", Callbacks.BeforeCull) | Overrides("BeforeRender", Callbacks.BeforeRender)
            | Overrides("AfterRender", Callbacks.AfterRender);
    }

    public Func<Component> Create { get; }
    public Callbacks Callbacks { get; }
    public int FrameOrder { get; }
    public int LateOrder { get; }

    public static ComponentClass Of(Type type) => Known.GetOrAdd(type, static t => new ComponentClass(t));

    /// <summary>The method of that exact name without arguments, private ones of base classes included.</summary>
    public MethodInfo? Method(string name) => methods.GetOrAdd(name, static (name, type) =>
    {
        // Reflection does not return private methods of base classes through a derived type, so
        // each level is searched by itself. Going upwards, the most derived declaration wins.
        for (Type? t = type; t is not null; t = t.BaseType)
            if (t.GetMethod(name, Declared, []) is { } found) return found;
        return null;
    }, type);

    private Callbacks Overrides(string name, Callbacks flag)
    {
        // The walk stops before Component, which declares all these callbacks itself and would
        // make every flag come out set. An override in any class between counts, even an empty
        // one.
        for (Type? t = type; t is not null && t != typeof(Component); t = t.BaseType)
            if (t.GetMethod(name, Declared, []) is { IsVirtual: true }) return flag;
        return Callbacks.None;
    }
}
