namespace Engine;

/// <summary>Copies the device's input once a frame, so that everybody sees the same.</summary>
internal sealed class InputTurns(IInputDevice? device)
{
    private readonly Switch[] keys = new Switch[(int)Key.Count];
    private readonly bool[] strikes = new bool[(int)Key.Count];
    private readonly List<Touch> touches = [];
    private readonly ThreeFingers threeFingers = new();
    private Switch button;

    public static InputTurns Current { get; set; } = new(null);

    /// <summary>Written by the device, or by a test where there is none.</summary>
    public InputState State { get; } = new();

    public Mouse Mouse { get; private set; }
    public string Typed { get; private set; } = "";
    public IReadOnlyList<Touch> Touches => touches;

    public Switch this[Key key] => keys[(int)key];

    /// <summary>The key was pressed, or has been held so long that it repeats.</summary>
    public bool Strikes(Key key) => strikes[(int)key];

    public void Run()
    {
        device?.Read(State);
        for (int i = 0; i < keys.Length; i++)
        {
            keys[i].Advance(State.Pressed[i], State.Held[i]);
            strikes[i] = keys[i].Down || keys[i].Held && State.Repeated[i];
        }
        button.Advance(State.Clicked, State.Buttons[0]);
        Mouse = new Mouse(State.MousePosition, button.Down, button.Held, button.Up, State.Wheel);
        Typed = State.Typed;
        touches.Clear();
        touches.AddRange(State.Touches);
        threeFingers.Add(touches, this[Key.Control].Held && this[Key.F1].Held, Mouse.Position);
        State.EndFrame();
    }

    /// <summary>Keys and buttons held in a window that loses the focus read as released.</summary>
    public void ReleaseAll()
    {
        for (int i = 0; i < keys.Length; i++) keys[i].Release();
        button.Release();
    }
}
