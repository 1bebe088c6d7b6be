namespace Game;

public sealed partial class LaneObject
{
    public static GeneralConfigsAsset General => ResLoad.instance!.generalConfigsAsset;

    public void Setup(Block block, int siblingIndex, in BlockInfo.LaneObject placement, bool isChild, LaneObject? parent) => NotYet.Say();
    public void Init(bool resetPosition) => NotYet.Say();
    public void SetMyBlock(Block? block) => MyBlock = block;
    public void SetChild(int index, LaneObject? child) => NotYet.Say();
    public LaneObject?[]? GetChildren() => childObjects;
    public Vector3 GetCurvedChildOffset(int childIndex, float speedLevel) => NotYet.Answer<Vector3>(default);
    public Vector3 GetCenterPosition() => NotYet.Answer<Vector3>(default);
    public Vector3 GetFrontPosition() => NotYet.Answer<Vector3>(default);
    public Vector3 GetBackPosition() => NotYet.Answer<Vector3>(default);
    public Vector3 GetBottomPosition() => NotYet.Answer<Vector3>(default);
    public Vector3 GetTopPosition() => NotYet.Answer<Vector3>(default);
    public Vector3 ObstacleCenter => NotYet.Answer<Vector3>(default);
    public Vector3 ObstacleSize => NotYet.Answer<Vector3>(default);
    public LaneLayer GetTopLayer() => (LaneLayer)LaneObjectHeight;
    public bool CheckFlag(LaneObjectFlags flag) => (flag & ~flags) == 0;
    public bool IsCollectable => Node.Layer == LayerIds.layer_Collectable || LayerIds.IsCollectableObjectType(ObjectType);
    public bool IsMovingObject => movementDirection != MovementDirection.None && movementSpeed >= LayerIds.MinimumMovementSpeed
        || MyParentObject != null && MyParentObject.movementDirection != MovementDirection.None;
    public string GetBlockDebugString() => MyBlock != null ? MyBlock.Name : "null";
    public static void RandomizeColor(Renderer renderer) => NotYet.Say();

    public void ProcessHit(MovementController controller, Hit hit) => NotYet.Say();
    public void EnableColliders(bool enable) => NotYet.Say();
    public static float GetHeight(LaneObjectHeightType height) => (int)height * LevelController.LayerHeight;
    public bool CanBeDestroyed => destroyType is LaneObjectDestroyType.Default or LaneObjectDestroyType.FlyOff && RampCollider == null
        && ObjectType is not (LaneObjectType.Obstacle_Trigger or LaneObjectType.Collectable_SuperHero);
    public void PlayDestroyEffect() => NotYet.Say();
    public void SpawnCoinsFromThisObject() => NotYet.Say();
    public void FlyOff(bool playEffect, bool ignored) => NotYet.Say();
    public void FlyOffEnd() => NotYet.Say();
    public void ClearMoveTowards() => NotYet.Say();
    public void AboutToReturnToPool(Block? block) => NotYet.Say();
}
