namespace Engine;

/// <summary>A graphic under a point; empty where there is none.</summary>
public readonly record struct UiHit(Graphic? Graphic, Canvas? Canvas, Vector2 Position)
{
    public Node? Node => Graphic.Live()?.Node;
}
