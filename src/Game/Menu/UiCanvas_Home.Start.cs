namespace Game;

// What the home screen does for the player on his first visit, and once for each start of the program.
public sealed partial class UiCanvas_Home
{
    /// <summary>The screen has been shown once since the program started.</summary>
    public static bool PanelActivatedOnce { get; set; }
    public static bool LoginCalendarShowed { get; set; }

    internal IEnumerator<Wait> FirstGameStart() => NotYet.Routine();
    internal void FirstShowOfLaunch() => NotYet.Say();
    public void CheckStartUpRewards() => NotYet.Say();
    public void ShowLoginCalendarAutomatically(bool force) => NotYet.Say();
}
