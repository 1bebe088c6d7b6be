namespace Game;

/// <summary>A block and where it stands, for rules to report.</summary>
internal readonly record struct CheckedBlock(BlockInfo Set, int Index, BlockTemplate Template)
{
    public string Place => "Blocks[" + Index.ToString(CultureInfo.InvariantCulture) + "]";
    public string Object(int index) => Place + ".LaneObjects[" + index.ToString(CultureInfo.InvariantCulture) + "]";

    public float Length => Template.Length;

    /// <summary>Free road that two demands leave between them.</summary>
    public float RowSpacing => Template.MaxSpeed is 1 or 2 ? 12 : 18;

    public static float Speed(int step) => 11 + 3 * step;

    /// <summary>The slowest and the fastest speed step at which the block comes, or the only one.</summary>
    public IEnumerable<int> Steps =>
        new[] { Math.Max(1, (int)Template.MinSpeed), Template.MaxSpeed == 0 ? 5 : Template.MaxSpeed }.Distinct();
}
