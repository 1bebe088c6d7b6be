// Nothing in the game calls these yet.
namespace Varnel.Base;

public abstract partial class ResLoadBase
{
    /// <summary>
    /// Naming the fourth argument picks the private overload; the null leaves the bundle without a
    /// type to load by.
    /// </summary>
    public static EngineObject? LoadBundleAsset(string path, string extension, int bundleIndex) =>
        LoadBundleAsset(path, extension, bundleIndex, type: null);

    /// <summary>A missing asset is nothing to speak of while a menu is on its way.</summary>
    public static bool ExpectResourceLoadFail() => MainBase.current.Live()?.menuIsLoading == true;

    /// <summary>
    /// The type's own name is the last part of the path, so renaming a type also moves where its
    /// template is looked for. Needs _instance, which OnCreate sets.
    /// </summary>
    public static string GetPrefabPath(GlobalType type, GlobalTypeInfoAsset? ignored) =>
        "Prefabs/" + _instance!.globalTypeInfoAsset.GetGlobalTypeGroup(type) + "/" + type;

    /// <summary>Places a copy of a template as soon as it is loaded; the loader's own queue does it unless another one is given.</summary>
    public InstantiatePrefabJob LoadAndInstantiatePrefabToWorldPosAsync(string path, Node? parent, Vector3 position,
        Quaternion rotation, JobQueue? queue, int bundleIndex, byte loadCost)
    {
        // Two queues take part: asyncLoadQueue loads the template, and the job queue places the
        // copy. FirstUpdate runs only myJobQueue, so whoever passes another queue must run it.
        InstantiatePrefabJob job = InstantiatePrefabJob.CreateFromRequest(LoadBundleAssetAsync(path, ".prefab", bundleIndex, loadCost),
            parent, position, rotation, Vector3.One, usePrefabScale: false, localPosition: false);
        (queue ?? myJobQueue).AddJob(job, afterCurrent: false);
        return job;
    }

    public InstantiatePrefabJob LoadAndInstantiatePrefabToWorldPosAsync(GlobalType type, Node? parent, Vector3 position,
        Quaternion rotation, JobQueue? queue, int bundleIndex, byte loadCost) =>
        LoadAndInstantiatePrefabToWorldPosAsync(GetPrefabPath(type, ignored: null), parent, position, rotation,
        queue, bundleIndex, loadCost);
    public static Material InstantiateMaterial(Shader shader) => new(shader) { Name = shader.Name + "(Manual Instance)" };

    public static void ChangeMaterialShaderKeepRenderQueue(Material material, Shader shader)
    {
        // Read before the shader changes and written back after, so that a queue brought along by
        // the new shader does not stay.
        int queue = material.Queue;
        material.Shader = shader;
        material.Queue = queue;
    }

    public static BundleLoadRequest[] LoadBundleAssetAllAsync<T>(string folder, string extension, int bundleIndex) where T : EngineObject
    {
        // A queue whose bundle is not open yet also ends in an empty array, because
        // GatherAssetPaths then finds no names; nothing is asked for later.
        if (asyncLoadQueue is not { } queue) return [];
        List<string> names = GatherAssetPaths(queue, GetBundleResourcesPath(bundleIndex) + folder, extension);
        BundleLoadRequest[] requests = new BundleLoadRequest[names.Count];
        for (int i = 0; i < requests.Length; i++)
        {
            // These names are already full, so they go straight to the queue. The private Enqueue
            // would put the folder in front a second time, and could also roll a random failure.
            requests[i] = queue.Enqueue(names[i], loadCost: 0, cache: true);
            requests[i].typeOverride = typeof(T);
        }
        return requests;
    }
}
