/*
 * Names the numbers that an AbTestValue_Float can carry for a test group. The values are written
 * out by hand: a new entry takes 20 and MAX becomes 21, so that numbers already stored keep their
 * meaning.
 */
namespace Game;

public enum AbTestFloatType
{
    /// <summary>
    /// Being 0, this is what an AbTestValue_Float left at its default has.
    /// </summary>
    None = 0,
    MovementSpeedMult_Basic = 1,
    MovementSpeedMultMax_Basic = 2,
    MovementSpeedMult_WallRun = 3,
    MovementSpeedMultMax_WallRun = 4,
    MovementSpeedMult_SuperHero = 5,
    MovementSpeedMultMax_SuperHero = 6,
    MovementSpeedMultEverything = 7,
    MovementSpeedAbs_Basic = 8,
    MovementSpeedAbsMax_Basic = 9,
    MovementSpeedAbs_WallRun = 10,
    MovementSpeedAbsMax_WallRun = 11,
    MovementSpeedAbs_SuperHero = 12,
    MovementSpeedAbsMax_SuperHero = 13,
    MovementSpeedAbsEverything = 14,
    CharacterScale = 15,
    JunctionRotationTime = 16,
    StuntBlockSpacing = 17,
    MissionWinFlashOnDuration = 18,
    MissionWinFlashOffDuration = 19,
    MAX = 20,
}
