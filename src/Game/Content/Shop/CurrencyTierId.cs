/*
 * Links chest rewards to CurrencyTier entries; None is 0, so real tiers start at 1.
 */
namespace Game;

public enum CurrencyTierId { None, Tier_1, Tier_2, Tier_3, COUNT }
