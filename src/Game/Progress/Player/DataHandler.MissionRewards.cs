namespace Game;

public sealed partial class DataHandler
{
    /// <summary>
    /// Gives the reward for the mission's oldest unclaimed target, and what waits at the mission behind it. A chest is shown at once
    /// unless <paramref name="silent"/>.
    /// </summary>
    public bool TryClaimMission(int index, bool silent)
    {
        if (MissionsAsset.Find(index) is not { isMissionClaimed: false } mission || !mission.TryClaim()) return false;
        if (!userData.getFlag(SaveFlagId.RateMeYesClicked)
            && Array.IndexOf(Configs.RateMeCheckMissionsCompleted, GetCompletedMissionsCount()) >= 0)
            userData.setFlag(SaveFlagId.ShowRateMe, true);
        GiveClaimRewards(mission, silent);
        ClaimFurtherStars(mission, silent);
        if (MissionsAsset.Find(index + 1) is { MissionReachedRewards: [var reached, ..] }) GiveReachedRewards(reached);
        userData.setInt(mission.SaveValueInt, mission.GetSaveValue());
        userData.addInt(SaveItemId.MissionsClaimedCount, 1);
        return true;
    }

    /// <summary>Claims what lies between the two counts, or between the saved ones when one is negative.</summary>
    public int TryClaimUnclaimedMissions(int completed, int claimed)
    {
        if (completed < 0 || claimed < 0) (completed, claimed) = (GetCompletedMissionsCount(), GetClaimedMissionsCount());
        if (completed > Loader.missionsAsset.Missions.Length) return 0;
        int count = 0;
        for (int i = claimed; i < completed; i++)
            if (TryClaimMission(i, silent: false)) count++;
        return count;
    }

    private Structs.Value[] GiveMissionRewards(Mission mission)
    {
        List<Structs.Value> rewards = [];
        if (mission.MissionRewards is [var first, ..])
            foreach (Mission.Reward reward in first.TargetRewards) Add(rewards, reward);
        foreach (Structs.Value reward in rewards) Give(reward.Type, reward.Amount);
        return [.. rewards];
    }

    private static void Add(List<Structs.Value> rewards, Mission.Reward reward)
    {
        if (Loader.currenciesAsset.IsChest(reward.RewardType))
        {
            Loader.currenciesAsset.AppendChestRewards(reward.RewardType, rewards);
            return;
        }
        Structs.Value value = new(reward.RewardType, reward.RewardValue);
        // The value of an unlock is no amount: two of them stay two.
        if (GetCurrencySaveKey(reward.RewardType) == SaveItemId.None) rewards.Add(value);
        else CurrenciesAsset.Join(rewards, value);
    }

    /// <summary>
    /// The journal claims a mission once, with all the stars that it has by then; later ones are claimed as they come, and the run's
    /// result shows what they bring.
    /// </summary>
    private Structs.Value[] ClaimFurtherStars(Mission mission, bool silent)
    {
        List<Structs.Value> given = [];
        while (mission.TryClaim())
            foreach (Structs.Value reward in GiveClaimRewards(mission, silent)) CurrenciesAsset.Join(given, reward);
        return [.. given];
    }

    private List<Structs.Value> GiveClaimRewards(Mission mission, bool silent)
    {
        List<Structs.Value> given = [];
        if (mission.claim > mission.MissionClaimRewards.Length) return given;
        foreach (Mission.Reward reward in mission.MissionClaimRewards[mission.claim - 1].TargetRewards)
        {
            GlobalType chest = Loader.currenciesAsset.IsChest(reward.RewardType) ? reward.RewardType : GlobalType.None;
            Structs.Value[] contents = chest == GlobalType.None ? [new(reward.RewardType, reward.RewardValue)]
                : OpenChest(chest, ChestGainReason.mission_reward);
            if (chest == GlobalType.None) Give(reward.RewardType, reward.RewardValue);
            given.AddRange(contents);
            if (silent) ProgressScreens.ShowClaimed(chest, contents);
            else if (chest != GlobalType.None) ProgressScreens.ShowMissionChest(chest, contents);
        }
        return given;
    }

    private void GiveReachedRewards(Mission.Rewards rewards)
    {
        // Without the journal, which shows these rewards, only what the way on needs is given.
        bool journal = !Configs.IsFlagEnabled(GeneralConfigFlags.SimplifiedUIFlow);
        foreach (Mission.Reward reward in rewards.TargetRewards)
        {
            if (journal && Loader.currenciesAsset.IsChest(reward.RewardType))
                ProgressScreens.ShowClaimed(reward.RewardType, OpenChest(reward.RewardType, ChestGainReason.mission_reward));
            else if (journal || reward.RewardType is GlobalType.Reward_UnlockSite or GlobalType.Reward_UnlockCharacter)
                Give(reward.RewardType, reward.RewardValue);
            if (GetCurrencySaveKey(reward.RewardType) != SaveItemId.None)
                ProgressScreens.ShowClaimed(GlobalType.None, new Structs.Value(reward.RewardType, reward.RewardValue));
            if (!journal && reward.RewardType == GlobalType.Reward_UnlockCharacter && IsCharacter(reward.RewardValue))
                ProgressScreens.AnnounceCharacter((CharacterType)reward.RewardValue);
        }
    }

    private void Give(GlobalType type, int value) => GiveCurrency(type, value, CurrencyGainReason.mission_reward, updateUi: false);
}
