/*
 * Checks that each block has enough rows and slices for its length, and that there is a file for
 * each lane part, slice, prop and object it names. The paths depend on the template's site, so the
 * same index can mean another file elsewhere. Faults in the counts do not stop the search for
 * files.
 */
namespace Game;

/// <summary>Blocks are whole: a row of road and a slice of land for each piece, and a file for all that they name.</summary>
public sealed class BlockPartsRule : IContentCheck
{
    public string Code => "C052";

    public void Check(ContentCheck check)
    {
        using CheckedBlocks blocks = new(check);
        foreach (CheckedBlock block in blocks.All)
        {
            BlockTemplate template = block.Template;
            if (template.BlockLength < 1) check.Error(this, block.Set, block.Place, "a block has at least one piece");
            // More rows than BlockLength are allowed, but the surplus ones need three parts as
            // well.
            if (template.LanePieces.Length < template.BlockLength || template.LanePieces.Any(static row => row.LaneParts.Length != 3))
                check.Error(this, block.Set, block.Place + ".LanePieces", "every piece has a row of three lane parts");
            if (template.TerrainAssetIndexes.Length < template.BlockLength)
                check.Error(this, block.Set, block.Place + ".TerrainAssetIndexes", "every piece has a slice of land, or -1");
            // All rows are searched, also those beyond BlockLength. IsThere comes before the cast
            // to byte: 300 becomes 44 and needs the file of part 44.
            foreach ((int row, LanePiece piece) in template.LanePieces.Index())
                foreach (LanePart part in piece.LaneParts)
                    if (IsThere(part.AssetIndex))
                        check.Needs(this, block.Set, block.Place + ".LanePieces[" + row + "]",
                            ThemeInfoAsset.GetLanePartPath(template.Site, (byte)part.AssetIndex) + ".prefab");
            // The low byte of -1 is 255, which is not below 128, so a piece without land asks for
            // no file.
            foreach ((int row, int slice) in template.TerrainAssetIndexes.Index())
                if (IsThere(slice))
                    check.Needs(this, block.Set, block.Place + ".TerrainAssetIndexes[" + row + "]",
                        ThemeInfoAsset.GetTerrainPath(template.Site, (byte)slice) + ".prefab");
            // Props have no index that means "none", so each one needs its file.
            foreach ((int i, BlockInfo.Prop prop) in template.Props.Index())
                check.Needs(this, block.Set, block.Place + ".Props[" + i + "]",
                    ThemeInfoAsset.GetPropPath(template.Site, prop.PropType) + ".prefab");
            // Objects for which Path gives null are passed over.
            foreach ((int i, BlockInfo.LaneObject placed) in template.LaneObjects.Index())
                if (CheckedBlocks.Path(template.Site, placed) is { } path) check.Needs(this, block.Set, block.Object(i), path);
        }
    }

    /// <summary>Only the low byte of an index counts, and its upper half places nothing.</summary>
    private static bool IsThere(int index) => (byte)index < 128;
}
