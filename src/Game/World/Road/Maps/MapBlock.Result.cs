/*
 * Joins everything a block has gathered into one record. Finish must run after the block's last
 * line: the iterators for lanes, land and props look at holes, road and dressing, and flags grows
 * with each moving thing. The fields written in braces are merged in last, so they have the final
 * say.
 */
namespace Game;

internal sealed partial class MapBlock
{
    /// <summary>The block as an asset's file would write it.</summary>
    public Doc Finish()
    {
        List<KeyValuePair<string, Doc>> all =
        [
            new("UsedInGame", values.Flag(Name, !isForMissions)), new("Site", head.Site ?? values.Text(Name, nameof(Site.None))),
            new("BlockIdentifier", Name), new("BlockType", values.Text(Name, type.ToString())),
            // Where the runner comes to a starting block, fog and sky become those of its target.
            new("TargetSite", targets.ElementAtOrDefault(0) ?? (type == BlockType.StartingBlock ? head.Site : null)
                ?? values.Text(Name, nameof(Site.None))),
            new("TargetSite2", targets.ElementAtOrDefault(1) ?? values.Text(Name, nameof(Site.None))),
            new("BlockDifficulty", values.Text(Name, difficulty.ToString())), new("MinSpeed", values.Number(Name, steps.First)),
            new("MaxSpeed", values.Number(Name, steps.Last)), new("EndOfRoad", values.Flag(Name, isEnd)),
            new("objectFlags", values.Number(Name, (int)flags)), new("BlockLength", values.Number(Name, pieces)),
            new("LanePieces", values.List(Name, LanePieces())), new("TerrainAssetIndexes", values.List(Name, Terrain())),
            new("Props", values.List(Name, Dressing().Concat(props))), new("LaneObjects", values.List(Name, objects)),
            new("LevelTriggers", values.List(Name, HoleTriggers())),
        ];
        // A written list is added behind the one made here, so written Props join the drawn ones.
        // Another value replaces its field: a MinSpeed of 2 overrides the one from steps. An
        // unknown name becomes a new field, which a later line can then extend or replace in the
        // same way.
        foreach ((string field, Doc value) in fields)
        {
            int place = all.FindIndex(known => known.Key == field);
            if (place < 0) all.Add(new(field, value));
            else if (value.Kind == DocKind.Array) foreach (Doc item in value.Items) all[place].Value.Add(item);
            else all[place] = new(field, value);
        }
        return values.Record(Name, all);
    }
}
