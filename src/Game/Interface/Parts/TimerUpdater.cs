/*
 * Counts down in a text, from a function if one was handed over, otherwise from an end saved in
 * the user data. Enabling shows the time at once; after that the frames use up the interval, and
 * Show works out the seconds left anew each time.
 */
namespace Game;

/// <summary>Shows the time that is left until a saved moment.</summary>
public sealed class TimerUpdater : Component
{
    public UiText textToUpdate = null!;
    /// <summary>Where the end is saved.</summary>
    public SaveItemId timerSaveValue;
    /// <summary>Seconds of real time.</summary>
    public float updateInterval = 1;
    public DateTimeType dateTimeType;
    public TimeDisplayFormat timeDisplayFormat;

    private Func<int>? external;
    private float untilUpdate;
    private int? shown;

    /// <summary>From now on the function tells the seconds that are left.</summary>
    public void SetExternalTimerPasser(Func<int>? secondsLeft)
    {
        if (secondsLeft is null) return;
        external = secondsLeft;
        shown = null;
        Show();
    }

    protected override void OnEnable()
    {
        untilUpdate = updateInterval;
        Show();
    }

    protected override void OnFrame()
    {
        untilUpdate -= MainBase.unscaledDeltaTime;
        if (untilUpdate > 0) return;
        untilUpdate = updateInterval;
        Show();
    }

    private void Show()
    {
        // The subtraction binds before ??, so a function's result is taken as seconds left, not as
        // an end. A saved end of 1000 gives 60 at 940; at 1010 the -10 becomes 0.
        int left = Math.Max(external?.Invoke() ?? SavedEnd() - Now, 0);
        // The text is built only when the number changes; null in shown lets even a first 0
        // through.
        if (left == shown) return;
        shown = left;
        textToUpdate.Text = timeDisplayFormat switch
        {
            TimeDisplayFormat.MinutesSecondsFormat => Tools.returnTimeInMinutesSecondsFormat(left),
            TimeDisplayFormat.HoursMinutesSecondsFormat => Tools.returnTimeInHoursMinutesSecondsFormat(left),
            _ => Tools.returnTimeInDaysHoursMinutesSecondsFormat(left),
        };
    }

    private int Now => dateTimeType == DateTimeType.DateTime_Now ? MainBase.SecondsSinceEpochNow : MainBase.SecondsSinceEpoch;

    private int SavedEnd() => MainBase.UserDataInstance?.getInt(timerSaveValue) ?? 0;
}
