/*
 * Checks two rules for each placed object: a group of collectables may only use the types in
 * Pooled, and a direction and a sufficient speed must come together or not at all.
 */
namespace Game;

/// <summary>Groups are made of what has a pool, and what moves says where to and how fast.</summary>
public sealed class PlacedObjectsRule : IContentCheck
{
    private static readonly HashSet<LaneObjectType> Pooled =
    [
        LaneObjectType.Collectable_Coin, LaneObjectType.Collectable_Coin10x, LaneObjectType.Collectable_PowerUp,
        LaneObjectType.Collectable_Magnet,
        LaneObjectType.Collectable_DoubleCoins, LaneObjectType.Collectable_FirstPerson, LaneObjectType.Collectable_Pogostick,
        LaneObjectType.Collectable_PowerIcon, LaneObjectType.Collectable_SuperPowers,
    ];

    public string Code => "C057";

    public void Check(ContentCheck check)
    {
        using CheckedBlocks blocks = new(check);
        foreach (CheckedBlock block in blocks.All)
            foreach ((int i, BlockInfo.LaneObject placed) in block.Template.LaneObjects.Index())
            {
                // Groups of anything but collectables pass, whatever their type.
                if (placed.ChildObjectCount > 0 && LayerIds.IsCollectableObjectType(placed.ChildObjectType)
                    && !Pooled.Contains(placed.ChildObjectType))
                    check.Error(this, block.Set, block.Object(i),
                        placed.ChildObjectType + " has no pool that a group could take them from");
                // Reads as (direction is None) != (speed is below the minimum): Left with too low
                // a speed is an error, and so is None with enough speed, while None with a low
                // speed passes.
                if (placed.MovementDirection == MovementDirection.None != placed.MovementSpeed < LayerIds.MinimumMovementSpeed)
                    check.Error(this, block.Set, block.Object(i), "what moves has a direction and a speed");
            }
    }
}
