/*
 * Sorts lane objects into kinds; None is also the answer for types beyond LaneObjectInfoAsset's
 * table.
 */
namespace Game;

public enum LaneObjectAssetType : byte { None, Collectable, Obstacle, Prop }
