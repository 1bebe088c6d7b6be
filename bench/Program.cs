using Bench;

// dotnet run --project bench -c Release [-- NAME ...]
Type[] all = [.. typeof(IMeasurement).Assembly.GetTypes()
    .Where(type => type.IsClass && typeof(IMeasurement).IsAssignableFrom(type)).OrderBy(type => type.Name, StringComparer.Ordinal)];
Type[] chosen = args.Length == 0 ? all : [.. all.Where(type => args.Contains(type.Name, StringComparer.OrdinalIgnoreCase))];
if (chosen.Length < args.Length)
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
