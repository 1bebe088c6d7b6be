/*
 * Gathers the static and instance entry points for assets, prefabs, scenes and materials that live
 * in bundles. Assets are addressed by path, extension and bundle index, scenes by bare name, which
 * GetScenePath turns into a full path for both the blocking and the asynchronous load.
 * Asynchronous asset calls return a request to be polled, prefab calls a job step that may be
 * null.
 */
namespace Varnel.Base;

public abstract partial class ResLoadBase
{
    // A bundle index chooses the folder: 0 for templates, data and sounds, 1 for sprites.
    public static IEnumerator<Wait> LoadBuiltinAssetBundles() => NotYet.Answer(Enumerable.Empty<Wait>().GetEnumerator());
    public void FirstUpdate() => NotYet.Say();
    public void LastLateUpdate() => NotYet.Say();
    public static string GetBundleResourcesPath(int bundleIndex) => NotYet.Answer("");
    public static EngineObject? LoadBundleAsset(string path, string extension, int bundleIndex) => NotYet.Answer<EngineObject?>(null);
    /// <summary>
    /// The result is nullable, so a caller has to cope with a missing asset.
    /// </summary>
    public static T? LoadBundleAsset<T>(string path, string extension, int bundleIndex) where T : EngineObject => NotYet.Answer<T?>(null);
    /// <summary>
    /// A request that starts at 2 is done at once, with no asset; whoever waits for IsDone goes
    /// straight on and must then check asset for null.
    /// </summary>
    public static BundleLoadRequest LoadBundleAssetAsync(string path, string extension, int bundleIndex, byte loadCost) =>
        NotYet.Answer<BundleLoadRequest>(new(path, loadCost) { started = 2 });
    /// <summary>
    /// T only constrains the caller: it is not passed on, and typeOverride stays unset here, so the
    /// request equals that of the overload without a type.
    /// </summary>
    public static BundleLoadRequest LoadBundleAssetAsync<T>(string path, string extension, int bundleIndex, byte loadCost)
        where T : EngineObject => LoadBundleAssetAsync(path, extension, bundleIndex, loadCost);
    /// <summary>
    /// Nothing found is an empty array, which can be looped over without a null check.
    /// </summary>
    public static T[] LoadBundleAssetAll<T>(string folder, string extension, int bundleIndex) where T : EngineObject =>
        NotYet.Answer<T[]>([]);
    /// <summary>
    /// Takes no load cost from the caller; the request is made with a cost of 1.
    /// </summary>
    public static BundleLoadRequest GetSpriteAsync(string path, string extension, int bundleIndex) =>
        NotYet.Answer<BundleLoadRequest>(new(path, 1) { started = 2 });
    public static void LoadBundledScene(string name) => Scenes.Load(GetScenePath(name));
    public static SceneLoad LoadBundledSceneAsync(string name) => Scenes.LoadAsync(GetScenePath(name));
    /// <summary>
    /// Expects a name without folder or extension: "Menu" gives
    /// "Assets/Project_Assets/BundleScenes/Menu.scene".
    /// </summary>
    private static string GetScenePath(string name) => "Assets/Project_Assets/BundleScenes/" + name + ".scene";
    public static string GetPrefabPath(GlobalType type, GlobalTypeInfoAsset? ignored) => NotYet.Answer("");
    /// <summary>
    /// Null can come back in place of a step, so test it before waiting on it.
    /// </summary>
    public JobStep? LoadAndInstantiatePrefabToWorldPosAsync(string path, Node? parent, Vector3 position, Quaternion rotation,
        JobQueue? queue, int bundleIndex, byte loadCost) =>
        NotYet.Answer<JobStep?>(null);
    public JobStep? LoadAndInstantiatePrefabToWorldPosAsync(GlobalType type, Node? parent, Vector3 position, Quaternion rotation,
        JobQueue? queue, int bundleIndex, byte loadCost) =>
        NotYet.Answer<JobStep?>(null);
    public static Material InstantiateMaterial(Material material) => material.Copy();
    /// <summary>
    /// Makes a new material at each call, named after the shader without a space between: "Glow"
    /// becomes "Glow(Manual Instance)".
    /// </summary>
    public static Material InstantiateMaterial(Shader shader) => new(shader) { Name = shader.Name + "(Manual Instance)" };
    public static void ChangeMaterialShaderKeepRenderQueue(Material material, Shader shader) => NotYet.Say();
    /// <summary>A missing asset is nothing to speak of while a menu is loading.</summary>
    public static bool ExpectResourceLoadFail => NotYet.Answer(false);
    public static bool RandomlyFailLoad() => NotYet.Answer(false);
    public void OverrideAsset(string fieldName, short version, byte[] data) => NotYet.Say();
    public void ClearCaches() => NotYet.Say();
}
