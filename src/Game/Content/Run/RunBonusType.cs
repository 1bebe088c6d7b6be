/*
 * Tells which bonus a RunBonus describes; its values and conditions stand in that struct.
 */
namespace Game;

public enum RunBonusType : byte
{
    None = 0,
    Coins = 1,
    MagnetDuration = 2,
    HighJumpDuration = 3,
    Attack = 4,
    EnergyGain = 5,
    StuntScore = 6,
    DoubleCoinsDuration = 7,
    FirstPersonDuration = 8,
    SuperPowers = 9,
}
