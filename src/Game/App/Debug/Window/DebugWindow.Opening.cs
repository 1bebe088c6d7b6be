/*
 * Counts the fingers whenever OnFrame calls FollowFingers, and switches showGUI. Opening needs the
 * gesture for five frames in a row, closing needs it for one, and both start the cooldown. The
 * cooldown runs down only while fewer than three touches are reported, so fingers left lying do
 * not switch the window again.
 */
namespace Game;

// Three fingers in the middle of the picture open the window and close it again.
public sealed partial class DebugWindow
{
    private const int FingersNeeded = 3, FramesNeeded = 5;
    private const float Margin = 0.1f, Cooldown = 0.5f;

    private readonly List<int> counted = [];
    private int showGUICounter;

    private void FollowFingers()
    {
        if (!Engine.Input.HasTouch) return;
        // One long frame is not to end the cooldown.
        if (Engine.Input.Touches.Count < FingersNeeded) toggleCooldown = MathF.Max(toggleCooldown - MathF.Min(Time.UnscaledDelta, 1), 0);
        bool held = toggleCooldown <= 0 && countGestureTouches() >= FingersNeeded;
        // A frame without the gesture starts the count anew; held frames 1 to 4 return below, and
        // the fifth opens.
        if (!held || showGUI) showGUICounter = 0;
        if (!held) return;
        if (showGUI) close();
        else if (++showGUICounter < FramesNeeded) return;
        else
        {
            showGUICounter = 0;
            showGUI = true;
        }
        toggleCooldown = Cooldown;
    }

    private int countGestureTouches()
    {
        Vector2 size = new(Screen.Width, Screen.Height);
        // A screen of 1000 by 500 leaves 100 to 900 across and 50 to 450 down.
        Rect area = Rect.Between(size * Margin, size * (1 - Margin));
        counted.Clear();
        foreach (Touch touch in Engine.Input.Touches)
            if (touch.Phase is not (TouchPhase.Ended or TouchPhase.Cancelled) && area.Contains(touch.Position)
                && !counted.Contains(touch.Id))
                counted.Add(touch.Id);
        return counted.Count;
    }
}
