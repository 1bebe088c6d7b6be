/*
 * Numbers the lanes -1, 0 and 1, so an unset field means Middle.
 */
namespace Game;

public enum Lane : sbyte
{
    Left = -1, Middle, Right,
}
