namespace Game;

/// <summary>A short text over everything else, also while the game stands still. Nothing in the game shows one yet.</summary>
public sealed class KeldaSdkToast : Component
{
    private const string Template = "builtin/Prefabs/Sdk/ToastCanvas.prefab";
    private const float FADE_TIME = 0.15f, FADE_HIDE_TIME = 0.5f;

    private CanvasGroup group = null!;
    private Node RectToast = null!;
    private UiText TxtContent = null!;
    private int ToastInstanceID;

    public bool IsShow { get; private set; }
    /// <summary>Seconds since the toast appeared.</summary>
    public float PlayingTime { get; private set; }
    /// <summary>How long it is to be seen in full.</summary>
    public float Duration { get; private set; }

    /// <summary>Null when the program lacks its template.</summary>
    public static KeldaSdkToast? CreateInstance() =>
        (Assets.BuiltIn.Load(Template, typeof(Node)) as Node).Live()?.Copy().Add<KeldaSdkToast>();

    /// <summary>Answers the toast's number. A new one takes the place of the last.</summary>
    public int ShowToast(string text, bool blocksTouches, float seconds)
    {
        TxtContent.Text = text;
        (IsShow, Duration, PlayingTime) = (true, seconds, 0);
        group.TakesTouches = blocksTouches;
        return ++ToastInstanceID;
    }

    public void Hide()
    {
        group.Alpha = 0;
        group.TakesTouches = IsShow = false;
    }

    protected override void OnCreate()
    {
        group = Node.Get<CanvasGroup>()!;
        RectToast = Node.Child("Toast")!;
        TxtContent = RectToast.Child("Img")!.Child("TxtContent")!.Get<UiText>()!;
        Hide();
    }

    protected override void OnFrame()
    {
        if (!IsShow) return;
        PlayingTime += Time.UnscaledDelta;
        float shown = Math.Clamp(PlayingTime / FADE_TIME, 0, 1), gone = (PlayingTime - FADE_TIME - Duration) / FADE_HIDE_TIME;
        RectToast.LocalScale = new Vector3(shown);
        group.Alpha = shown * Math.Clamp(1 - gone, 0, 1);
        if (gone > 1) Hide();
    }
}
