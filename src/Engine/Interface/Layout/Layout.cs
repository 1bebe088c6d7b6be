namespace Engine;

public static class Layout
{
    /// <summary>Resolves everything that has changed. Single values are right without it: reading them does the same for them.</summary>
    public static void Now() => InterfaceTurns.Current.Refresh();
}
