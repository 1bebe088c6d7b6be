/*
 * Numbers the curves from 0 to 8 by position, so an insertion shifts the later values.
 */
namespace Game;

public enum GroupCurveType : byte
{
    None = 0, LeftOneLane, LeftTwoLanes, RightOneLane, RightTwoLanes, FullJump, JumpFirstHalf, JumpLastHalf, JumpDownFromH2,
}
