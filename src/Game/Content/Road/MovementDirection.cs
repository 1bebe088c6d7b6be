/*
 * Gives the direction in which a lane object moves; an unset field means None.
 */
namespace Game;

public enum MovementDirection { None, Towards, Right, Left, Up, Down, Forward }
