using System.Diagnostics;

namespace Bench;

/// <summary>Runs the measurements of a program: those named as arguments, or all.</summary>
internal static class Measurements
{
    public static int Run(string[] names)
    {
        Type[] all = [.. typeof(IMeasurement).Assembly.GetTypes()
            .Where(type => type.IsClass && typeof(IMeasurement).IsAssignableFrom(type)).OrderBy(type => type.Name, StringComparer.Ordinal)];
        Type[] chosen = names.Length == 0 ? all : [.. all.Where(type => names.Contains(type.Name, StringComparer.OrdinalIgnoreCase))];
        if (chosen.Length < names.Length)
        {
            Console.Error.WriteLine("There is only: " + string.Join(", ", all.Select(type => type.Name)));
            return 2;
        }
        if (chosen is [var only])
        {
            Console.WriteLine(only.Name);
            return ((IMeasurement)Activator.CreateInstance(only)!).Run() ? 0 : 1;
        }
        return chosen.Count(static type => !RunAlone(type)) > 0 ? 1 : 0;
    }

    /// <summary>Prints what was found, marked where that is not good enough; gives back whether it is.</summary>
    public static bool Tell(bool good, FormattableString found)
    {
        string mark = good ? "  " : "! ";
        Console.WriteLine(mark + FormattableString.Invariant(found).Replace("\n", "\n" + mark, StringComparison.Ordinal));
        return good;
    }

    /// <summary>In a process of its own: what one measurement leaves behind changes what the next one finds.</summary>
    private static bool RunAlone(Type type)
    {
        using Process process = Process.Start(Environment.ProcessPath!, [type.Name]);
        process.WaitForExit();
        if (process.ExitCode > 1) Tell(false, $"ended with code {process.ExitCode}");
        return process.ExitCode == 0;
    }
}
