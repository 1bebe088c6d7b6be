/*
 * Collects the power-ups that the early missions open and reports the listed ones that are not
 * among them.
 */
namespace Game;

/// <summary>Power-ups appear only after a mission has opened them.</summary>
public sealed class PowerUpUnlocksRule : IContentCheck
{
    private static readonly GlobalType[] PowerUps =
        [GlobalType.Skill_DoubleCoins, GlobalType.Skill_Magnet, GlobalType.Skill_FirstPerson, GlobalType.Skill_Pogostick];

    public string Code => "C026";

    public void Check(ContentCheck check)
    {
        foreach (MissionsAsset asset in check.All<MissionsAsset>())
        {
            // Skips the mission at index 0 and takes those at 1 to 9. Only the first level of
            // rewards for reaching a mission counts, and the reward value is the number of the
            // power-up's GlobalType.
            HashSet<GlobalType> opened = [.. asset.Missions.Skip(1).Take(9).SelectMany(mission => mission.MissionReachedRewards.Take(1))
                .SelectMany(rewards => rewards.TargetRewards).Where(reward => reward.RewardType == GlobalType.Reward_UnlockPowerUp)
                .Select(reward => (GlobalType)reward.RewardValue)];
            foreach (GlobalType powerUp in PowerUps.Except(opened))
                check.Error(this, asset, nameof(asset.Missions),
                    "one of the missions 1 to 9 must open " + powerUp + " when it is reached, or players never meet it");
        }
    }
}
