namespace Varnel.Base;

public abstract partial class LoadingBase
{
    /// <summary>Do at once what can be done without giving up the frame.</summary>
    public static bool fastStartup { get; set; }
    public static bool useAssetBundles { get; set; } = true;
}
