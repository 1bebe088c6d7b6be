/*
 * Keeps the smallest and largest coordinate met on each axis. Reset makes the box empty, the
 * Encapsulate methods widen it, and Center, Size and ToBounds read it. Where no point may have
 * come, ZeroInfinities belongs before the reading, because the centre of an empty box is NaN.
 */
namespace Varnel.Base;

/// <summary>Grows a box around points. It must be reset before its first use.</summary>
public struct BoundsCalculator
{
    public float BoundsMinX, BoundsMaxX, BoundsMinY, BoundsMaxY, BoundsMinZ, BoundsMaxZ;

    public readonly Vector3 Center => new Vector3(BoundsMinX + BoundsMaxX, BoundsMinY + BoundsMaxY, BoundsMinZ + BoundsMaxZ) * 0.5f;
    public readonly Vector3 Size => new(BoundsMaxX - BoundsMinX, BoundsMaxY - BoundsMinY, BoundsMaxZ - BoundsMinZ);
    public readonly Bounds ToBounds() => new(Center, Size / 2);

    public void Reset()
    {
        // Minimum above and maximum below all numbers: the first point replaces both. Starting
        // from zeros would keep the origin in the box.
        BoundsMinX = BoundsMinY = BoundsMinZ = float.PositiveInfinity;
        BoundsMaxX = BoundsMaxY = BoundsMaxZ = float.NegativeInfinity;
    }

    public void Encapsulate(Vector3 p)
    {
        (BoundsMinX, BoundsMaxX) = (MathF.Min(BoundsMinX, p.X), MathF.Max(BoundsMaxX, p.X));
        (BoundsMinY, BoundsMaxY) = (MathF.Min(BoundsMinY, p.Y), MathF.Max(BoundsMaxY, p.Y));
        (BoundsMinZ, BoundsMaxZ) = (MathF.Min(BoundsMinZ, p.Z), MathF.Max(BoundsMaxZ, p.Z));
    }

    /// <summary>
    /// Transforms all eight corners, since after a turn any of them may be the outermost.
    /// </summary>
    public void EncapsulateTransformed(in Matrix4x4 m, Bounds b)
    {
        for (int corner = 0; corner < 8; corner++)
        {
            // Bits 0, 1 and 2 of the number choose the side on x, y and z. Corner 5, binary 101,
            // gives (1, −1, 1).
            Vector3 sides = new((corner & 1) * 2 - 1, (corner & 2) - 1, (corner & 4) / 2 - 1);
            Vector4 p = Vector4.Transform(new Vector4(b.Center + b.Extents * sides, 1), m);
            // The division by W matters for projections; with an affine matrix W is 1.
            Encapsulate(new Vector3(p.X, p.Y, p.Z) / p.W);
        }
    }

    /// <summary>Makes an empty box one of no size at the origin.</summary>
    public void ZeroInfinities()
    {
        BoundsMinX = ZeroIfInfinite(BoundsMinX);
        BoundsMaxX = ZeroIfInfinite(BoundsMaxX);
        BoundsMinY = ZeroIfInfinite(BoundsMinY);
        BoundsMaxY = ZeroIfInfinite(BoundsMaxY);
        BoundsMinZ = ZeroIfInfinite(BoundsMinZ);
        BoundsMaxZ = ZeroIfInfinite(BoundsMaxZ);
    }

    private static float ZeroIfInfinite(float value) => float.IsInfinity(value) ? 0 : value;
}
