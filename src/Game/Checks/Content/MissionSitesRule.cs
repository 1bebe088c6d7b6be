/*
 * Goes through the missions in order and collects the places that have been opened so far as bits
 * of a mask. Each mission must allow at least one of them.
 */
namespace Game;

/// <summary>A mission can be played in one of the places that are open when it is reached.</summary>
public sealed class MissionSitesRule : IContentCheck
{
    public string Code => "C024";

    public void Check(ContentCheck check)
    {
        foreach (MissionsAsset asset in check.All<MissionsAsset>())
        {
            SiteMask open = SiteMask.MiniTown;
            for (int i = 0; i < asset.Missions.Length; i++)
            {
                Mission mission = asset.Missions[i];
                // Only the first level counts. It is added before the test, so a mission may be
                // played in the very place it opens. A reward value of 3 sets bit 3, which is 8.
                foreach (Mission.Reward reward in mission.MissionReachedRewards.Take(1).SelectMany(rewards => rewards.TargetRewards))
                    if (reward.RewardType == GlobalType.Reward_UnlockSite) open |= (SiteMask)(1 << reward.RewardValue);
                if ((mission.SiteRestrictions & open) == 0)
                    check.Error(this, asset, Place.Of(nameof(asset.Missions), i, nameof(mission.SiteRestrictions)),
                        "none of these places is open when the mission is reached; open are " + open);
            }
        }
    }
}
