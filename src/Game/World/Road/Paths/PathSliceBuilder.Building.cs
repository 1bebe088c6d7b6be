namespace Game;

public sealed partial class PathSliceBuilder
{
    private const int MostHits = 20;
    /// <summary>Shorter ways are not worth a ray.</summary>
    private const float ShortestRay = 10;
    /// <summary>Gaps up to this length are only rounding.</summary>
    private const float NoGap = 0.01f;

    private static readonly Comparison<HitSpan> ByEntry = static (a, b) => a.EntryZ.CompareTo(b.EntryZ);

    private readonly Hit[] rayHits = new Hit[MostHits];
    private readonly List<HitSpan> hitSpans = new(MostHits);

    /// <summary>What a ray met, from where it went in to where that ends.</summary>
    private readonly record struct HitSpan(float EntryZ, float ExitZ, ForceChangeType ForceChange);

    /// <summary>Looks on along one lane at one height. False when there is no new road to look at.</summary>
    private bool BuildCellStep(int row, int col)
    {
        ref LaneSlices cell = ref MyLaneSlices[row, col];
        ref readonly LaneInfo info = ref LaneInfos[row * CountCols + col];
        if (cell.NeedReset) cell.Reset(info, cell.NearZ);
        float from = cell.CurrentPos.Z, room = LimitFarZ - from;
        // What lies above waits for what lies below.
        if (row > 0) room = MathF.Min(room, MyLaneSlices[row - 1, col].CurrentPos.Z - from);
        if (room < ShortestRay || row > 0 && MyLaneSlices[row - 1, col].FindSliceIndex(from) < 0) return false;
        float length = MathF.Min(room, RayDistance);
        int count = Physics.RayAll(new Vector3(info.Offset.X, info.Offset.Y + YOffset, from), Vector3.UnitZ, length,
            LayerIds.LayerMask_Ground | LayerIds.LayerMask_Trigger, rayHits);
        CollectHits(rayHits.AsSpan(0, count));
        if (PrintDebugs)
            GameLog.Write(this, GameLogLevel.DLevel2, $"row {row} col {col} countHit {count} countSorted {hitSpans.Count}");
        AddSpans(ref cell, from + length);
        hitSpans.Clear();
        cell.CurrentPos.Z += length;
        return true;
    }

    private void CollectHits(ReadOnlySpan<Hit> hits)
    {
        int ramps = LayerIds.layer_Ramp, triggers = LayerIds.layer_Trigger;
        foreach (ref readonly Hit hit in hits)
        {
            Node node = hit.Collider!.Node;
            if (node.Layer == triggers && node.Get<LevelTrigger>().Live() is { sliceBuilderIgnore: true }) continue;
            Vector3 size = hit.Collider is BoxCollider box ? box.Size : Vector3.One;
            // A ramp is a thin board that leans.
            float depth = node.Layer == ramps ? 2 * 1.41f * MathF.Min(size.X, MathF.Min(size.Y, size.Z)) : size.Z;
            ForceChangeType force = node.Layer == ramps ? ForceChangeType.Up
                : node.Layer == triggers ? ForceChangeType.Trigger : ForceChangeType.None;
            hitSpans.Add(new HitSpan(hit.Point.Z, hit.Point.Z + depth, force));
        }
        hitSpans.Sort(ByEntry);
    }

    /// <summary>
    /// Writes the ray's way down as free and blocked stretches. One that is blocked may reach beyond the end of the ray: the next
    /// ray then begins inside an obstacle, which it does not meet.
    /// </summary>
    private void AddSpans(ref LaneSlices cell, float end)
    {
        for (int i = 0; i < hitSpans.Count; i++)
        {
            HitSpan span = hitSpans[i];
            if (PrintDebugs) GameLog.Write(this, GameLogLevel.DLevel2, $"entryExit {span.EntryZ} {span.ExitZ} known until {cell.FarZ}");
            bool isFree = IsFree(cell);
            if (!isFree && span.ExitZ <= cell.FarZ) continue;
            if (isFree || span.EntryZ - cell.FarZ > MathF.Max(MinSpaceForGoodSlice, NoGap))
            {
                if (!isFree)
                    cell.AddSlice(FieldType.Good, cell.FarZ, i == 0 ? ForceChangeType.None : span.ForceChange, LimitNearZ);
                cell.AddSlice(FieldType.Bad, span.EntryZ, span.ForceChange, LimitNearZ);
            }
            cell.ExtendCurrentSlice(span.ExitZ);
        }
        if (!IsFree(cell))
        {
            if (cell.FarZ >= end - NoGap) return;
            cell.AddSlice(FieldType.Good, cell.FarZ, hitSpans.Count > 0 ? hitSpans[^1].ForceChange : ForceChangeType.None, LimitNearZ);
        }
        cell.ExtendCurrentSlice(end);
    }

    private static bool IsFree(in LaneSlices cell) => cell.Slices[cell.SliceIndex].MyFieldType == FieldType.Good;
}
