namespace Engine;

/// <summary>Small mathematics that System.Numerics leaves out.</summary>
public static partial class MathX
{
    public static float Clamp01(float value) => Math.Clamp(value, 0, 1);

    /// <summary>From a to b; t is held between 0 and 1.</summary>
    public static float Lerp(float a, float b, float t) => a + (b - a) * Clamp01(t);
    public static Vector2 Lerp(Vector2 a, Vector2 b, float t) => a + (b - a) * Clamp01(t);
    public static Vector3 Lerp(Vector3 a, Vector3 b, float t) => a + (b - a) * Clamp01(t);

    /// <summary>From a to b and beyond.</summary>
    public static float LerpFree(float a, float b, float t) => a + (b - a) * t;
    public static Vector2 LerpFree(Vector2 a, Vector2 b, float t) => a + (b - a) * t;
    public static Vector3 LerpFree(Vector3 a, Vector3 b, float t) => a + (b - a) * t;

    /// <summary>Goes towards the target by at most a step; a negative step leads away from it.</summary>
    public static float MoveTowards(float from, float to, float step) =>
        MathF.Abs(to - from) <= step ? to : from + MathF.Sign(to - from) * step;

    public static Vector3 MoveTowards(Vector3 from, Vector3 to, float step)
    {
        Vector3 way = to - from;
        float length = way.Length();
        return length <= step || length == 0 ? to : from + way / length * step;
    }

    /// <summary>Equal but for rounding: to a millionth of the larger value.</summary>
    public static bool Approximately(float a, float b) =>
        MathF.Abs(a - b) <= MathF.Max(1e-6f * MathF.Max(MathF.Abs(a), MathF.Abs(b)), 8 * float.Epsilon);

    /// <summary>Smooth noise over the plane, 0 to 1 and 0.5 on average; always the same at the same place.</summary>
    public static float Noise(float x, float y)
    {
        float cellX = MathF.Floor(x), cellY = MathF.Floor(y), u = x - cellX, v = y - cellY;
        int i = (int)cellX, j = (int)cellY;
        float su = Fade(u), sv = Fade(v);
        float low = LerpFree(Gradient(i, j, u, v), Gradient(i + 1, j, u - 1, v), su);
        float high = LerpFree(Gradient(i, j + 1, u, v - 1), Gradient(i + 1, j + 1, u - 1, v - 1), su);
        // Gradients of length 1 give at most ±√½.
        return Clamp01(0.5f + LerpFree(low, high, sv) * 0.70710678f);

        static float Fade(float t) => t * t * t * (t * (t * 6 - 15) + 10);
    }

    /// <summary>How much a grid point's own slope adds at a distance from it.</summary>
    private static float Gradient(int i, int j, float x, float y)
    {
        uint hash = (uint)i * 0x9E3779B1 ^ (uint)j * 0x85EBCA77;
        hash = (hash ^ (hash >> 15)) * 0x2C1B3C6D;
        hash = (hash ^ (hash >> 12)) * 0x297A2D39;
        (float sin, float cos) = MathF.SinCos((hash >> 8) * (MathF.Tau / (1 << 24)));
        return x * cos + y * sin;
    }
}
