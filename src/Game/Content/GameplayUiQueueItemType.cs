/*
 * Numbers the kinds of notice. Their settings stand at the same number, None included, so
 * queueSettings needs six entries.
 */
namespace Game;

public enum GameplayUiQueueItemType : byte { None, OldRewardQueueItem, NearMissPoints, StuntPoints, Stars, StuntFailed }
