/*
 * Answers questions about the general configuration: switches, stunt levels, spawn groups and test
 * groups. The look-ups hand out the stored objects and lists themselves where these are classes or
 * arrays.
 */
namespace Game;

public sealed partial class GeneralConfigsAsset
{
    /// <summary>Whether all the given switches are on.</summary>
    public bool IsFlagEnabled(GeneralConfigFlags flag) => (BooleanFlags & flag) == flag;

    /// <summary>
    /// Null when the stunt has no list. The result is the shared object, so a change to it shows
    /// for every character that uses it.
    /// </summary>
    public CharacterStuntLevel? FindStuntLevels(StuntType type) => Array.Find(stuntPrices.stuntLevels, levels => levels.StuntType == type);

    /// <summary>
    /// Default, 1, is entry 0. None becomes −1 and, read as uint, fails the test like a number
    /// beyond the list; both give null.
    /// </summary>
    public PowerupSpawnGroupSettings? GetSpawnGroupSettings(PowerupSpawnGroupType type)
    {
        int index = (int)type - 1;
        return (uint)index < (uint)DefaultSpawnGroupSettings.Length ? DefaultSpawnGroupSettings[index] : null;
    }

    /// <summary>
    /// The Android list wins as a whole when it has any entry; the two lists are never merged.
    /// </summary>
    public AbTestGroup[] GetPlatformAbTestGroups() => AbTestGroupsAndroid.Length > 0 ? AbTestGroupsAndroid : AbTestGroups;
}
