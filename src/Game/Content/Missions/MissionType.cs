/*
 * Sorts mission goals into kinds, from which MissionsInfoAsset picks an objective text when a goal
 * has none.
 */
namespace Game;

public enum MissionType { None, Run, Refill_Timed, Collect, Collect_Letters, Grind, Get_StuntPoints, COUNT }
