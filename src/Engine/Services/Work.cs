namespace Engine;

/// <summary>The only maker of threads: background threads that log what they throw.</summary>
public sealed class Work
{
    public bool IsAlive => throw new NotImplementedException();

    /// <summary>A piece of computing that ends. The test host runs it at once, on the spot.</summary>
    public static Work Start(string name, Action action) => throw new NotImplementedException();

    /// <summary>Something that waits or lives on.</summary>
    public static Work Thread(string name, Action body) => throw new NotImplementedException();
}
