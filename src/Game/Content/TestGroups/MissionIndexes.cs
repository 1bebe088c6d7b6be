/*
 * Lists where a test group's missions take tasks and rewards from; empty at first.
 */
namespace Game;

public sealed class MissionIndexes
{
    public MissionIndexValues[] missionIndexes = [];
}
