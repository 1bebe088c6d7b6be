namespace Engine;

/// <summary>Keeps a proportion: one side follows the other.</summary>
public sealed class AspectFitter : Component
{
    /// <summary>Width ÷ height.</summary>
    public float Aspect { get; set; } = 1;
    public bool HeightControlsWidth { get; set; }
}
