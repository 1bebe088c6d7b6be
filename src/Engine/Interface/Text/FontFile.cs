namespace Engine;

/// <summary>The bytes of a TrueType or OpenType file.</summary>
internal sealed class FontFile : Asset
{
    public required byte[] Bytes { get; init; }
}
