/*
 * Finds the colliders on the way of this frame and reports each as entered, still met or lost.
 * OnLate sets the order: Sweep, HandleHits, ReportLostHits, FindOverlaps and, at the end,
 * KeepHits. The overlaps that HandleHits looks at are therefore those of the frame before. Enter,
 * stay and exit come from comparing the colliders noted now with those noted in the last frame.
 */
namespace Game;

public abstract partial class MovingObject
{
    /// <summary>So much is always looked ahead, or a standing character would not notice what comes to him.</summary>
    private const float MinForwardCast = 0.01f;

    private readonly Collider?[] overlapResults = new Collider?[8];
    /// <summary>
    /// KeepHits swaps these two arrays each frame. Entries beyond their counts are left over from
    /// earlier frames and must not be read.
    /// </summary>
    private Collider?[] previousHitColliders = new Collider?[MaxHits];
    private Collider?[] currentHitColliders = new Collider?[MaxHits];
    private int previousCount, currentCount;
    private Vector3 capsuleAxis = Vector3.UnitY;

    /// <summary>How many colliders the character touched where he stood.</summary>
    public int OverlapCount { get; private set; }

    public void SetActiveCollider(Collider collider)
    {
        ActiveCollider = collider;
        if (collider.Live() is CapsuleCollider { Axis: >= 0 and <= 2 } capsule) capsuleAxis = AxisOf(capsule.Axis);
        // The next sweep begins in the middle of this shape, not of the one before.
        CenterInWorld = GetCenterInWorld();
    }

    /// <summary>The middle of the shape, or a point so far before it on the way.</summary>
    public Vector3 GetCenterInWorld(float ahead = 0)
    {
        // Without a shape the result is the place of the node itself.
        Vector3 center = ActiveCollider.Live() switch
        {
            SphereCollider sphere => sphere.Center,
            CapsuleCollider capsule => capsule.Center,
            BoxCollider box => box.Center,
            _ => Vector3.Zero,
        };
        // Normalizing a zero vector would give NaN, so a character without movement gets the plain
        // middle. The offset is added before PointToWorld, so it counts in the node's own space.
        if (ahead != 0 && Movement != Vector3.Zero) center += Vector3.Normalize(Movement) * ahead;
        return MyTransform.PointToWorld(center);
    }

    /// <summary>Forgets what was met: the character stands somewhere else now.</summary>
    public void ResetState()
    {
        CenterInWorld = GetCenterInWorld();
        // Zero counts are enough to forget the old entries. Nothing forgotten here gets a HitExit.
        previousCount = currentCount = OverlapCount = HitCount = 0;
    }

    private static Vector3 AxisOf(int axis) => axis switch { 0 => Vector3.UnitX, 1 => Vector3.UnitY, _ => Vector3.UnitZ };

    private void Sweep()
    {
        // Only the swept way is lengthened; Movement itself stays as it is, and Handle measures
        // hits against that.
        Vector3 way = Movement with { Z = MathF.Max(Movement.Z, MinForwardCast) };
        float length = way.Length();
        HitCount = ActiveCollider.Live() switch
        {
            SphereCollider sphere => Physics.SweepSphere(CenterInWorld, sphere.Radius, way, length, hitMask, CastHits),
            BoxCollider box => Physics.SweepBox(CenterInWorld, box.Size / 2, way, length, hitMask, CastHits),
            CapsuleCollider capsule => Physics.SweepCapsule(CapOf(capsule, 1), CapOf(capsule, -1), capsule.Radius, way, length,
                hitMask, CastHits),
            _ => 0,
        };
    }

    private void FindOverlaps()
    {
        // Asks for the middle anew instead of taking CenterInWorld, because the handlers of the
        // hits may have moved the character since the frame began.
        OverlapCount = ActiveCollider.Live() switch
        {
            SphereCollider sphere => Physics.OverlapSphere(GetCenterInWorld(), sphere.Radius, OverlapMask, overlapResults),
            BoxCollider box => Physics.OverlapBox(GetCenterInWorld(), box.Size / 2, OverlapMask, overlapResults),
            CapsuleCollider capsule => Physics.OverlapCapsule(CapOf(capsule, 1), CapOf(capsule, -1), capsule.Radius, OverlapMask,
                overlapResults),
            _ => 0,
        };
    }

    /// <summary>The middle of one of the capsule's round ends.</summary>
    private Vector3 CapOf(CapsuleCollider capsule, int side) =>
        MyTransform.PointToWorld(capsule.Center + capsuleAxis * (side * (capsule.Height - 2 * capsule.Radius) / 2));

    /// <summary>First what is solid, then triggers, each from the nearest on.</summary>
    private void HandleHits()
    {
        HitOrder.Clear();
        if (HitCount == 0) return;
        int triggers = LayerIds.layer_Trigger;
        for (int i = 0; i < HitCount; i++)
        {
            // Distances become thousandths: a solid hit at 2.5 gets the key 2500, a trigger there
            // gets -997500. Cast to unsigned, the negative key is larger than any solid one, and a
            // nearer trigger still comes before a farther one. The upper limit keeps the highest
            // of the 24 bits left after the shift clear for solid hits.
            float distance = CastHits[i].Distance - (CastHits[i].Collider!.Node.Layer == triggers ? 1000 : 0);
            // As an unsigned number what is negative comes last.
            int key = Math.Min((int)(distance * 1000), 8_388_607);
            HitOrder.Add((uint)key << 8 | (byte)i);
        }
        HitOrder.Sort();
        foreach (uint entry in HitOrder)
        {
            // The cast to a byte takes the index back out of the entry. CollidedOnThisFrame is
            // read anew for each hit, so a handler that raises it shuts out the solid hits after
            // it, but not the triggers.
            Hit hit = CastHits[(byte)entry];
            if (hit.Collider != null && (hit.Collider.Node.Layer == triggers || CollidedOnThisFrame < 1)) Handle(hit);
        }
    }

    /// <summary>
    /// Sorts one hit into enter or stay. A collider that is skipped here is not noted either, so if
    /// it was noted in the last frame, ReportLostHits reports its exit.
    /// </summary>
    private void Handle(in Hit hit)
    {
        Collider collider = hit.Collider!;
        if (hit.Distance < 0) return;
        if (hit.Distance > Movement.Length())
        {
            if (Time.Scale > 0)
                GameLog.Write(this, GameLogLevel.DLevel2, $"Hit something further away than movement magnitude. distance {hit.Distance} " +
                    $"movement {Movement.Length()} {collider.Node.Path} hitPoint {hit.Point} colPos {collider.Node.Position}");
            return;
        }
        // The character stood in it already.
        if (Contains(overlapResults, OverlapCount, collider)) return;
        if (Contains(previousHitColliders, previousCount, collider))
        {
            // Noted before the handler runs, so a ResetState called from there forgets this
            // collider, too.
            Note(collider);
            HitStay(hit);
        }
        else if (!Contains(currentHitColliders, currentCount, collider))
        {
            Note(collider);
            GameLog.Write(this, GameLogLevel.DLevel3,
                $"Enter {collider.Node.Path} point {hit.Point} normal {hit.Normal} myPos {MyTransform.Position}");
            HitEnter(hit);
        }
    }

    private void Note(Collider collider)
    {
        if (currentCount < MaxHits) currentHitColliders[currentCount++] = collider;
    }

    /// <summary>
    /// Has to run after HandleHits has filled the current list and before KeepHits swaps it away.
    /// </summary>
    private void ReportLostHits()
    {
        for (int i = 0; i < previousCount; i++)
            if (previousHitColliders[i].Live() is Collider lost && !Contains(currentHitColliders, currentCount, lost)) HitExit(lost);
    }

    private void KeepHits()
    {
        (previousHitColliders, currentHitColliders) = (currentHitColliders, previousHitColliders);
        previousCount = currentCount;
        currentCount = 0;
    }

    private static bool Contains(Collider?[] colliders, int count, Collider collider)
    {
        for (int i = 0; i < count; i++)
            if (ReferenceEquals(colliders[i], collider)) return true;
        return false;
    }
}
