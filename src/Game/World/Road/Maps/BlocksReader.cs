namespace Game;

/// <summary>Reads level blocks that are drawn as small maps; docs/blocks.md describes them.</summary>
public sealed class BlocksReader : IContentReader
{
    public string Ending => ".blocks";
    public object Decode(ContentFile file) => new BlockMaps(file).Read();
    public EngineObject Read(ContentFile file) => file.NewAsset<BlockInfo>((Doc)file.Decoded!);
}
