namespace Engine;

/// <summary>What line breaking must know of characters.</summary>
internal static class Scripts
{
    private const string NeverFirst = "、。，．！？：；）】》」』〉〕〗”’…—～·ー々％,.!?:;)]}%»";
    private const string NeverLast = "（【《「『〈〔〖“‘([{«$¥￥";

    /// <summary>Chinese, Japanese and Korean signs, which are as wide as high and need no blanks between words.</summary>
    public static bool IsWide(int code) => code is >= 0x1100 and <= 0x115F or >= 0x2E80 and <= 0xA4CF or >= 0xAC00 and <= 0xD7A3
        or >= 0xF900 and <= 0xFAFF or >= 0xFE30 and <= 0xFE4F or >= 0xFF00 and <= 0xFF60 or >= 0xFFE0 and <= 0xFFE6
        or >= 0x20000 and <= 0x3FFFD;

    /// <summary>Whether a line may end between two characters.</summary>
    public static bool MayBreak(int before, int after)
    {
        if (after is ' ' or '\n') return false;
        if (before is ' ' or '\t' or 0x200B) return true;
        if (Holds(NeverFirst, after) || Holds(NeverLast, before)) return false;
        return before is '-' or 0x2013 && after is not (>= '0' and <= '9') || IsWide(before) || IsWide(after);
    }

    private static bool Holds(string signs, int code) => code <= char.MaxValue && signs.Contains((char)code);
}
