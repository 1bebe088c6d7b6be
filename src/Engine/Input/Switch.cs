namespace Engine;

/// <summary>A key or button as a frame sees it: a press counts as held in its frame, even when it is over by then.</summary>
internal struct Switch
{
    private bool on;
    private bool pressedAgain;
    private bool ignored;

    public bool Down { get; private set; }
    public bool Held { get; private set; }
    public bool Up { get; private set; }

    public void Advance(bool pressed, bool held)
    {
        if (ignored && held && !pressed) held = false;
        else ignored = false;

        if (on)
        {
            // Let go and pressed again since the last frame: one frame tells the release, the next one the press.
            pressedAgain = pressed;
            Down = false;
            Held = on = held && !pressed;
            Up = !Held;
            return;
        }
        Down = Held = pressed || held || pressedAgain;
        pressedAgain = false;
        Up = Down && !held;
        on = held;
    }

    /// <summary>Reads as released until it is pressed anew.</summary>
    public void Release() => ignored = true;
}
