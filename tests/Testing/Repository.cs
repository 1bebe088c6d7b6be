/*
 * Finds the project root by climbing from the test binaries' folder until one holds Fenwold.slnx,
 * and throws when no parent is left.
 */
namespace Testing;

/// <summary>The repository that the tests run in.</summary>
public static class Repository
{
    public static string Root { get; } = Find(AppContext.BaseDirectory);
    public static string Content => Path.Combine(Root, "content");

    private static string Find(string folder) => File.Exists(Path.Combine(folder, "Fenwold.slnx")) ? folder
        : Find(Path.GetDirectoryName(folder) ?? throw new DirectoryNotFoundException("The tests run outside the repository."));
}
