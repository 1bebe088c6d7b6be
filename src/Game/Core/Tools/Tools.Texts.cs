namespace Varnel.Base;

public static partial class Tools
{
    private static readonly string[] ByteUnits = ["B", "KB", "MB", "GB", "TB", "PB"];

    /// <summary>"2.0MB".</summary>
    public static string bytesToHumanReadable(long bytes, int decimals)
    {
        double size = bytes;
        int unit = 0;
        for (; size >= 1024 && unit < ByteUnits.Length - 1; unit++) size /= 1024;
        return ByteOrderUtil.FloatToFixed((float)size, decimals) + ByteUnits[unit];
    }

    /// <summary>"1 234 567". A text that has blanks already stays as it is.</summary>
    public static string addNumberSpacing(string number)
    {
        if (number.Length < 3 || number.Contains(' ')) return number;
        int first = number[0] == '-' ? 1 : 0;
        for (int at = number.Length - 3; at > first; at -= 3) number = number.Insert(at, " ");
        return number;
    }

    /// <summary>The width of a label in the debug interface, to be asked only while that is drawn.</summary>
    public static int GUItextWidth(string text) => (int)Gui.TextWidth(text);
}
