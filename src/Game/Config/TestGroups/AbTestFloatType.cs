/*
 * Numbers the settings of A/B tests that are fractions. MAX comes after the last setting and is
 * 20, so a new setting belongs before it; one put in the middle would shift those up to the next
 * explicit number.
 */
namespace Game;

public enum AbTestFloatType
{
    None = 0, MovementSpeedMult_Basic, MovementSpeedMultMax_Basic, MovementSpeedMult_WallRun, MovementSpeedMultMax_WallRun,
    MovementSpeedMult_SuperHero = 5, MovementSpeedMultMax_SuperHero, MovementSpeedMultEverything, MovementSpeedAbs_Basic,
    MovementSpeedAbsMax_Basic = 9, MovementSpeedAbs_WallRun, MovementSpeedAbsMax_WallRun, MovementSpeedAbs_SuperHero,
    MovementSpeedAbsMax_SuperHero = 13, MovementSpeedAbsEverything, CharacterScale, JunctionRotationTime, StuntBlockSpacing,
    MissionWinFlashOnDuration = 18, MissionWinFlashOffDuration, MAX,
}
