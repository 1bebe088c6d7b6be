// Nothing in the game calls these yet.
namespace Game;

public sealed partial class Block
{
    /// <summary>Shows or hides what stands in a lane of a terrain slice that has places for obstacles.</summary>
    public void SetTerrainObstacle(int terrainPieceIndex, Lane lane, bool active)
    {
        Node places = TerrainHolder.Child(0).Child(terrainPieceIndex).Child(0);
        int middle = places.ChildCount switch { 3 => 1, 5 => 2, _ => 0 };
        places.Child(middle + (int)lane).Active = active;
    }

    /// <summary>How many things the layout has, be they collectables or not.</summary>
    public int CountCollectables() => MyBlockTemplate.LaneObjects.Sum(static placement => placement.GroupType switch
    {
        LaneObjectGroupType.SingleObject => 1,
        LaneObjectGroupType.Group => placement.ChildObjectCount,
        _ => 0,
    });
}
