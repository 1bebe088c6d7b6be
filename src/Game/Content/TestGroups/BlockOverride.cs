/*
 * Gives a test group's blocks for one site; either kind may be null.
 */
namespace Game;

public struct BlockOverride
{
    public Site site;
    public BlockInfo? levelBlocks;
    public BlockInfo? transitionBlocks;
}
