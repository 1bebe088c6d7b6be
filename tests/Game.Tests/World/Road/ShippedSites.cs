namespace Game.Tests;

/// <summary>The sites that the content has: a new one is tested as soon as its file is there.</summary>
public static class ShippedSites
{
    public static Site[] All { get; } =
    [
        .. TestHost.Content.List("resources/RUdeza/Sites").Where(static path => path.EndsWith(".asset", StringComparison.Ordinal))
            .Select(static path => Enum.Parse<Site>(Path.GetFileNameWithoutExtension(path))),
    ];

    public static TheoryData<Site> Rows { get; } = new(All);
}
