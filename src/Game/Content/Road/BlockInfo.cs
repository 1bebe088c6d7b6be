namespace Game;

/// <summary>A set of blocks. Sites refer to them by their place in it.</summary>
public sealed partial class BlockInfo : DataAsset
{
    public BlockTemplate[] Blocks = [];
}
