/*
 * Keeps the Solid that a subclass's Shape gives and answers rays with it, working it out again
 * only after a change.
 */
namespace Engine;

/// <summary>A collider without hollows, which every query can meet.</summary>
public abstract class ConvexCollider : Collider
{
    private Solid solid;

    internal ref readonly Solid Solid
    {
        get
        {
            // Reading Bounds runs Measure when stale, which renews the field; without it an old
            // shape would be returned.
            _ = Bounds;
            return ref solid;
        }
    }

    internal override bool Meet(Vector3 origin, Vector3 direction, float length, out Hit hit)
    {
        bool met = Solid.Meet(origin, 0, direction, length, out float distance, out Vector3 point, out Vector3 normal);
        hit = met ? Hit.At(this, distance, point, normal) : default;
        return met;
    }

    private protected abstract Solid Shape();

    private protected override Bounds Measure() => (solid = Shape()).Bounds;
}
