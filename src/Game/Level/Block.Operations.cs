namespace Game;

public sealed partial class Block
{
    /// <summary>Numbers the holders of groups, in all blocks together.</summary>
    public static int LaneObjectCounter { get; set; }

    /// <summary>Queues the jobs that build what stands on the block. Forced, they make an object of every part.</summary>
    public static void SetupWithTemplate(JobQueue queue, byte randomIndex, bool afterCurrent, BlockPromise promise, bool forceInstantiate,
        Site site) =>
        NotYet.Say();

    public void SetData(BlockPromise promise) => NotYet.Say();
    /// <summary>Places a child of a group; for a single object it only draws what the placement leaves to chance.</summary>
    public void SetupLaneObject(Node? laneObject, in BlockInfo.LaneObject placement, byte randomIndex, float speed, bool asChild,
        int childIndex) =>
        NotYet.Say();

    public ObjectPool? GetObjectPool(LaneObjectType type) => LevelController.instance!.DictObjectPools.GetValueOrDefault(type);
    public static Lane GetLaneWithLaneIndex(int laneCount, int laneIndex) => laneCount == 3 ? (Lane)(laneIndex - 1) : Lane.Middle;
    public Vector3 ModifyLaneobjectPosition(Vector3 p) => p with { X = p.X * LaneObjectPosMult };
    public Vector3 ModifyLaneobjectRotationEuler(Vector3 euler) => euler with { Y = euler.Y * LaneObjectPosMult };
    public void SetTerrainObstacle(int terrainPieceIndex, Lane lane, bool active) => NotYet.Say();
    public void SetAsDefaultRoute() => NotYet.Say();

    /// <summary>Gives the collectables back to their pools; with <paramref name="keep"/> it only clears its lists.</summary>
    public int ReturnCollectablesToPool(bool keep) => NotYet.Answer(0);
    public void ReturnLaneObjectToPool(LaneObject laneObject) => NotYet.Say();
    public void ChangeHidableCollectablesVisibility(Node? excluded) => NotYet.Say();
    public void CheckAlreadyCollectedLetters(List<char> lettersLeft, LaneObject? excluded) => NotYet.Say();
    public int CountCollectables() => NotYet.Answer(0);
    public void RotateCollectables() => NotYet.Say();
    public void FixAllItemPositionsInPool() => NotYet.Say();
}
