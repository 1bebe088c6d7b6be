/*
 * Carries the text and name colour of a notice queued as NearMissPoints.
 */
namespace Game;

public sealed class NearMissQueueItem() : RewardQueueItem(GameplayUiQueueItemType.NearMissPoints)
{
    public Color32 nameTextColor { get; set; }
    public string scoreText { get; set; } = "";
}
