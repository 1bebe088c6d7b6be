/*
 * Names the groups whose spawn distances are tuned separately. The numbers are explicit, so a new
 * group takes 10 and COUNT moves to 11.
 */
namespace Game;

public enum PowerupSpawnGroupType : short
{
    None = 0,
    Default = 1,
    MissionCollectable = 2,
    HealthCollectable = 3,
    TrickyJumpHealthCollectable = 4,
    CannonCollectable = 5,
    GuaranteedHealthCollectable = 6,
    GuaranteedMissionCollectable = 7,
    SuperPowersCollectable = 8,
    TrickyJumpSuperPowersCollectable = 9,
    COUNT = 10,
}
