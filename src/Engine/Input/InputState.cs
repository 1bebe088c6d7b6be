namespace Engine;

/// <summary>What a device tells for one frame.</summary>
public sealed class InputState
{
    public Vector2 MousePosition;
    /// <summary>Left, right and middle button.</summary>
    public readonly bool[] Buttons = new bool[3];
    public float Wheel;
    /// <summary>Keys held now.</summary>
    public readonly bool[] Held = new bool[(int)Key.Count];
    /// <summary>Keys pressed since the last frame, also when they are up again.</summary>
    public readonly bool[] Pressed = new bool[(int)Key.Count];
    public readonly List<Touch> Touches = [];
    public string Typed = "";
}
