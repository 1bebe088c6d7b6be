namespace Game;

/// <summary>A row of a leaderboard.</summary>
public sealed class LeaderboardRowTemplate : Component
{
    public Image Bg = null!;
    public Image CoinImg = null!;
    public UiText RowNumberText = null!;
    public Image UserAvatarImage = null!;
    public UiText UserNameText = null!;
    public UiText UserScoreText = null!;
    public UiText RewardAmountText = null!;
    public Image RewardImage = null!;

    public int UserScore { get; set; }
    /// <summary>Whether this is the player's own row.</summary>
    public bool player { get; set; }
}
