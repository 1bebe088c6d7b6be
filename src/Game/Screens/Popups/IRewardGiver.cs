namespace Game;

/// <summary>A panel that tells of rewards in popups, and goes on when the player has closed one.</summary>
public interface IRewardGiver
{
    void RewardPopupClosed();
}
