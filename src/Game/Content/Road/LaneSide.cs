/*
 * Numbers the sides -1, 0 and 1, so negating a value swaps left and right.
 */
namespace Game;

public enum LaneSide : sbyte
{
    Left = -1, Middle, Right,
}
