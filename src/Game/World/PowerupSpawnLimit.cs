namespace Game;

/// <summary>The stretch of road on which a kind of power-up waits for its turn.</summary>
public struct PowerupSpawnLimit
{
    /// <summary>The way to the next power-up when chance would have put it behind the last one.</summary>
    private const float Fallback = 200;

    public float LimitWorldPosZ;
    public float LastSpawnWorldPosZ;

    /// <summary>
    /// Notes that a power-up came at that z. The next one comes after the distance, later when this one was early, sooner when it was
    /// late.
    /// </summary>
    internal void MoveOn(float z, float distance, float jitter)
    {
        if (distance <= 1) return;
        if (MathF.Abs(jitter) > distance) jitter = 0;
        float ratio = float.IsFinite(LastSpawnWorldPosZ) ? Math.Clamp((z - LastSpawnWorldPosZ) / distance, 0.5f, 1.5f) : 1;
        float next = z + jitter + distance / ratio;
        LimitWorldPosZ = next < z ? z + Fallback : next;
        LastSpawnWorldPosZ = z;
    }
}
