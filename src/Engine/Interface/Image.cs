namespace Engine;

/// <summary>A sprite, or a plain colour without one.</summary>
public class Image : Graphic
{
    public Sprite? Sprite { get; set; }
    public ImageKind Kind { get; set; }
    /// <summary>How much of a filled image shows; any number is taken into 0 to 1.</summary>
    public float Fill { get; set; } = 1;
    public bool KeepAspect { get; set; }

    /// <summary>Makes the rectangle as large as the sprite.</summary>
    public void SetNativeSize() => throw new NotImplementedException();
}
