// Nothing in the game calls these yet.
namespace Varnel.Base;

public abstract partial class ResLoadBase
{
    public static EngineObject? LoadBundleAsset(string path, string extension, int bundleIndex) =>
        LoadBundleAsset(path, extension, bundleIndex, type: null);

    public InstantiatePrefabJob LoadAndInstantiatePrefabToWorldPosAsync(GlobalType type, Node? parent, Vector3 position,
        Quaternion rotation, JobQueue? queue, int bundleIndex, byte loadCost) =>
        LoadAndInstantiatePrefabToWorldPosAsync(GetPrefabPath(type, ignored: null), parent, position, rotation,
        queue, bundleIndex, loadCost);
    public static Material InstantiateMaterial(Shader shader) => new(shader) { Name = shader.Name + "(Manual Instance)" };

    public static void ChangeMaterialShaderKeepRenderQueue(Material material, Shader shader)
    {
        int queue = material.Queue;
        material.Shader = shader;
        material.Queue = queue;
    }

    public static BundleLoadRequest[] LoadBundleAssetAllAsync<T>(string folder, string extension, int bundleIndex) where T : EngineObject
    {
        if (asyncLoadQueue is not { } queue) return [];
        List<string> names = GatherAssetPaths(queue, GetBundleResourcesPath(bundleIndex) + folder, extension);
        BundleLoadRequest[] requests = new BundleLoadRequest[names.Count];
        for (int i = 0; i < requests.Length; i++)
        {
            requests[i] = queue.Enqueue(names[i], loadCost: 0, cache: true);
            requests[i].typeOverride = typeof(T);
        }
        return requests;
    }
}
