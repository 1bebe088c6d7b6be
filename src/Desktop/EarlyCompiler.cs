using System.Reflection;
using System.Runtime.CompilerServices;

namespace Desktop;

/// <summary>
/// Compiles the methods of the game in the background while the player looks at the first pictures. Otherwise each is compiled
/// when it is called first, and the start of a run calls hundreds within a few frames.
/// </summary>
internal static class EarlyCompiler
{
    private const BindingFlags All =
        BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;

    public static void Start() => new Thread(Compile)
    {
        IsBackground = true, Priority = ThreadPriority.BelowNormal, Name = nameof(EarlyCompiler),
    }.Start();

    private static void Compile()
    {
        Type[] types = [.. ((Assembly[])[typeof(EngineHost).Assembly, .. Program.Types, typeof(EarlyCompiler).Assembly])
            .SelectMany(static assembly => assembly.GetTypes()).Where(static type => !type.ContainsGenericParameters)];
        foreach (Type type in types)
        {
            foreach (MethodBase method in type.GetMethods(All)) Compile(method);
            foreach (MethodBase method in type.GetConstructors(All & ~BindingFlags.Static)) Compile(method);
        }
        // What makes and copies components takes a millisecond a class, and a new screen brings a dozen. The start needs few of them.
        foreach (Type type in types)
        {
            if (type.IsAbstract || !typeof(Component).IsAssignableFrom(type)) continue;
            ComponentClass.Of(type);
            StoredClass.Of(type).Compile();
        }
    }

    private static void Compile(MethodBase method)
    {
        if (!method.ContainsGenericParameters && method.GetMethodBody() is not null) RuntimeHelpers.PrepareMethod(method.MethodHandle);
    }
}
