namespace Game;

/// <summary>
/// What a promo code is worth, from the server's text: "coins=500,diamonds=3". What makes no sense in it is left out. Nothing in the
/// game reads it yet.
/// </summary>
public sealed class PromoRewardList(int claimsAvailable)
{
    public List<PromoReward> listRewards { get; } = [];
    public int claimsAvailable { get; } = claimsAvailable;

    /// <summary>Some of the rewards replace the player's progress.</summary>
    public bool containsDestructiveRewards => listRewards.Exists(reward => reward.isDestructive);

    public static PromoRewardList parseRewardList(string text, int claimsAvailable)
    {
        PromoRewardList list = new(claimsAvailable);
        foreach (string entry in text.Split(',', StringSplitOptions.RemoveEmptyEntries))
            if (entry.Split('=', StringSplitOptions.RemoveEmptyEntries) is [var name, var number]
                && PromoReward.tryParse(name, number) is { } reward) list.listRewards.Add(reward);
        return list;
    }
}
