namespace Engine;

/// <summary>A rectangle of the interface. Reading any of its values brings the layout up to date first.</summary>
public sealed class UiRect : Component
{
    public Vector2 AnchorMin { get; set; } = new(0.5f);
    public Vector2 AnchorMax { get; set; } = new(0.5f);
    public Vector2 Pivot { get; set; } = new(0.5f);
    public Vector2 AnchoredPosition { get; set; }
    public Vector2 SizeDelta { get; set; } = new(100);
    [NotStored] public Vector2 OffsetMin { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    [NotStored] public Vector2 OffsetMax { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }

    public Vector2 Size => throw new NotImplementedException();

    /// <summary>The rectangle in the node's own space, around its pivot.</summary>
    public Rect Rect => throw new NotImplementedException();
}
