/*
 * Tells solid lanes from the start, middle and end of holes, from turns and from stunts.
 */
namespace Game;

public enum LaneType : byte
{
    Solid = 0,
    HoleStarting = 1,
    Hole = 2,
    HoleEnding = 3,
    Turn_Right = 4,
    Turn_Left = 5,
    Turn_From_Right = 6,
    Turn_From_Left = 7,
    Stunt = 8,
}
