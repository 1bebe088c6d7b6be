using System.Reflection;

namespace Desktop;

internal static class Program
{
    /// <summary>The assemblies whose classes content may name.</summary>
    internal static readonly Assembly[] Types = [typeof(global::Game.GameInfo).Assembly];

    private static int Main(string[] args) => args is ["check" or "pack", ..] ? ContentTool.Run(args) : GameWindow.Run(args);
}
