namespace Game;

/// <summary>Reads level blocks that are drawn as small maps; docs/blocks.md describes them.</summary>
public sealed class BlocksReader : IContentReader
{
    public string Ending => ".blocks";
    public EngineObject Read(ContentFile file) => file.NewAsset<BlockInfo>(new BlockMaps(file).Read());
}
