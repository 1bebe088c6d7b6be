/*
 * Holds delays and durations for notices in the run and for the teleporter's wormhole. The fields
 * without an initial value start at 0 or off.
 */
namespace Game;

public sealed class GameplayUiSettings
{
    public float delayAfterQuickItemChange;
    public float delayBeforeStuntScoreAppear;
    public bool fixedStuntScoreDuration;
    public float stuntScoreScrollDuration;
    /// <summary>
    /// Indexed by the kind itself, with nothing subtracted: NearMissPoints, 2, is entry 2.
    /// FindFault reports a shorter list.
    /// </summary>
    [IndexedBy(typeof(GameplayUiQueueItemType))] public GameplayUiQueue[] queueSettings = [];
    public float teleporter_wormholeAppearDuration = 0.15f;
    public float teleporter_wormholeMinimumDuration = 2;
    public float teleporter_wormholeFadeOutDuration = 0.7f;
}
