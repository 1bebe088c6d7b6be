namespace Game;

/// <summary>What stands beside the road by chance.</summary>
/// <param name="Chance">For each piece and side.</param>
/// <param name="Props">With their distance from the road's middle.</param>
internal sealed record MapDressing(float Chance, IReadOnlyList<(Doc Type, float X)> Props)
{
    public static MapDressing Take(MapWords words)
    {
        float chance = words.TakeNumber("how often? 0.3 for every third piece and side");
        return new MapDressing(chance,
            [.. words.Items().Select(item => (item.Take(""), item.TakeNumber("how far from the middle of the road?")))]);
    }
}
