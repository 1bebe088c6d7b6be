namespace Engine;

/// <summary>Shows a sprite in the world, 100 of its units to one of the world's.</summary>
public sealed class SpriteRenderer : Renderer
{
    public Sprite? Sprite { get; set; }
    public Color Color { get; set; } = Color.White;

    internal override void Collect(DrawList list) => throw new NotImplementedException();
}
