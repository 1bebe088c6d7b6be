/*
 * Holds 128 bits as two halves, the high one written first; TryParse reads back what ToString
 * writes.
 */
namespace Engine;

/// <summary>The version of a bundle: a hash of its bytes.</summary>
public readonly record struct Hash128(ulong High, ulong Low)
{
    /// <summary>32 hexadecimal digits.</summary>
    public override string ToString() =>
        High.ToString("x16", CultureInfo.InvariantCulture) + Low.ToString("x16", CultureInfo.InvariantCulture);

    public static bool TryParse(string text, out Hash128 hash)
    {
        hash = default;
        // The length is checked first, since the slices below would throw on shorter text.
        // Upper-case digits are accepted too.
        if (text.Length != 32
            || !ulong.TryParse(text.AsSpan(0, 16), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out ulong high)
            || !ulong.TryParse(text.AsSpan(16), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out ulong low)) return false;
        hash = new Hash128(high, low);
        return true;
    }
}
