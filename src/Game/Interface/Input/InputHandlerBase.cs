namespace Varnel.Input;

/// <summary>
/// Follows the touches and clicks of the player: the interface is offered them first, then the <see cref="InputActionsBase"/>.
/// The handler's turn comes before that of all who read them.
/// </summary>
[Order(frame: -900, late: -190)]
public abstract partial class InputHandlerBase : Component
{
    private const float LeastDotsPerCentimeter = 10, UsualDotsPerCentimeter = 150;

    private static readonly TouchHandler Ignore = static (_, _) => { };

    /// <summary>What touches can find in the scene.</summary>
    public int layerMask;
    public float mousePinchSensitivity = 150;

    /// <summary>Above 0, new presses are refused for that many frames.</summary>
    public int inputUsedForFrame { get; set; }
    /// <summary>Pointer events of this frame; 0 after all updates.</summary>
    public int touchCount { get; set; }
    public TouchStateTable dragList { get; } = new(2);

    public int screenWidth => Screen.Width;
    public int screenHeight => Screen.Height;
    /// <summary>The picture's size when the program began.</summary>
    public int screenWidthFull { get; private set; } = Screen.Width;
    public int screenHeightFull { get; private set; } = Screen.Height;
    public float screenWidthMultiplier => (float)screenWidth / screenWidthFull;
    public float screenHeightMultiplier => (float)screenHeight / screenHeightFull;

    /// <summary>
    /// How finely the picture is shown, at its first size. The value follows the window, which the player can make larger at any time.
    /// </summary>
    public float ScreenDotsPerCentimeter =>
        Screen.Dpi / screenHeightMultiplier / 2.54f is > LeastDotsPerCentimeter and var dots ? dots : UsualDotsPerCentimeter;

    public float GetTime() => (float)Time.RealNow;

    public Vector2 PixelsToCentimeters(Vector2 pixels) =>
        pixels / new Vector2(screenWidthMultiplier, screenHeightMultiplier) / ScreenDotsPerCentimeter;

    public void clearGesture()
    {
        foreach (SwipeTouchRecord record in dragList.dragList)
            if (record.touchId != TouchStateTable.badFingerId) record.ClearFlag(TouchRecord.Flag_UsedOnGesture);
    }

    /// <summary>The game hears nothing more of the fingers that are down now. The interface still does.</summary>
    public void IgnoreAllCurrentTouches()
    {
        foreach (SwipeTouchRecord record in dragList.dragList)
            if (record.touchId != TouchStateTable.badFingerId) record.clickHandler = Ignore;
    }

    public void SetScreenResolution(int width, int height)
    {
        Screen.SetSize(width, height);
        inputUsedForFrame++;
    }

    /// <summary>A tap that nobody sees, so that the first real one finds everything ready.</summary>
    public void Warmup()
    {
        ProcessTouch(TouchPhase.Began, default, fingerId: 0, time: 0);
        ProcessTouch(TouchPhase.Ended, default, fingerId: 0, time: 0);
        RaycastFromScreen(default);
    }

    protected override void OnFrame()
    {
        // The touches free every record when there is no pointer at all, and the mouse is one.
        PollMouse();
        PollTouches();
    }

    protected override void OnLate()
    {
        if (inputUsedForFrame > 0 && !IsLoading) inputUsedForFrame--;
        touchCount = 0;
    }

    /// <summary>Frames that load do not count: the player would press what is about to go.</summary>
    private static bool IsLoading => GUIPanels.instance.Live()?.loadingPanelsCount > 0
        || Main.instance.Live() is Main { menuIsLoading: true } or Main { RuntimeStatisticsValues.GameState: GameState.LoadingScreen };
}
