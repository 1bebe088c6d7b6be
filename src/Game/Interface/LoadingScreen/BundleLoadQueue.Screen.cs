/*
 * Tells the loading screen, while one lives, when a load gets stuck and when that ends.
 */
namespace Varnel.Base;

public sealed partial class BundleLoadQueue
{
    private static partial void ReportStuck(BundleLoadRequest load)
    {
        // Without a living screen the request stays unmarked.
        if (LoadingScreenBase.instance.Live() is not LoadingScreenBase screen) return;
        load.reportedStuck = true;
        screen.AsyncLoadStuck(load);
    }

    private static partial void ShowStuckEnded(BundleLoadRequest load) => LoadingScreenBase.instance.Live()?.StuckAsyncLoadFinished(load);
}
