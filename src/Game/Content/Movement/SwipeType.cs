/*
 * Names the player's gestures: four directions and a hold, with None as the default.
 */
namespace Game;

public enum SwipeType : byte { None, Left, Right, Up, Down, Hold }
