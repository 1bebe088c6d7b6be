/*
 * Answers questions about a lane object's block, children, place, flags and kind.
 */
namespace Game;

public sealed partial class LaneObject
{
    public static GeneralConfigsAsset General => ResLoad.instance!.generalConfigsAsset;

    public void Setup(Block block, int siblingIndex, in BlockInfo.LaneObject placement, bool isChild, LaneObject? parent) => NotYet.Say();
    public void SetMyBlock(Block? block) => MyBlock = block;
    public void SetChild(int index, LaneObject? child) => NotYet.Say();
    /// <summary>
    /// Both the array and its entries can be null, so callers have to check each.
    /// </summary>
    public LaneObject?[]? GetChildren() => childObjects;
    public Vector3 GetCurvedChildOffset(int childIndex, float speedLevel) => NotYet.Answer<Vector3>(default);

    public Vector3 GetCenterPosition() => NotYet.Answer<Vector3>(default);
    public Vector3 GetFrontPosition() => NotYet.Answer<Vector3>(default);
    public Vector3 GetBackPosition() => NotYet.Answer<Vector3>(default);
    public Vector3 GetBottomPosition() => NotYet.Answer<Vector3>(default);
    public Vector3 GetTopPosition() => NotYet.Answer<Vector3>(default);
    public Vector3 ObstacleCenter => NotYet.Answer<Vector3>(default);
    public Vector3 ObstacleSize => NotYet.Answer<Vector3>(default);
    /// <summary>
    /// A plain cast: it relies on the numbers of LaneObjectHeightType and LaneLayer matching.
    /// </summary>
    public LaneLayer GetTopLayer() => (LaneLayer)LaneObjectHeight;

    /// <summary>
    /// True only if all the asked flags are set: asking for 5 when flags is 1 leaves 4, so false.
    /// Asking for 0 is always true.
    /// </summary>
    public bool CheckFlag(LaneObjectFlags flag) => (flag & ~flags) == 0;
    /// <summary>
    /// Either the node's layer or the object's type is enough.
    /// </summary>
    public bool IsCollectable => Node.Layer == LayerIds.layer_Collectable || LayerIds.IsCollectableObjectType(ObjectType);
    public string GetBlockDebugString() => MyBlock != null ? MyBlock.Name : "null";
    public static void RandomizeColor(Renderer renderer) => NotYet.Say();
    internal void HideShadow() => NotYet.Say();
}
