using System.Text;

namespace Game;

// What happened where in a run. Each entry names its block, the level of speed, and the place in the block.
public sealed partial class Analytics
{
    /// <summary>Negative for a mirrored block.</summary>
    public static int GetBlockIdentifier(Block block) =>
        (int)block.MyBlockTemplate.BlockIdentifier * (block.LaneObjectPosMult < 0 ? -1 : 1);
    public void Stunt(Block? block, int value, Vector3 position) => AddEntry(StuntsString, block, position, after: value);

    private void AddEntry(StringBuilder text, Block? block, Vector3 position, int? before = null, int? after = null)
    {
        if (IsSilent || block == null || text.Length >= AnalyticsMaxStringLength) return;
        Vector3 offset = position - block.MyTransform.Position;
        if (text.Length > 0) text.Append(',');
        text.Append(CultureInfo.InvariantCulture, $"[{GetBlockIdentifier(block)},{SpeedLevel}");
        if (before is { } first) text.Append(CultureInfo.InvariantCulture, $",{first}");
        text.Append(CultureInfo.InvariantCulture, $",{(int)MathF.Floor(offset.X)},{(int)MathF.Floor(offset.Z)}");
        if (after is { } last) text.Append(CultureInfo.InvariantCulture, $",{last}");
        text.Append(']');
    }
}
