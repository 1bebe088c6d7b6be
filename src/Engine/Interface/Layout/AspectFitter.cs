namespace Engine;

/// <summary>Keeps a proportion: the height follows the width, or the width the height.</summary>
public sealed class AspectFitter : RectPart
{
    /// <summary>Width ÷ height.</summary>
    public float Aspect { get; set => Set(ref field, value); } = 1;
    public bool HeightControlsWidth { get; set => Set(ref field, value); }
}
