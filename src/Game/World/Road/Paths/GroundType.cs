/*
 * Labels lane stretches as grounded or air, copied from LaneInfo at each reset.
 */
namespace Game;

public enum GroundType : byte { Grounded, Air }
