/*
 * Gives the loading code one shared component, reached through the static instance that OnCreate
 * sets. Its methods only call NotYet, so they keep no state and transparentLoadingScreenVisible
 * stays false.
 */
namespace Varnel.Base;

/// <summary>What the player sees while the game loads.</summary>
public sealed class LoadingScreenBase : Component
{
    public static LoadingScreenBase? instance { get; private set; }

    public bool transparentLoadingScreenVisible { get; private set; }

    public void ShowScreenDarkenImmediate(bool show, Color? color = null) => NotYet.Say();
    public void ShowScreenDarken(bool show, Color color, float seconds) => NotYet.Say();
    public void SetTransparentLoadingScreenVisible(bool visible, LoadingScreenReason reason) => NotYet.Say();
    public void AsyncLoadStuck(BundleLoadRequest request) => NotYet.Say();
    public void StuckAsyncLoadFinished(BundleLoadRequest request) => NotYet.Say();
    public void ShowLocalizedLogo() => NotYet.Say();

    /// <summary>
    /// The component created last is the one that callers reach.
    /// </summary>
    protected override void OnCreate() => instance = this;
}
