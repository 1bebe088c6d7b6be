namespace Varnel.Base;

/// <summary>Loads what bundles hold. Everything static works before the loader itself stands in a scene.</summary>
/// <remarks>
/// Bundles: opens the bundles at the start.<br/>
/// Assets: single assets by their path, at once or in their turn.<br/>
/// Folders: all assets of a folder.<br/>
/// Scenes: scenes by name.<br/>
/// Overrides: data assets that the server replaces.<br/>
/// </remarks>
public abstract partial class ResLoadBase : Component
{
    /// <summary>Seconds of each frame for the loader's own jobs.</summary>
    private const float JobBudget = 0.005f;

    protected static ResLoadBase? _instance { get; private set; }

    public GlobalTypeInfoAsset globalTypeInfoAsset = null!;
    /// <summary>The tuning in use: the server or a test group may have replaced it.</summary>
    public GeneralConfigsAsset GeneralConfigs = null!;
    public SaveValueLimitsAsset saveValueLimitsAsset = null!;

    /// <summary>The tuning as delivered, or as the server has sent it, while a test group's is in use.</summary>
    public GeneralConfigsAsset? GeneralConfigsOriginal { get; set; }

    public JobQueue myJobQueue { get; } = new();

    /// <summary>Takes what has been loaded, and uses it. Comes before all other work of a frame.</summary>
    public void FirstUpdate()
    {
        asyncLoadQueue?.PollCompletions();
        myJobQueue.Run(JobBudget);
    }

    /// <summary>Begins what was asked for during the frame.</summary>
    public void LastLateUpdate() => asyncLoadQueue?.StartPendingLoads();

    public void ClearCaches() => asyncLoadQueue?.ClearCache();

    /// <summary>Whether the next load is to fail, to see how the game copes.</summary>
    public static bool RandomlyFailLoad() => _instance.Live()?.ShouldRandomlyFailLoad() == true;

    /// <summary>Hands the configuration's values to the objects that hold them while the game runs.</summary>
    public abstract void ApplyGeneralConfigValues();

    protected virtual bool ShouldRandomlyFailLoad() => false;
    protected virtual void OnAssetOverridden(string fieldName, string reason) { }

    protected override void OnCreate() => _instance = this;
}
