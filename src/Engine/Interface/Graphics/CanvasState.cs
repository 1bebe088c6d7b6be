namespace Engine;

/// <summary>What groups and masks above a graphic, or above a canvas in another one, have decided.</summary>
internal readonly record struct CanvasState(float Alpha, bool TakesTouches, Rect? Clip)
{
    public static CanvasState Whole => new(1, true, null);
}
