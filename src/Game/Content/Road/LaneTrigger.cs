namespace Game;

/// <summary>The box of a hole, in the block's own space.</summary>
public struct LaneTrigger
{
    public Vector3 center;
    public Vector3 size;
}
