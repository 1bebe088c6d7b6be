/*
 * Takes templates with a hole to pass through and looks for a face that hangs too low over the
 * middle of a lane. The kind of hole sets the limit: 1 for HalfLayer, 2.1 for the others. The
 * first such face is reported and ends the check.
 */
namespace Game;

/// <summary>What one slides or runs under is drawn above the head of a figure, who is larger than his box.</summary>
public sealed class GapsRule : TemplateFilesRule
{
    private const float AboveSliding = 1, AboveRunning = 2.1f, HalfHead = 0.8f;

    public override string Code => "C087";

    private protected override void Check(ContentCheck check, string path, Node template, List<ModelFace> faces)
    {
        if (template.Get<LaneObject>().Live() is not { HoleSize: not LaneObjectHoleSize.NoHole } placed) return;
        float lowest = placed.HoleSize == LaneObjectHoleSize.HalfLayer ? AboveSliding : AboveRunning;
        foreach (ModelFace face in faces)
        {
            float low = Math.Min(face.A.Y, Math.Min(face.B.Y, face.C.Y));
            // The 0.005 forgives rounding. Low faces are allowed as long as they keep out of the
            // strip that IsInTheWay tests.
            if (low >= lowest - 0.005f || !IsInTheWay(face, placed.LaneObjectWidth)) continue;
            check.Error(this, template, "", string.Create(CultureInfo.InvariantCulture,
                $"this hangs down to {low:0.##}: a head goes through it below {lowest}"));
            return;
        }
    }

    /// <summary>Posts stand between the lanes.</summary>
    private static bool IsInTheWay(in ModelFace face, int lanes)
    {
        float left = Math.Min(face.A.X, Math.Min(face.B.X, face.C.X)), right = Math.Max(face.A.X, Math.Max(face.B.X, face.C.X));
        for (int lane = 0; lane < lanes; lane++)
        {
            // Lanes lie 2.5 apart around x 0: one lane has its middle at 0, two have theirs at
            // -1.25 and 1.25.
            float middle = (lane - (lanes - 1) / 2f) * 2.5f;
            // The face's whole extent in x is compared, so a wide face that spans the strip counts
            // even if no corner lies in it. Merely touching the border does not count.
            if (left < middle + HalfHead && right > middle - HalfHead) return true;
        }
        return false;
    }
}
