/*
 * Compares the rewards that unlock characters or accessories with the unlock type that is set for
 * these. Check first gathers the unlock values and the accessories into two arrays and then goes
 * through the rewards of MissionRewardPlaces.All, so all three lists of a mission follow the same
 * rule.
 */
namespace Game;

/// <summary>A mission gives characters and accessories by their own way of unlocking, and tries again at every start.</summary>
public sealed class MissionUnlocksRule : IContentCheck
{
    public string Code => "C015";

    public void Check(ContentCheck check)
    {
        CharacterUnlockValues[] characters =
            [.. check.All<GeneralConfigsAsset>().SelectMany(configs => configs.characterUnlocks.unlockValues)];
        Accessory[] accessories = [.. check.All<AccessoriesAsset>().SelectMany(asset => asset.Accessories)];
        foreach ((MissionsAsset missions, string place, Mission.Reward reward) in MissionRewardPlaces.All(check))
        {
            // Reward values count from 1, so value 1 is found at index 0. For a value of 0 or
            // beyond the end ElementAtOrDefault gives a default entry instead of throwing.
            int index = reward.RewardValue - 1;
            if (reward.RewardType == GlobalType.Reward_UnlockCharacter
                && characters.ElementAtOrDefault(index).UnlockType != UnlockType.CompleteMissions)
                check.Error(this, missions, place, "the unlock type of " + (CharacterType)reward.RewardValue
                    + " must be CompleteMissions, or the player pays for the reward");
            if (reward.RewardType == GlobalType.Reward_UnlockAccessory
                && accessories.ElementAtOrDefault(index).UnlockType is not (UnlockType.CompleteMissions or UnlockType.MysteryUnlock))
                check.Error(this, missions, place, "the unlock type of " + (AccessoryType)reward.RewardValue
                    + " must be CompleteMissions or MysteryUnlock, or the player pays for the reward");
        }
    }
}
