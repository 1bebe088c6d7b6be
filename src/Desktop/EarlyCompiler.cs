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
        foreach (Assembly assembly in (Assembly[])[typeof(EngineHost).Assembly, .. Program.Types, typeof(EarlyCompiler).Assembly])
            foreach (Type type in assembly.GetTypes())
            {
                if (type.ContainsGenericParameters) continue;
                foreach (MethodBase method in type.GetMethods(All)) Compile(method);
                foreach (MethodBase method in type.GetConstructors(All & ~BindingFlags.Static)) Compile(method);
            }
    }

    private static void Compile(MethodBase method)
    {
        if (!method.ContainsGenericParameters && method.GetMethodBody() is not null) RuntimeHelpers.PrepareMethod(method.MethodHandle);
    }
}
