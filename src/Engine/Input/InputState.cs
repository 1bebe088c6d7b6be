namespace Engine;

/// <summary>What a device tells for one frame. Where there is no device a test writes it.</summary>
public sealed class InputState
{
    /// <summary>In pixels of the picture, from its lower left corner; outside it too.</summary>
    public Vector2 MousePosition;
    /// <summary>Left, right and middle button, held now.</summary>
    public readonly bool[] Buttons = new bool[3];
    /// <summary>The left button was pressed since the last frame, also when it is up again.</summary>
    public bool Clicked;
    public float Wheel;
    /// <summary>Keys held now.</summary>
    public readonly bool[] Held = new bool[(int)Key.Count];
    /// <summary>Keys pressed since the last frame, also when they are up again.</summary>
    public readonly bool[] Pressed = new bool[(int)Key.Count];
    /// <summary>Held keys that strike once more, as they do in a text.</summary>
    public readonly bool[] Repeated = new bool[(int)Key.Count];
    public readonly List<Touch> Touches = [];
    public string Typed = "";

    /// <summary>Takes away what belongs to one frame only; held keys stay held and fingers rest where they are.</summary>
    internal void EndFrame()
    {
        Wheel = 0;
        Clicked = false;
        Typed = "";
        Array.Clear(Pressed);
        Array.Clear(Repeated);
        for (int i = Touches.Count - 1; i >= 0; i--)
        {
            if (Touches[i].Phase >= TouchPhase.Ended) Touches.RemoveAt(i);
            else Touches[i] = Touches[i] with { Phase = TouchPhase.Stationary };
        }
    }
}
