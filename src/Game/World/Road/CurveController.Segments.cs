namespace Game;

public sealed partial class CurveController
{
    /// <summary>Places a bend that has been passed anew, beyond the other one.</summary>
    private void PlaceSegments(CurveSettings settings, float z)
    {
        if (settings.RandomizeVerticalCurve)
        {
            if (z > VCurve1Range.MaxValue) VCurve1Strength = PlaceVertical(settings, z, ref VCurve1Range, VCurve2Range);
            if (z > VCurve2Range.MaxValue) VCurve2Strength = PlaceVertical(settings, z, ref VCurve2Range, VCurve1Range);
        }
        if (z > HCurve1Range.MaxValue) Place(ref HCurve1Range, z, HCurve2Range, settings.CurveGap, settings.CurveLength);
        if (z > HCurve2Range.MaxValue) Place(ref HCurve2Range, z, HCurve1Range, settings.CurveGap, settings.CurveLength);
    }

    private static float PlaceVertical(CurveSettings settings, float z, ref RangedInt segment, RangedInt other)
    {
        Place(ref segment, z, other, settings.VerticalCurveGap, settings.VerticalCurveLength);
        return settings.VerticalCurveStrengthRange.GetRandomValue() * (2 * Rng.Shared.Range(0, 2) - 1);
    }

    private static void Place(ref RangedInt segment, float z, RangedInt other, RangedInt gap, RangedInt length)
    {
        segment.MinValue = Math.Max((int)z, other.MaxValue) + gap.GetRandomValue();
        segment.MaxValue = segment.MinValue + length.GetRandomValue();
    }

    /// <summary>How strongly the road bends to the side where the player is.</summary>
    public float GetXDeviation() => currentSettings is not { } settings ? 0
        : Deviation(HCurve1Range, settings.HCurve1Strength) + Deviation(HCurve2Range, settings.HCurve2Strength);

    /// <summary>A segment bends one way in its first half and back in its second.</summary>
    private static float Deviation(RangedInt segment, float strength)
    {
        if (LayerIds.PlayerTransform.Live() is not { } player) return 0;
        float z = player.Position.Z;
        if (z <= segment.MinValue || z >= segment.MaxValue) return 0;
        return -strength * MathF.Sign((z - segment.MinValue) / segment.Range - 0.5f);
    }
}
