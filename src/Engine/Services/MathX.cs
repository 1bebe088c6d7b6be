namespace Engine;

/// <summary>Small mathematics that System.Numerics leaves out.</summary>
public static partial class MathX
{
    public static float Clamp01(float value) => Math.Clamp(value, 0, 1);
    public static float Lerp(float a, float b, float t) => a + (b - a) * Clamp01(t);
    public static float LerpFree(float a, float b, float t) => a + (b - a) * t;
}
