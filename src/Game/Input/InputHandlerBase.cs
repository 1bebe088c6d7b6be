namespace Varnel.Input;

/// <summary>Follows the touches and clicks of the player. Its turn comes before all who read them.</summary>
[Order(frame: -900, late: -190)]
public abstract partial class InputHandlerBase : Component
{
    /// <summary>What touches can find in the scene.</summary>
    public int layerMask;
    public float mousePinchSensitivity = 150;

    /// <summary>Above 0, new presses are refused for that many frames.</summary>
    public int inputUsedForFrame { get; set; }
    /// <summary>Pointer events of this frame; 0 after all updates.</summary>
    public int touchCount { get; set; }
    public int screenWidth { get; set; }
    public int screenHeight { get; set; }
    public float ScreenDotsPerCentimeter { get; set; }
    public TouchStateTable dragList { get; } = new(2);

    public float GetTime() => (float)Time.RealNow;
    public Vector2 PixelsToCentimeters(Vector2 pixels) => NotYet.Answer<Vector2>(default);
    public void clearGesture() => NotYet.Say();
    /// <summary>Clicks there and answers 0 when a listener with that action and argument has heard it.</summary>
    public int TryClickInputListener(Vector3 position, ID id, string? arg) => NotYet.Answer(0);
    /// <summary>Clicks there, unless too many fingers are down.</summary>
    public SwipeTouchRecord? TryClickScreenPosition(Vector3 position) => NotYet.Answer<SwipeTouchRecord?>(null);
    public void IgnoreAllCurrentTouches() => NotYet.Say();
    public void Warmup() => NotYet.Say();
    public void SetScreenResolution(int width, int height) => NotYet.Say();
}
