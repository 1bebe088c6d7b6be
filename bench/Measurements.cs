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

        bool good = true;
        foreach (Type type in chosen)
        {
            Console.WriteLine(type.Name);
            IMeasurement measurement = (IMeasurement)Activator.CreateInstance(type)!;
            if (asked.TryGetValue(type.Name, out List<int>? numbers)) measurement.Numbers = [.. numbers];
            good &= measurement.Run();
        }
        return good ? 0 : 1;
    }
}
