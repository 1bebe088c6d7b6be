/*
 * Tells what ended a run; a reached mission target counts too, so a cause need not mean failure.
 */
namespace Game;

public enum DeathCause { None, Collision, Drop, MissionTargetReached, MissionOutOfEnergy }
