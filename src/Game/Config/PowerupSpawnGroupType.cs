/*
 * Numbers the spawn groups. A group's settings stand at its number minus one in
 * DefaultSpawnGroupSettings, so None has no entry.
 */
namespace Game;

public enum PowerupSpawnGroupType : short
{
    None = 0, Default, MissionCollectable, HealthCollectable, TrickyJumpHealthCollectable, CannonCollectable,
    GuaranteedHealthCollectable = 6, GuaranteedMissionCollectable, SuperPowersCollectable, TrickyJumpSuperPowersCollectable, COUNT,
}
