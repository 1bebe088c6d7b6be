namespace Engine;

/// <summary>Alpha and touches for all below.</summary>
public sealed class CanvasGroup : Component
{
    public float Alpha { get; set; } = 1;
    public bool TakesTouches { get; set; } = true;
}
