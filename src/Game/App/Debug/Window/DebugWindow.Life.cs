/*
 * Runs the window's frame work in a fixed order: the finger gesture, the frame step countdown,
 * then at most one queued call. Closing only hides the window while a Main exists, and otherwise
 * destroys it.
 */
namespace Game;

public sealed partial class DebugWindow
{
    public void close()
    {
        showGUI = false;
        if (Main.instance != null) return;
        // The start waits for its window to go.
        instance = null;
        Tools.Destroy(this);
    }

    protected override void OnCreate()
    {
        instance = this;
        backgroundTexture.Pixels = [new Color32(102, 102, 102, 102)];
    }

    protected override void OnStart() => populateInGame();

    protected override void OnFrame()
    {
        // Read before FollowFingers, so that an opening in this same frame is noticed below.
        bool wasShown = showGUI;
        FollowFingers();
        if (frameStepCountdown > 0 && --frameStepCountdown == 0) Time.Scale = wantedTimeScale = 0;
        if (showGUI && !wasShown) wantedTimeScale = Time.Scale;
        if (onePerFrameCallList.Count == 0) return;
        Action next = onePerFrameCallList[0];
        // Taken out before it runs, so a call that throws is not tried again.
        onePerFrameCallList.RemoveAt(0);
        next();
    }
}
