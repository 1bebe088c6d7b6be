/*
 * Adds the game's own work to each frame: once the base has read the clock, the back key is passed
 * on as an event, unless other input has used the frame, and the mission area is checked.
 * SetTimescale changes the speed of time without disturbing a slow motion, unless told to end it.
 */
namespace Game;

public sealed partial class Main
{
    public FakePlayerNames notificationLog { get; } = new();

    public partial void SetTimescale(float scale, bool endSlowMotion)
    {
        if (SlowMotionController.SlowMotionHandle.IsRunning)
        {
            if (!endSlowMotion) return;
            // Stopped first, so that the scale set below has the last word.
            SlowMotionController.StopSlowMotion();
        }
        Time.Scale = scale;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (Input.Down(Key.Escape) && !(InputHandler.instance.Live()?.inputUsedForFrame > 0))
            EventHandler.instance.Live()?.eventReceived(ID.Button_Back, "");
        WatchMissionArea();
    }
}
