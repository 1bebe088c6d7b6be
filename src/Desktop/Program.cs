/*
 * Chooses by the first arguments which tool runs, or else starts the game window; the chosen
 * tool's result becomes the exit code, and arguments that nothing accepts print the usage and
 * return 2.
 */
using System.Reflection;

namespace Desktop;

internal static class Program
{
    /// <summary>The assemblies whose classes content may name.</summary>
    internal static readonly Assembly[] Types = [typeof(global::Game.GameInfo).Assembly];

    private static int Main(string[] args)
    {
        if (args is ["check" or "pack", ..]) return ContentTool.Run(args);
        if (args is ["sheet", var content, var picture, .. var rest]) return ContentSheet.Run(content, picture, rest);
        if (args is ["previews", var folder] && Directory.Exists(folder)) return PreviewLists.Run(folder);
        if (StartOptions.Parse(args) is { } options) return GameWindow.Run(options);
        Console.Error.WriteLine(StartOptions.Usage);
        return 2;
    }
}
