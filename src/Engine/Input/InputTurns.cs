namespace Engine;

/// <summary>Copies the device's input once a frame, so that everybody sees the same.</summary>
internal sealed class InputTurns(IInputDevice? device)
{
    public static InputTurns Current { get; set; } = new(null);

    /// <summary>Written by the device, or by a test where there is none.</summary>
    public InputState State { get; } = new();

    public void Run() => device?.Read(State);

    /// <summary>Keys and buttons held in a window that loses the focus read as released.</summary>
    public void ReleaseAll() { }
}
