namespace Game;

/// <summary>A rule about what a site is made of. Sites without blocks are still to come.</summary>
public abstract class SiteRule : IContentCheck
{
    public abstract string Code { get; }

    public void Check(ContentCheck check)
    {
        using CheckedBlocks blocks = new(check);
        foreach (SiteTemplate site in check.All<SiteTemplate>())
            if (site.LevelBlockInfo != null && site.TransitionBlocks != null) Check(check, site, blocks);
    }

    private protected abstract void Check(ContentCheck check, SiteTemplate site, CheckedBlocks blocks);

    private protected static IEnumerable<BlockTemplate> Used(BlockInfo? set) =>
        set == null ? [] : set.Blocks.Where(static block => block.UsedInGame);

    private protected static string Place(int block) => "Blocks[" + block.ToString(CultureInfo.InvariantCulture) + "]";
}
