/*
 * Names queue items; ListLengthsRule expects settings up to StuntFailed.
 */
namespace Game;

public enum GameplayUiQueueItemType { None, OldRewardQueueItem, NearMissPoints, StuntPoints, Stars, StuntFailed }
