namespace Game;

public sealed partial class UiCanvas_PauseMenu : GUIPanel
{
    /// <summary>Listens while the time to the continuation runs.</summary>
    public InputListener SkipTimerRect = null!;
    /// <summary>Seconds of real time.</summary>
    public float AutomaticContinueTime = 3;
    public UiRect PauseLayout = null!;
    public Node ContinueRunTimerText = null!;
    /// <summary>Has the clip "appear_timer".</summary>
    public ClipPlayer ContinueRunTimerAnim = null!;

    public void GiveUp_Clicked() => NotYet.Say();
    public void ForcedAdClosed(AdPlacement placement) => NotYet.Say();
    public void ResetPanel() => NotYet.Say();
}
