/*
 * Tells whether the player is alive, dead or paused; Alive, being 0, is the default.
 */
namespace Game;

public enum PlayerState : sbyte { Alive, Dead, Paused }
