namespace Varnel.Base;

/// <summary>Loads what bundles hold.</summary>
public abstract partial class ResLoadBase : Component
{
    public static BundleLoadQueue? asyncLoadQueue { get; set; }

    public GlobalTypeInfoAsset globalTypeInfoAsset = null!;
    /// <summary>The tuning in use: the server or a test group may have replaced it.</summary>
    public GeneralConfigsAsset GeneralConfigs = null!;
    public SaveValueLimitsAsset saveValueLimitsAsset = null!;
    public GeneralConfigsAsset? GeneralConfigsOriginal;
}
