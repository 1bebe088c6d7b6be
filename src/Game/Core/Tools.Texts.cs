namespace Varnel.Base;

public static partial class Tools
{
    private static readonly string[] ByteUnits = ["B", "KB", "MB", "GB", "TB", "PB"];

    /// <summary>"2m 5s"; whole days are left out.</summary>
    public static string returnTimeInMinutesSecondsFormat(int seconds) =>
        Capped(seconds / 3600 % 24 * 60 + seconds / 60 % 60) + "m " + ByteOrderUtil.IntToText(seconds % 60) + "s";

    /// <summary>"2h 5m", "5m" or, below a minute, "59s".</summary>
    public static string returnTimeInHoursMinutesSecondsFormat(int seconds, bool spaceBeforeSeconds = false)
    {
        int hours = seconds / 3600, minutes = seconds / 60 % 60;
        string text = hours >= 1 ? Capped(hours) + "h " : "";
        if (minutes > 0) text += ByteOrderUtil.IntToText(minutes) + "m";
        return text.Length > 0 ? text : ByteOrderUtil.IntToText(seconds % 60) + (spaceBeforeSeconds ? " s" : "s");
    }

    /// <summary>"3d 4h"; below a day as with hours.</summary>
    public static string returnTimeInDaysHoursMinutesSecondsFormat(int seconds)
    {
        int days = seconds / 86400, hours = seconds / 3600 % 24;
        if (days < 1) return returnTimeInHoursMinutesSecondsFormat(seconds);
        return Capped(days) + "d " + (hours > 0 ? ByteOrderUtil.IntToText(hours) + "h" : "");
    }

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

    /// <summary>In the debug interface's label style; only while that is drawn.</summary>
    public static int GUItextWidth(string text) => (int)Gui.TextWidth(text);

    /// <summary>A phone's folder for private files. A desktop has none, and the engine's folder is used.</summary>
    public static string getPersistentDataPath() => "";

    /// <summary>The places of these texts are three digits wide.</summary>
    private static string Capped(int value) => ByteOrderUtil.IntToText(Math.Min(value, 999));
}
