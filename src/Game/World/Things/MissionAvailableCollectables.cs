/*
 * Ties a mission type to its collectables; the array starts empty under new(), but is null in a
 * default value.
 */
namespace Game;

public struct MissionAvailableCollectables()
{
    public MissionType MissionType;
    public AvailableCollectable[] Available = [];
}
