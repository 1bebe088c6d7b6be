namespace Game;

/// <summary>Says what a place for a random power-up may hold.</summary>
public sealed partial class CollectableCreator : Component
{
    public PowerupSpawnGroupType PowerupSpawnGroup;
    public MissionAvailableCollectables[] Collectables = [];
}
