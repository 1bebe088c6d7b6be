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

        bool good = true;
        foreach (Type type in chosen)
        {
            Console.WriteLine(type.Name);
            good &= ((IMeasurement)Activator.CreateInstance(type)!).Run();
        }
        return good ? 0 : 1;
    }
}
