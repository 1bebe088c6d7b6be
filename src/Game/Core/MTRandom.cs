namespace Varnel.Base;

/// <summary>The Mersenne Twister MT19937, whose numbers are the same for the same seed everywhere.</summary>
public sealed class MTRandom
{
    private const int Size = 624;
    private const int Shift = 397;
    private const uint Twist = 0x9908B0DF;

    private readonly uint[] words = new uint[Size];
    private int position = Size;

    public MTRandom(uint seed = 5489)
    {
        words[0] = seed;
        for (uint i = 1; i < Size; i++) words[i] = 1812433253 * (words[i - 1] ^ words[i - 1] >> 30) + i;
    }

    public uint NextUInt()
    {
        if (position == Size) Refill();
        uint y = words[position++];
        y ^= y >> 11;
        y ^= y << 7 & 0x9D2C5680;
        y ^= y << 15 & 0xEFC60000;
        return y ^ y >> 18;
    }

    /// <summary>Draws from the smaller to the larger bound, both included.</summary>
    public int RangeInclusive(int a, int b) =>
        unchecked((int)((uint)Math.Min(a, b) + UpTo((uint)Math.Max(a, b) - (uint)Math.Min(a, b))));

    /// <summary>Draws until a number fits, so that all are equally likely. A span of 0 still takes one number.</summary>
    private uint UpTo(uint span)
    {
        uint mask = (uint)((1UL << 32 - BitOperations.LeadingZeroCount(span)) - 1);
        uint drawn;
        do drawn = NextUInt() & mask;
        while (drawn > span);
        return drawn;
    }

    private void Refill()
    {
        for (int i = 0; i < Size; i++)
        {
            uint y = words[i] & 0x80000000 | words[(i + 1) % Size] & 0x7FFFFFFF;
            words[i] = words[(i + Shift) % Size] ^ y >> 1 ^ ((y & 1) != 0 ? Twist : 0);
        }
        position = 0;
    }

    // Nothing in the game calls these yet.
    /// <inheritdoc cref="RangeInclusive(int, int)"/>
    public uint RangeInclusive(uint a, uint b) => Math.Min(a, b) + UpTo(Math.Max(a, b) - Math.Min(a, b));

    public (uint[] Words, int Position) GetState() => ([.. words], position);

    public void SetState((uint[] Words, int Position) state)
    {
        state.Words.CopyTo(words, 0);
        position = state.Position;
    }
}
