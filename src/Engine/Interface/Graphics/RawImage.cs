namespace Engine;

/// <summary>A texture, for example one that a camera draws into.</summary>
public sealed class RawImage : Graphic
{
    public Texture? Texture { get; set => Set(ref field, value); }
    public Rect Uv { get; set => Set(ref field, value); } = new(0, 0, 1, 1);

    protected override Texture? MainTexture => Texture != null ? Texture : null;

    protected override void Build(UiMesh mesh) => mesh.AddRect(Area.Rect, Uv, Color);
}
