/*
 * Works in two passes over the missions: the first writes mission indices into the character
 * unlock settings, the second compares the rewards of claimed and reached missions with what the
 * player has. Only what IsLocked finds missing goes to Give, so running the check again does not
 * give an unlock twice.
 */
namespace Game;

public sealed partial class DataHandler
{
    /// <summary>
    /// Notes which mission gives which character, and gives what the player's missions unlock: a save can be older than the reward.
    /// </summary>
    public void SafetyCheckMissionUnlocks()
    {
        if (ResLoad.instance.Live()?.missionsAsset.Live() is not MissionsAsset asset) return;
        ReadOnlySpan<Mission> missions = asset.Missions;
        for (int i = 0; i < missions.Length; i++) NoteCharacters(missions[i].MissionClaimRewards, i);
        // This runs after the claim rewards, so a character named in both lists keeps the mission
        // that gives it on being reached.
        for (int i = 0; i < missions.Length; i++) NoteCharacters(missions[i].MissionReachedRewards, i);

        int claimed = Math.Clamp(GetClaimedMissionsCount(), 0, missions.Length);
        // The mission after the last completed one is reached too: with 3 completed, missions 0 to
        // 3 count. The clamp covers the end of the list and damaged counts.
        int reached = Math.Clamp(GetCompletedMissionsCount() + 1, 0, missions.Length);
        foreach (Mission mission in missions[..claimed]) Unlock(mission.MissionClaimRewards);
        foreach (Mission mission in missions[..reached]) Unlock(mission.MissionReachedRewards);
    }

    private static void NoteCharacters(Mission.Rewards[] rewards, int mission)
    {
        CharacterUnlockValues[] unlocks = Configs.characterUnlocks.unlockValues;
        // Character values start at 1, hence the − 1 in the index.
        foreach (Mission.Rewards level in rewards)
            foreach (Mission.Reward reward in level.TargetRewards)
                if (reward.RewardType == GlobalType.Reward_UnlockCharacter && IsCharacter(reward.RewardValue))
                    unlocks[reward.RewardValue - 1].UnlockPriceRuntime = mission;
    }

    private void Unlock(Mission.Rewards[] rewards)
    {
        foreach (Mission.Rewards level in rewards)
            foreach (Mission.Reward reward in level.TargetRewards)
                if (IsLocked(reward)) Give(reward.RewardType, reward.RewardValue);
    }

    /// <summary>
    /// Currencies and chests leave no trace to check, so they count as not locked; otherwise each
    /// run would pay them again.
    /// </summary>
    private bool IsLocked(Mission.Reward reward) => reward.RewardType switch
    {
        GlobalType.Reward_UnlockCharacter => !IsCharacterUnlocked((CharacterType)reward.RewardValue),
        GlobalType.Reward_UnlockAccessory => !IsAccessoryUnlocked((AccessoryType)reward.RewardValue),
        GlobalType.Reward_UnlockSite => !IsSiteUnlocked((Site)reward.RewardValue),
        GlobalType.Reward_UnlockPowerUp => !IsPowerUpUnlocked((GlobalType)reward.RewardValue),
        _ => false,
    };
}
