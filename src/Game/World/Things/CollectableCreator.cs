namespace Game;

/// <summary>Says what a place for a random power-up may hold.</summary>
public sealed partial class CollectableCreator : Component
{
    public PowerupSpawnGroupType PowerupSpawnGroup;
    public MissionAvailableCollectables[] Collectables = [];

    /// <summary>What the place may hold in a mission of that type; none when nothing is meant for it.</summary>
    public AvailableCollectable[]? GetAvailableCollectables(MissionType mission)
    {
        foreach (MissionAvailableCollectables list in Collectables)
            if (list.MissionType == mission) return list.Available;
        return null;
    }

    /// <summary>Draws by weight among those that the player has unlocked; the preferred kind weighs more.</summary>
    public static LaneObjectType RandomizeCollectable(AvailableCollectable[]? available, byte randomIndex, LaneObjectType preferred)
    {
        if (available is not { Length: > 0 }) return LaneObjectType.None;
        float[] weights = new float[available.Length];
        bool preferredSeen = false, any = false;
        for (int i = 0; i < available.Length; i++)
        {
            LaneObjectType type = available[i].CollectableType;
            if (ResLoad.IsLaneObjectPowerUp(type) && !DataHandler.instance!.IsSelectedCharacterPowerUpUnlocked(type)) continue;
            weights[i] = available[i].probability;
            if (preferred != LaneObjectType.None && type == preferred)
            {
                weights[i] *= 2;
                for (int earlier = 0; earlier < i; earlier++) weights[earlier] /= 2;
                preferredSeen = true;
            }
            else if (preferredSeen) weights[i] /= 2;
            any |= weights[i] > 0.01;
        }
        return any ? available[Tools.doRandomSelect(weights, LevelController.instance!.randGens[randomIndex])].CollectableType
            : LaneObjectType.None;
    }
}
