/*
 * Turns one name and its number from a promo code into a typed reward, or into null if either is
 * not understood.
 */
namespace Game;

public enum PromoRewardType { None = 0, Coins, Diamonds, SetProgress, ResetProgress }

public sealed record PromoReward(PromoRewardType rewardType, double rewardValue)
{
    public bool isDestructive => rewardType is PromoRewardType.SetProgress or PromoRewardType.ResetProgress;

    /// <summary>The number is written the same way in all countries.</summary>
    public static PromoReward? tryParse(string name, string number)
    {
        // The match is exact: "Coins" ends as None, and so as null.
        PromoRewardType type = name switch
        {
            "coins" => PromoRewardType.Coins,
            "diamonds" => PromoRewardType.Diamonds,
            "setProgress" => PromoRewardType.SetProgress,
            "resetProgress" => PromoRewardType.ResetProgress,
            _ => PromoRewardType.None,
        };
        // "NaN" and "Infinity" parse as doubles, so IsFinite has to refuse them; negative numbers
        // and 0 pass.
        bool isNumber = double.TryParse(number, CultureInfo.InvariantCulture, out double value) && double.IsFinite(value);
        return isNumber && type != PromoRewardType.None ? new PromoReward(type, value) : null;
    }
}
