/*
 * Answers questions about masks, flags and object types without state of its own; the collectable
 * check relies on ResLoad's asset type lookup.
 */
namespace Game;

public static partial class LayerIds
{
    /// <summary>An empty mask lets every site pass.</summary>
    public static bool IsSiteInMask(Site site, SiteMask siteMask) => siteMask == 0 || ((int)siteMask & (1 << (int)site)) != 0;
    public static int WithIntFlags(int a, int b) => a | b;
    /// <summary>
    /// Clears the bits of b and keeps the rest: 7 without 2 gives 5.
    /// </summary>
    public static int WithoutIntFlags(int a, int b) => a & ~b;

    public static bool IsCollectableObjectType(LaneObjectType objectType) =>
        ResLoad.GetLaneObjectAssetType(objectType, ignored: false) == LaneObjectAssetType.Collectable;
}
