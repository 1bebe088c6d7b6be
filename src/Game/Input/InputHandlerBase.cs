namespace Varnel.Input;

/// <summary>Follows the touches and clicks of the player.</summary>
public abstract partial class InputHandlerBase : Component
{
    public int layerMask;
    public float mousePinchSensitivity = 150;

    /// <summary>Above 0, new presses are refused for that many frames.</summary>
    public int inputUsedForFrame { get; set; }
    /// <summary>Pointer events of this frame; 0 after all updates.</summary>
    public int touchCount { get; set; }
    public int screenWidth { get; set; }
    public int screenHeight { get; set; }
    public float ScreenDotsPerCentimeter { get; set; }

    public static float GetTime() => NotYet.Answer(0f);
    public Vector2 PixelsToCentimeters(Vector2 pixels) => NotYet.Answer<Vector2>(default);
    public void clearGesture() => NotYet.Say();
    public int TryClickInputListener(Vector3 position, ID id, string arg) => NotYet.Answer(0);
    public void IgnoreAllCurrentTouches() => NotYet.Say();
    public void Warmup() => NotYet.Say();
    public void SetScreenResolution(int width, int height) => NotYet.Say();
}
