namespace Varnel.Base;

public abstract partial class ResLoadBase
{
    public static string GetPrefabPath(GlobalType type, GlobalTypeInfoAsset? ignored) =>
        "Prefabs/" + _instance!.globalTypeInfoAsset.GetGlobalTypeGroup(type) + "/" + type;

    /// <summary>Places a copy of a template as soon as it is loaded; the loader's own queue does it unless another one is given.</summary>
    public InstantiatePrefabJob LoadAndInstantiatePrefabToWorldPosAsync(string path, Node? parent, Vector3 position,
        Quaternion rotation, JobQueue? queue, int bundleIndex, byte loadCost)
    {
        InstantiatePrefabJob job = InstantiatePrefabJob.CreateFromRequest(LoadBundleAssetAsync(path, ".prefab", bundleIndex, loadCost),
            parent, position, rotation, Vector3.One, usePrefabScale: false, localPosition: false);
        (queue ?? myJobQueue).AddJob(job, afterCurrent: false);
        return job;
    }

    public static Material InstantiateMaterial(Material material) => material.Copy();
}
