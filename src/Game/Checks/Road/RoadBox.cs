namespace Game;

/// <summary>Something on the road that one can run into, in the block's own space.</summary>
/// <param name="Slope">Not 0 for a ramp: how much it rises for each unit forward.</param>
/// <param name="Object">The place among the block's objects; −1 for a hole.</param>
internal readonly record struct RoadBox(Vector3 Min, Vector3 Max, float Slope = 0, int Object = -1)
{
    public bool IsHole => Object < 0;

    /// <summary>How high one stands on the box there.</summary>
    public float Top(float z) => Slope == 0 ? Max.Y : Math.Clamp((z - Min.Z) * Slope, 0, Max.Y);

    public RoadBox At(Vector3 place, int index) => new(Min + place, Max + place, Slope, index);
}
