/*
 * Lists the kinds of run bonus in one byte; the values count up without a gap, so a new one placed
 * just before SuperPowers would share its 9.
 */
namespace Game;

public enum RunBonusType : byte
{
    None = 0, Coins, MagnetDuration, HighJumpDuration, Attack, EnergyGain, StuntScore, DoubleCoinsDuration, FirstPersonDuration,
    SuperPowers = 9,
}
