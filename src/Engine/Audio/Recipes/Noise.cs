/*
 * A xorshift generator that gives samples from −1 to 1 and ignores the pitch.
 */
namespace Engine;

/// <summary>All frequencies alike.</summary>
internal sealed class Noise(uint seed) : Oscillator
{
    /// <summary>
    /// The lowest bit is set because a state of 0 would stay 0.
    /// </summary>
    private uint state = seed * 2654435761u | 1;

    public override float Next(float pitch)
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return (int)state / 2147483648f;
    }
}
