/*
 * Keeps one bit per automatic placement in a single int, set by the mark method and read by the
 * query, so a new instance starts with none shown.
 */
namespace Game;

/// <summary>Which offers have come up by themselves since the session began.</summary>
public sealed class SessionStatistics
{
    private int shown;

    /// <summary>
    /// A placement that is not automatic counts as already shown, and marking it changes nothing.
    /// </summary>
    public bool WasAutoOfferShown(IAPPlacement placement) => !IsAutomatic(placement) || (shown & 1 << (int)placement) != 0;

    public void MarkAutoOfferShown(IAPPlacement placement)
    {
        if (IsAutomatic(placement)) shown |= 1 << (int)placement;
    }

    private static bool IsAutomatic(IAPPlacement placement) => placement is IAPPlacement.ContinueWithAd_Autom
        or IAPPlacement.SingleRunBonusCharAd_Autom or IAPPlacement.CharactersScrolledThrough;
}
