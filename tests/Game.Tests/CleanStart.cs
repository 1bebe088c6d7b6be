using System.Runtime.CompilerServices;

namespace Game.Tests;

internal static class CleanStart
{
    /// <summary>Hosts put the game's static fields back to what the first one has found, so that one comes before all tests.</summary>
    [ModuleInitializer]
    internal static void Remember() => new TestHost(null, typeof(GameInfo).Assembly).Dispose();
}
