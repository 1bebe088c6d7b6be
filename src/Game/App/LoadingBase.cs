namespace Varnel.Base;

/// <summary>Leads the program from its first frame to the menu.</summary>
public abstract partial class LoadingBase : Component
{
    public static LoadingBase? instance { get; private set; }

    /// <summary>Do at once what can be done without giving up the frame.</summary>
    public static bool fastStartup { get; set; }
    public static bool useAssetBundles { get; set; } = true;

    public int AutomationTestCaseMin;
    public int AutomationTestCaseMax;

    protected override void OnCreate() => instance = this;
}
