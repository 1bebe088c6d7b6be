/*
 * Names the modes of movement in a run; Default is 0 and so holds where nothing is set.
 */
namespace Game;

public enum GameMode : byte { Default, WallRun, SideSwing, RoofSwing, RailSlide, SuperHero, WallRunMidWall }
