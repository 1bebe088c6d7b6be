// Nothing in the game calls these yet.
namespace Game;

public sealed partial class ResLoad
{
    /// <summary>Lower sites go first, and in each the level's own blocks before those that lead out of it.</summary>
    public BlockTemplate? FindBlockTemplate(BlockIdentifier identifier)
    {
        foreach (SiteTemplate? site in SiteTemplates)
        {
            if (site == null) continue;
            if (Find(site.LevelBlockInfo) is { } block) return block;
            if (Find(site.TransitionBlocks) is { } transition) return transition;
        }
        return null;

        BlockTemplate? Find(BlockInfo? set)
        {
            foreach (BlockTemplate block in set.Live()?.Blocks ?? [])
                if (block.BlockIdentifier == identifier) return block;
            return null;
        }
    }

    public static Sprite? GetLoadedImage(string name) =>
        Enum.TryParse(name, out LoadedImageId image) ? GetLoadedImage(image) : null;

    public static Node? GetLaneObject(Site site, LaneObjectType type, bool shared, int variant) =>
        GetLaneObjectPath(site, type, shared, variant) is { } path ? LoadBundleAsset<Node>(path, ".prefab", bundleIndex: 0) : null;
    public AudioClip? getAudioMusicClip(MusicTrack music) => LoadBundleAsset<AudioClip>("Audio/Music/" + music, ".wav", bundleIndex: 0);
}
