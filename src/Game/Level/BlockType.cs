/*
 * Numbers the kinds of block from 0 to 13; inserting one shifts later numbers.
 */
namespace Game;

public enum BlockType : byte
{
    Default = 0, Junction_Right, Junction_Left, LowLaneEntrance, HighLaneEntrance, Junction_LeftAndRight, StartingBlock,
    EndingBlock = 7, SiteEntrance, FreeRunCheckpoint, Stunt, Corridor, Plug, TeleportTransition,
}
