namespace Game;

/// <summary>A hand that says "click here".</summary>
public static class ClickHint
{
    /// <summary>Puts the hand below the node when it has been loaded.</summary>
    public static void Show(Node place, Vector3 scale, UiPrefabReadyCallback? onReady)
    {
        BundleLoadRequest load = ResLoadBase.LoadBundleAssetAsync("Prefabs/Menu/Tutorial/Tutorial_Hand_Click-Here",
            ".prefab", bundleIndex: 0, 1);
        ResLoad.instance!.myJobQueue.AddJob(new InstantiateUiPrefabJob(load, place, scale, onReady), afterCurrent: false);
    }
}
