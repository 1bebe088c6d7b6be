/*
 * Names the curve for a group of objects, chosen per placement in BlockInfo.LaneObject.GroupCurve.
 */
namespace Game;

public enum GroupCurveType : byte
{
    None = 0,
    LeftOneLane = 1,
    LeftTwoLanes = 2,
    RightOneLane = 3,
    RightTwoLanes = 4,
    FullJump = 5,
    JumpFirstHalf = 6,
    JumpLastHalf = 7,
    JumpDownFromH2 = 8,
}
