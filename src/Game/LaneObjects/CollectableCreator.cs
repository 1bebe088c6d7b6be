namespace Game;

/// <summary>Says what a place for a random power-up may hold.</summary>
public sealed partial class CollectableCreator : Component
{
    public PowerupSpawnGroupType PowerupSpawnGroup;
    public MissionAvailableCollectables[] Collectables = [];

    /// <summary>None when nothing is meant for that kind of run.</summary>
    public AvailableCollectable[]? GetAvailableCollectables(MissionType mission) => NotYet.Answer<AvailableCollectable[]?>(null);

    /// <summary>Draws by weight among those that the player has unlocked; the preferred kind weighs more.</summary>
    public static LaneObjectType RandomizeCollectable(AvailableCollectable[]? available, byte randomIndex, LaneObjectType preferred) =>
        NotYet.Answer(LaneObjectType.None);
}
