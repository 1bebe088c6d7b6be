/*
 * Gathers the blocks that missions name, then goes through all sets and reports each identifier
 * that comes again and each block that neither missions nor ordinary runs would use.
 */
namespace Game;

/// <summary>Each block has a name of its own, and a way into a run.</summary>
public sealed class BlockUseRule : IContentCheck
{
    public string Code => "C055";

    public void Check(ContentCheck check)
    {
        // End blocks count as named too. The set must be complete before the loop, which asks it
        // about every block.
        HashSet<BlockIdentifier> named = [.. check.All<MissionsAsset>().SelectMany(static asset => asset.Missions)
            .SelectMany(static mission => mission.PredefinedBlocks.Append(mission.EndBlock))];
        // Shared by all sets, so a name that returns in another set is found as well.
        HashSet<BlockIdentifier> known = [];
        foreach (BlockInfo set in check.All<BlockInfo>())
            foreach ((int i, BlockTemplate block) in set.Blocks.Index())
            {
                // Add returns false for a known identifier: the first block passes, and each later
                // one is reported.
                if (!known.Add(block.BlockIdentifier))
                    check.Error(this, set, "Blocks[" + i + "]",
                        "there is another " + block.BlockIdentifier + ", and missions would find only one");
                if (!block.UsedInGame && !named.Contains(block.BlockIdentifier))
                    check.Error(this, set, "Blocks[" + i + "]", "no mission names " + block.BlockIdentifier + ", and runs do not use it");
            }
    }
}
