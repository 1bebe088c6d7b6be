// Nothing in the game calls these yet.
namespace Game;

public sealed partial class LaneObject
{
    public void SetMyBlock(Block? block) => MyBlock = block;

    public LaneLayer GetTopLayer() => (LaneLayer)LaneObjectHeight;
    public bool CheckFlag(LaneObjectFlags flag) => (flag & ~flags) == 0;

    private float HalfHeight => MyCollider.Live()?.Bounds.Extents.Y ?? 0;

    public Vector3 GetBottomPosition() => GetCenterPosition() - new Vector3(0, HalfHeight, 0);
    public Vector3 GetTopPosition() => GetCenterPosition() + new Vector3(0, HalfHeight, 0);
}
