namespace Game;

// Small things that stand there while the number of repairs lies in their range.
public sealed partial class MissionFixes
{
    private const float ShortestWork = 0.5f, DustTime = 2;

    private RoutineHandle fixablesRoutine;
    private bool fixablesDirty;
    /// <summary>As the fixables know it.</summary>
    private int knownFixesDoneCount;

    /// <summary>Claims what the card has shown.</summary>
    public void StampCardClosed()
    {
        if (Data.GetCompletedMissionsCount() == Data.GetClaimedMissionsCount() || Data.TryClaimUnclaimedMissions(-1, -1) == 0) return;
        int done = Data.GetMissionFixedDoneCount();
        if (knownFixesDoneCount < done) UpdateFixables(done);
    }

    /// <summary>As if one more repair were done.</summary>
    public void TestFixes() => UpdateFixables(knownFixesDoneCount + 1);

    private void UpdateFixables(int done)
    {
        knownFixesDoneCount = done;
        fixablesDirty = true;
        StartFixables();
    }

    private void StartFixables()
    {
        if (!fixablesRoutine.IsRunning) fixablesRoutine = Run(FixablesRoutine());
    }

    /// <summary>What changes while it works is taken into its next pass.</summary>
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
                    bool isPast = all[i].maxFixedDoneCount >= 0 && knownFixesDoneCount > all[i].maxFixedDoneCount;
                    if (all[i].AddedTransform.Live() is Node placed)
                    {
                        if (!isPast || !placed.ActiveInTree) continue;
                        if (fixablesDirty)
                        {
                            RaiseDust();
                            yield return Wait.NextFrame;
                        }
                        placed.Active = false;
                    }
                    else if (!isPast && knownFixesDoneCount >= all[i].minFixesDoneCount)
                    {
                        if (fixablesDirty)
                        {
                            RaiseDust();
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
            if (dust.Count > 0 && dust[0] != null) return;
            Node cloud = PlaceOnGround(BuildDustParticleEffect!, ParticleEffectOffset);
            cloud.Get<EffectPlayer>().Live()?.Play(followTarget: null, laneObject: null, DustTime);
            dust.Add(cloud);
            workLeft = DustTime;
        }
    }

    private Node PlaceOnGround(Node template, Vector3 place)
    {
        Node copy = template.Copy(Vector3.Zero, Quaternion.Identity, FixingPositions[0]);
        (copy.LocalPosition, copy.LocalRotation) = (place, Quaternion.Identity);
        return copy;
    }
}
