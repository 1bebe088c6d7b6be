/*
 * Names the ways the character can be moving; Running, being 0, is the default of an unset field.
 */
namespace Game;

public enum MoveState { Running, Jumping, Dropping, Sliding, QuickLanding, Rolling, FreeFalling, ClimbingRamp, Dead }
