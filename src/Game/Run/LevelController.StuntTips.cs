/*
 * Takes requests for stunt hints on a block, which may be null.
 */
namespace Game;

public sealed partial class LevelController
{
    public void ShowStuntJumpTip(Block? block) => NotYet.Say();
    public void AddArrowsToStuntLanes(Block? block) => NotYet.Say();
}
