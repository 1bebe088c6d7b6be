/*
 * Numbers the lane kinds from 0 to 8 by position, so reordering changes stored values.
 */
namespace Game;

public enum LaneType : byte
{
    Solid = 0, HoleStarting, Hole, HoleEnding, Turn_Right, Turn_Left, Turn_From_Right, Turn_From_Left, Stunt,
}
