/*
 * Separates waits for height changes, for missing distance, for the super hero and for teleports;
 * the values run without a gap from 0 to 8.
 */
namespace Game;

/// <summary>Why the game waits.</summary>
public enum LoadingScreenReason
{
    None = 0, HeightChangePreChangeSite, HeightChangeChangeSiteOngoing, HeightChangeNotEnoughDistance, NotEnoughDistanceAvailable,
    SuperHeroWaitJob = 5, SuperHeroWaitBlocksToActivate, TeleportWaitBlocksToActivateBegin, TeleportWaitBlocksToActivateEnd,
}
