namespace Game;

/// <summary>Names what its node gives to a batch, in place of its first child.</summary>
public sealed class RuntimeStaticBatchGroup : Component
{
    public StaticBatchGroup[] groups = [];
}

public struct StaticBatchGroup
{
    public Node?[] objects;
}
