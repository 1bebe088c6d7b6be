namespace Game;

public sealed partial class Block
{
    public void SetData(BlockPromise promise) => NotYet.Say();
    public ObjectPool? GetObjectPool(LaneObjectType type) => NotYet.Answer<ObjectPool?>(null);
    public Vector3 ModifyLaneobjectPosition(Vector3 p) => NotYet.Answer<Vector3>(default);
    public Vector3 ModifyLaneobjectRotationEuler(Vector3 euler) => NotYet.Answer<Vector3>(default);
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
