namespace Game;

// The missions of test groups are assets of their own. In the text that the server sends they travel as texts inside of it.
public sealed partial class GeneralConfigsAsset
{
    public override short ExpectedVersion => 11;

    private IEnumerable<AbTestGroup> AllTestGroups => [.. AbTestGroups, .. AbTestGroupsAndroid, .. AbTestGroupsIos];

    public override void AfterDeserialize(object? state)
    {
        foreach (AbTestGroup group in AllTestGroups)
        {
            if (group.missionAssetBytes.array.Length == 0) continue;
            MissionsAsset missions = new();
            group.missionsAsset = missions.ReadText(group.missionAssetBytes.array) && missions.FindFault() is null ? missions : null;
            group.missionAssetBytes = new HugeByteArray();
        }
    }

    // Nothing in the game calls these yet.
    public override bool HasNestedAssetData => true;

    public override object CollectNestedAssets()
    {
        List<MissionsAsset?> missions = [];
        foreach (AbTestGroup group in AllTestGroups)
        {
            missions.Add(group.missionsAsset);
            if (group.missionAssetNoInPlaceSerialize) continue;
            // The game only reads assets, so there are no bytes to put here.
            group.missionAssetBytes = new HugeByteArray();
            group.missionsAsset = null;
        }
        return missions;
    }

    public override void RestoreNestedAssets(object? assets)
    {
        List<MissionsAsset?> missions = assets as List<MissionsAsset?> ?? [];
        int next = 0;
        foreach (AbTestGroup group in AllTestGroups)
        {
            if (next == missions.Count)
            {
                Log.Error("invalid modifications given. Count " + missions.Count.ToString(CultureInfo.InvariantCulture));
                return;
            }
            group.missionsAsset = missions[next++];
            group.missionAssetBytes = new HugeByteArray();
        }
    }
}
