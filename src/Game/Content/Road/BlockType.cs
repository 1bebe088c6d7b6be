/*
 * Decides a block's role: BlockTemplate derives height change and mirroring from it, and
 * SiteTemplate sorts blocks into its index lists by it.
 */
namespace Game;

public enum BlockType : byte
{
    Default = 0,
    Junction_Right = 1,
    Junction_Left = 2,
    LowLaneEntrance = 3,
    HighLaneEntrance = 4,
    Junction_LeftAndRight = 5,
    StartingBlock = 6,
    EndingBlock = 7,
    SiteEntrance = 8,
    FreeRunCheckpoint = 9,
    Stunt = 10,
    Corridor = 11,
    Plug = 12,
    TeleportTransition = 13,
}
