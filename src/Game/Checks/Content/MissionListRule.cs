/*
 * Checks the number of missions, where each saves its progress, and its three targets. Every asset
 * is judged by itself, since the set of used save values starts empty for each.
 */
namespace Game;

/// <summary>The list of missions as the journal and the save need it.</summary>
public sealed class MissionListRule : IContentCheck
{
    /// <summary>Progress is saved in 24 bits with a sign.</summary>
    private const int HighestTarget = 0x7FFFFF;

    public string Code => "C022";

    public void Check(ContentCheck check)
    {
        foreach (MissionsAsset asset in check.All<MissionsAsset>())
        {
            // 0 and 120 missions pass, 115 and 130 do not.
            if (asset.Missions.Length % 10 != 0 || asset.Missions.Length > 120)
                check.Error(this, asset, nameof(asset.Missions), "the journal shows whole chapters of ten missions, at most twelve");
            HashSet<SaveItemId> used = [];
            for (int i = 0; i < asset.Missions.Length; i++)
            {
                Mission mission = asset.Missions[i];
                string inSave = Place.Of(nameof(asset.Missions), i, nameof(mission.SaveValueInt));
                if (!mission.SaveValueInt.ToString().StartsWith("Mission_Progress_", StringComparison.Ordinal))
                    check.Error(this, asset, inSave, "the progress of a mission is saved in a value called Mission_Progress_…");
                // Add returns false for a value that is in the set already, so the later of two
                // missions is reported.
                if (!used.Add(mission.SaveValueInt)) check.Error(this, asset, inSave, "another mission saves its progress here");
                int[] targets = mission.targetMax;
                // The pattern must stand first: it makes sure of exactly three entries before they
                // are read by index. As the targets must rise, limits on the first and the last
                // cover the middle one. 5, 10, 20 passes and 5, 5, 20 fails.
                if (targets is not [> 0, _, <= HighestTarget] || targets[1] <= targets[0] || targets[2] <= targets[1])
                    check.Error(this, asset, Place.Of(nameof(asset.Missions), i, nameof(mission.targetMax)),
                        "a mission has three targets, each higher than the one before");
            }
        }
    }
}
