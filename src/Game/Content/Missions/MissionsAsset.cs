namespace Game;

public sealed class MissionsAsset : SerializedDataAsset
{
    /// <summary>The folder of the templates that single missions bring along.</summary>
    public string missionAssetsPath = "";
    public Mission[] Missions = [];

    // Nothing in the game reads these yet.
    public int targetCountPerMission;

    /// <summary>The story mission of that place in the list that the game plays with; null outside of it.</summary>
    public static Mission? Find(int index) =>
        ResLoad.instance.Live()?.missionsAsset.Live()?.Missions is { } missions && (uint)index < missions.Length ? missions[index] : null;

    internal override string? FindFault() => Missions.Length == 0 ? "there are no missions"
        : Array.Exists(Missions, static mission => mission.targetMax.Length == 0) ? "a mission has no target" : null;

    /// <summary>A copy whose missions take tasks and rewards from other places of this list.</summary>
    public MissionsAsset Rearranged(MissionIndexValues[] places)
    {
        MissionsAsset copy = (MissionsAsset)Copy();
        for (int i = 0; i < places.Length && i < Missions.Length; i++)
        {
            if ((uint)places[i].goalIndex >= (uint)Missions.Length) continue;
            copy.Missions[i].CopyTuningFrom(Missions[places[i].goalIndex]);
            if ((uint)places[i].rewardIndex >= (uint)Missions.Length) continue;
            Mission rewards = Missions[places[i].rewardIndex];
            copy.Missions[i].MissionRewards = rewards.MissionRewards;
            copy.Missions[i].MissionClaimRewards = rewards.MissionClaimRewards;
            copy.Missions[i].MissionReachedRewards = rewards.MissionReachedRewards;
        }
        return copy;
    }
}
