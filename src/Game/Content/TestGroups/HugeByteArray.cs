/*
 * Wraps bytes; new() gives an empty array, but default leaves it null.
 */
namespace Game;

public struct HugeByteArray()
{
    public byte[] array = [];
}
