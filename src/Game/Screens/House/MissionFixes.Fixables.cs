/*
 * Keeps the small things around the house in step with the number of repairs. Callers store a new
 * count through UpdateFixables, which marks the fixables dirty and starts the routine unless it is
 * running. The routine places or hides each one, behind dust when the count has changed and at
 * once when the area has just opened.
 */
namespace Game;

// Fixables are small things. Each stands beside the house while the number of repairs lies in its range.
public sealed partial class MissionFixes
{
    private const float ShortestWork = 0.5f, DustTime = 2;

    private RoutineHandle fixablesRoutine;
    private bool fixablesDirty;
    /// <summary>The number of repairs that the fixables show.</summary>
    private int knownFixesDoneCount;

    /// <summary>Claims the missions that the stamp card has shown.</summary>
    public void StampCardClosed()
    {
        // Goes on only if something was open and the claim took at least one mission.
        if (Data.GetCompletedMissionsCount() == Data.GetClaimedMissionsCount() || Data.TryClaimUnclaimedMissions(-1, -1) == 0) return;
        int done = Data.GetMissionFixedDoneCount();
        if (knownFixesDoneCount < done) UpdateFixables(done);
    }

    /// <summary>Changes the fixables as if one more repair were done.</summary>
    public void TestFixes() => UpdateFixables(knownFixesDoneCount + 1);

    private void UpdateFixables(int done)
    {
        knownFixesDoneCount = done;
        fixablesDirty = true;
        StartFixables();
    }

    private void StartFixables()
    {
        // A second routine could place the same fixable twice, since AddedTransform is set only
        // after a wait.
        if (!fixablesRoutine.IsRunning) fixablesRoutine = Run(FixablesRoutine());
    }

    /// <summary>Places and removes fixables. What changes meanwhile waits for the next pass.</summary>
    public IEnumerator<Wait> FixablesRoutine()
    {
        List<Node> dust = [];
        float workLeft = ShortestWork;
        Fixable[] all = MissionFixesAsset!.FixablesFirstPos;
        bool isFirst = true;
        do
        {
            if (isFirst || fixablesDirty)
            {
                for (int i = 0; i < all.Length; i++)
                {
                    // A negative maximum means it never goes. With a range of 3 to 5 it stands at
                    // 3, 4 and 5 and is past at 6.
                    bool isPast = all[i].maxFixedDoneCount >= 0 && knownFixesDoneCount > all[i].maxFixedDoneCount;
                    if (all[i].AddedTransform.Live() is Node placed)
                    {
                        if (!isPast || !placed.ActiveInTree) continue;
                        if (fixablesDirty)
                        {
                            RaiseDust();
                            yield return Wait.NextFrame;
                        }
                        // Hidden, not removed, so AddedTransform stays alive and later passes do
                        // not place it again.
                        placed.Active = false;
                    }
                    else if (!isPast && knownFixesDoneCount >= all[i].minFixesDoneCount)
                    {
                        if (fixablesDirty)
                        {
                            RaiseDust();
                            // Gives the dust half a second to rise before the thing appears in it.
                            yield return 0.5f;
                        }
                        all[i].AddedTransform = PlaceOnGround(all[i].FixableAsset!, Vector3.Zero);
                    }
                }
                isFirst = fixablesDirty = false;
            }
            workLeft -= Time.UnscaledDelta;
            yield return Wait.NextFrame;
        }
        while (workLeft > 0);

        foreach (Node cloud in dust) cloud.Live()?.GetBelow<ParticleSystem>().Live()?.StopEmission();

        void RaiseDust()
        {
            // While the first cloud exists, further changes share it and do not extend the work
            // time.
            if (dust.Count > 0 && dust[0] != null) return;
            Node cloud = PlaceOnGround(BuildDustParticleEffect!, ParticleEffectOffset);
            cloud.Get<EffectPlayer>().Live()?.Play(followTarget: null, laneObject: null, DustTime);
            dust.Add(cloud);
            workLeft = DustTime;
        }
    }

    private Node PlaceOnGround(Node template, Vector3 place)
    {
        // The local place is set after the copy, so it counts from the first fixing position.
        Node copy = template.Copy(Vector3.Zero, Quaternion.Identity, FixingPositions[0]);
        (copy.LocalPosition, copy.LocalRotation) = (place, Quaternion.Identity);
        return copy;
    }
}
