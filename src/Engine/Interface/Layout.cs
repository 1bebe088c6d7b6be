namespace Engine;

public static class Layout
{
    /// <summary>Resolves everything that has changed.</summary>
    public static void Now() => throw new NotImplementedException();
}
