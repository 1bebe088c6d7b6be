/*
 * Names the phases of a stunt; None, being 0, stands for no stunt and is the default.
 */
namespace Game;

public enum StuntPhase : byte { None, OnStuntRamp, PerformingStunt, StuntFly }
