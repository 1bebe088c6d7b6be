namespace Engine;

/// <summary>A part of a texture with a size in interface units and borders that do not stretch.</summary>
public sealed class Sprite : Asset
{
    public required Texture Texture { get; init; }
    /// <summary>The part in texture coordinates.</summary>
    public Rect Uv { get; init; } = new(0, 0, 1, 1);
    /// <summary>In interface units.</summary>
    public Vector2 Size { get; init; }
    /// <summary>Left, bottom, right, top, in interface units.</summary>
    public Vector4 Border { get; init; }
}
