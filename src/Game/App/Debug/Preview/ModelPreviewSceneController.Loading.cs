/*
 * Loads the pending templates and puts copies of them under previewHolder. Each pass of
 * LoadTemplates may start one load and finish one, until neither is possible or the time or pass
 * limit is reached; later calls go on from nextPendingIndex. Loads run side by side but are
 * finished in the order of their start. The copies have their game components disabled, and their
 * coins share one material, which AnimateCoins drives.
 */
namespace Game;

// The templates come a few at a time, in the order in which they stand.
public sealed partial class ModelPreviewSceneController
{
    private const int LoadsAtOnce = 5, PassesAtOnce = 100;
    private const double SecondsAtOnce = 0.02;
    private const float CoinAnimationLength = 1.075f;

    private static readonly int AnimationElapsedId = Shader.Id("_AnimationElapsed");

    private readonly List<TemplateInfo> loadingTemplates = new(LoadsAtOnce);
    private List<TemplateInfo>? pendingTemplates;
    private int nextPendingIndex;
    /// <summary>Shared by all coins.</summary>
    private Material? CoinMaterial;
    private float CoinMaterialAnimationElapsed;

    private void LoadTemplates()
    {
        if (pendingTemplates is null) return;
        // Both steps run in every pass because of the single |. The time is checked after a pass,
        // so even a slow one makes progress. With 12 templates and no load done yet, five passes
        // start five loads and the sixth ends the call.
        double start = Time.Precise;
        // The passes end once nothing more can be done: what is asked for here begins to load when the frame is over.
        for (int pass = 0; pass < PassesAtOnce; pass++)
            if (!(StartNextTemplateLoad() | FinishNextTemplateLoad()) || Time.Precise - start >= SecondsAtOnce) return;
    }

    private bool StartNextTemplateLoad()
    {
        if (previewHolder == null || nextPendingIndex >= pendingTemplates!.Count || loadingTemplates.Count >= LoadsAtOnce) return false;
        TemplateInfo next = pendingTemplates[nextPendingIndex++];
        next.AsyncLoad = ResLoadBase.LoadBundleAssetAsync(next.Path, ".prefab", bundleIndex: 0, 1);
        loadingTemplates.Add(next);
        return true;
    }

    private bool FinishNextTemplateLoad()
    {
        // Only the oldest load is looked at; a later one that is done sooner waits its turn.
        if (loadingTemplates is not [{ AsyncLoad: { IsDone: true } load } oldest, ..]) return false;
        loadingTemplates.RemoveAt(0);
        oldest.AsyncLoad = null;
        // A load without a result is left out, and the queue moves on.
        if (load.AssetTransform.Live() is { } template) InstantiatePreviewTemplate(oldest, template);
        // The first finished load selects template 0, unless the slider has chosen one before.
        if (selectedTemplate is null) SliderValueChanged(0);
        return true;
    }

    /// <summary>A template is only looked at: nothing in it hits, pays or waits for a runner.</summary>
    private void InstantiatePreviewTemplate(TemplateInfo info, Node template)
    {
        Node shown = info.Instance = template.Copy(previewHolder);
        (shown.Position, shown.Rotation) = (info.InstantiatePos, Quaternion.Identity);
        SwitchOff<LaneObject>(shown);
        SwitchOff<LevelTrigger>(shown);
        SwitchOff<AutopilotController>(shown);
        SwitchOff<MissionObject>(shown);
        SwitchOff<TempObject>(shown);
        SwitchOff<EffectPlayer>(shown);
        foreach (Collectable collectable in SwitchOff<Collectable>(shown))
        {
            if (collectable.CollectableType != LaneObjectType.Collectable_Coin) continue;
            // A coin must have its renderer on its first child, or this throws.
            MeshRenderer coin = collectable.Node.Child(0).Get<MeshRenderer>()!;
            if (CoinMaterial == null) CoinMaterial = ResLoadBase.InstantiateMaterial(coin.SharedMaterial!);
            coin.SharedMaterial = CoinMaterial;
        }
    }

    /// <summary>
    /// Returns what it disabled, so that the caller can go on with those components without a
    /// second search.
    /// </summary>
    private static List<T> SwitchOff<T>(Node shown) where T : Component
    {
        List<T> found = [];
        shown.GetAllBelow(found);
        foreach (T component in found) component.Enabled = false;
        return found;
    }

    private void AnimateCoins()
    {
        if (CoinMaterial == null) return;
        // The remainder carries over the wrap, so the animation does not jerk: 1.07 + 0.016 gives
        // 0.011, not 0.
        CoinMaterialAnimationElapsed = (CoinMaterialAnimationElapsed + Time.Delta) % CoinAnimationLength;
        CoinMaterial.Set(AnimationElapsedId, CoinMaterialAnimationElapsed);
    }
}
