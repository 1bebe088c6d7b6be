namespace Engine;

/// <summary>A texture, for example one that a camera draws into.</summary>
public sealed class RawImage : Graphic
{
    public Texture? Texture { get; set; }
    public Rect Uv { get; set; } = new(0, 0, 1, 1);
}
