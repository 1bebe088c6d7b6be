namespace Engine;

/// <summary>The engine's random numbers; the level's seeded generators are the game's own.</summary>
public sealed class Rng(int seed)
{
    private readonly Random random = new(seed);

    public static Rng Shared { get; internal set; } = new(Environment.TickCount);

    /// <summary>From 0 to 1, both included.</summary>
    public float Value => (float)(random.NextInt64((1L << 24) + 1) / (double)(1L << 24));

    /// <summary>Both ends included.</summary>
    public float Range(float min, float max) => min + (max - min) * Value;

    /// <summary>The upper end excluded; min when nothing lies between.</summary>
    public int Range(int min, int max) => max <= min ? min : random.Next(min, max);

    public Vector3 InUnitSphere
    {
        get
        {
            while (true)
            {
                Vector3 v = new(Range(-1f, 1f), Range(-1f, 1f), Range(-1f, 1f));
                if (v.LengthSquared() <= 1) return v;
            }
        }
    }
}
