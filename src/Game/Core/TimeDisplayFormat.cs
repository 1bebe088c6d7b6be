namespace Game;

public enum TimeDisplayFormat { MinutesSecondsFormat, HoursMinutesSecondsFormat, DaysHoursMinutesFormat }
