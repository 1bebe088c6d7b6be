/*
 * Lists prices and scores by stunt. FindStuntLevels searches by StuntType, so the order is free
 * and the first of duplicates counts.
 */
namespace Game;

public sealed class StuntPrices
{
    public CharacterStuntLevel[] stuntLevels = [];
}
