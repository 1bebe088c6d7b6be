namespace Engine;

internal static class TextAlignParts
{
    /// <summary>The part of the free room that lies to the left of the content, or above it on axis 1.</summary>
    public static float Along(this TextAlign align, int axis) => axis == 0
        ? ((int)align & 0xFF) switch { 2 => 0.5f, 3 => 1, _ => 0 }
        : ((int)align & 0xFF00) switch { 0x1000 => 0.5f, 0x3000 => 1, _ => 0 };
}
