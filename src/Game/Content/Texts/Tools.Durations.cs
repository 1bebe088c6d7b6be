using Game;

namespace Varnel.Base;

// How long something still takes, in the player's language.
public static partial class Tools
{
    /// <summary>"2m 5s"; whole days are left out.</summary>
    public static string returnTimeInMinutesSecondsFormat(int seconds) =>
        Counted(seconds / 3600 % 24 * 60 + seconds / 60 % 60, TextId.txt_minutes_short) + " "
            + Counted(seconds % 60, TextId.txt_seconds_short);

    /// <summary>"2h 5m", "5m" or, below a minute, "59s".</summary>
    public static string returnTimeInHoursMinutesSecondsFormat(int seconds, bool spaceBeforeSeconds = false)
    {
        int hours = seconds / 3600, minutes = seconds / 60 % 60;
        string text = hours >= 1 ? Counted(hours, TextId.txt_hours_short) + " " : "";
        if (minutes > 0) text += Counted(minutes, TextId.txt_minutes_short);
        return text.Length > 0 ? text
            : ByteOrderUtil.IntToText(seconds % 60) + (spaceBeforeSeconds ? " " : "") + LocalizationTable.Get(TextId.txt_seconds_short);
    }

    /// <summary>"3d 4h"; below a day as with hours.</summary>
    public static string returnTimeInDaysHoursMinutesSecondsFormat(int seconds)
    {
        int days = seconds / 86400, hours = seconds / 3600 % 24;
        if (days < 1) return returnTimeInHoursMinutesSecondsFormat(seconds);
        return Counted(days, TextId.txt_days_short) + " " + (hours > 0 ? Counted(hours, TextId.txt_hours_short) : "");
    }

    /// <summary>The places of these texts are three digits wide.</summary>
    private static string Counted(int value, TextId unit) => ByteOrderUtil.IntToText(Math.Min(value, 999)) + LocalizationTable.Get(unit);
}
