using System.Diagnostics;

namespace Bench;

/// <summary>Runs the measurements of a program: those named as arguments, or all. Numbers belong to the name before them.</summary>
internal static class Measurements
{
    public static int Run(string[] arguments)
    {
        Type[] all = [.. typeof(IMeasurement).Assembly.GetTypes()
            .Where(type => type.IsClass && typeof(IMeasurement).IsAssignableFrom(type)).OrderBy(type => type.Name, StringComparer.Ordinal)];
        Dictionary<string, List<int>> asked = new(StringComparer.OrdinalIgnoreCase);
        string last = "";
        foreach (string argument in arguments)
            if (asked.Count > 0 && int.TryParse(argument, CultureInfo.InvariantCulture, out int number)) asked[last].Add(number);
            else asked[last = argument] = [];
        Type[] chosen = asked.Count == 0 ? all : [.. all.Where(type => asked.ContainsKey(type.Name))];
        if (chosen.Length < asked.Count)
        {
            Console.Error.WriteLine("There is only: " + string.Join(", ", all.Select(type => type.Name)));
            return 2;
        }
        if (chosen is [var only])
        {
            Console.WriteLine(only.Name);
            IMeasurement measurement = (IMeasurement)Activator.CreateInstance(only)!;
            if (asked.TryGetValue(only.Name, out List<int>? numbers)) measurement.Numbers = [.. numbers];
            return measurement.Run() ? 0 : 1;
        }
        return chosen.Count(type => !RunAlone(type, asked.GetValueOrDefault(type.Name, []))) > 0 ? 1 : 0;
    }

    /// <summary>Prints what was found, marked where that is not good enough; gives back whether it is.</summary>
    public static bool Tell(bool good, FormattableString found)
    {
        string mark = good ? "  " : "! ";
        Console.WriteLine(mark + FormattableString.Invariant(found).Replace("\n", "\n" + mark, StringComparison.Ordinal));
        return good;
    }

    /// <summary>In a process of its own: what one measurement leaves behind changes what the next one finds.</summary>
    private static bool RunAlone(Type type, List<int> numbers)
    {
        using Process process = Process.Start(Environment.ProcessPath!,
            [type.Name, .. numbers.Select(static number => number.ToString(CultureInfo.InvariantCulture))]);
        process.WaitForExit();
        if (process.ExitCode > 1) Tell(false, $"ended with code {process.ExitCode}");
        return process.ExitCode == 0;
    }
}
