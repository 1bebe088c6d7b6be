namespace Engine;

internal sealed partial class GuiPass
{
    /// <summary>In pixels: a press that goes farther scrolls what is around the control.</summary>
    private const float DragThreshold = 12;

    private Vector2 mouse, lastMouse, pressedAt;
    private Mouse input;
    private long pressed;
    private bool pressYields;
    private long focus;
    private bool focusSeen;
    private TextCaret caret;

    private void BeginInput()
    {
        input = Input.Mouse;
        lastMouse = mouse;
        // The mouse counts from the lower left, the debug interface from the upper left.
        mouse = new Vector2(input.Position.X, Screen.Height - input.Position.Y);
        if (input.Down)
        {
            pressed = 0;
            pressedAt = mouse;
        }
        focusSeen = false;
        // Which scroll view the wheel moves is known when all have ended, so it moves in the next pass.
        wheelTaker = nextWheelTaker;
        nextWheelTaker = 0;
    }

    private void EndInput()
    {
        if (!focusSeen || input.Down && pressed != focus) focus = 0;
        if (input.Up) pressed = 0;
        wheel = input.Wheel;
    }

    /// <summary>The first control under a press takes it. One that yields gives it up when the press becomes a drag.</summary>
    private void TakePress(long control, bool over, bool yields)
    {
        if (!input.Down || pressed != 0 || !over) return;
        pressed = control;
        pressYields = yields;
    }

    private bool IsClicked(long control, bool over) => input.Up && over && pressed == control;
}
