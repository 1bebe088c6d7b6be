namespace Game;

public sealed partial class LevelController
{
    public static string? GetCurrentBlockString() => NotYet.Answer<string?>(null);
    public void DebugMe() => NotYet.Say();
    public void DebugSiteRandomWeights() => NotYet.Say();
    /// <summary>Reports one pool, or all for <see cref="short.MaxValue"/>.</summary>
    public void DebugObjectPools(short key) => NotYet.Say();
}
