namespace Varnel.Base;

/// <summary>Leads the program from its first frame to the menu. Here are the switches that the loader asks for, too.</summary>
/// <remarks>
/// Steps (in App): notes how long each step takes, opens the debug window for three fingers, and counts errors.<br/>
/// </remarks>
public abstract partial class LoadingBase : Component
{
    /// <summary>The start does at once what it can do without giving up the frame.</summary>
    public static bool fastStartup { get; set; }
    /// <summary>Off, the program's own files take the place of all bundles.</summary>
    public static bool useAssetBundles { get; set; } = true;
}
