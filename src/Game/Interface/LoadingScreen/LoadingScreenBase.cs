namespace Varnel.Base;

/// <summary>What the player sees while the game loads.</summary>
public sealed partial class LoadingScreenBase : Component
{
    public static LoadingScreenBase? instance { get; private set; }

    /// <summary>The first picture of the program, below all panels.</summary>
    public Node startPicture = null!;
    public Image logo = null!;
    /// <summary>Above everything.</summary>
    public Node loadingCanvas = null!;
    public Image darkening = null!;
    /// <summary>Says that the game waits, and blocks nothing.</summary>
    public Node transparentScreen = null!;
    /// <summary>Says that something takes longer than it should.</summary>
    public Node errorMessageHolder = null!;
    /// <summary>Says what the player can do so that the game can start.</summary>
    public Node advice = null!;

    private int stuckLoads;

    public void AsyncLoadStuck(BundleLoadRequest request)
    {
        stuckLoads++;
        errorMessageHolder.Active = true;
    }

    public void StuckAsyncLoadFinished(BundleLoadRequest request)
    {
        stuckLoads = Math.Max(stuckLoads - 1, 0);
        errorMessageHolder.Active = stuckLoads > 0;
    }

    /// <summary>The game's name as the player's language writes it, where that has a picture of its own.</summary>
    public void ShowLocalizedLogo()
    {
        string path = "builtin/Logo_" + SettingsBase.GetSettingDevice(DeviceSettingKey.Lang) + ".png";
        if (Assets.BuiltIn.Load(path, typeof(Sprite)) is Sprite own && logo != null) logo.Sprite = own;
    }

    /// <summary>Shows an advice. The call follows when the player has read it, and taps or presses a key.</summary>
    public void ShowAdvice(string text, Action read)
    {
        startPicture.Child("Cog")!.Active = false;
        advice.GetBelow<UiText>(inactive: true)!.Text = text;
        advice.Active = true;
        Run(Wait());

        IEnumerator<Wait> Wait()
        {
            while (!Engine.Input.Mouse.Up && !Engine.Input.Down(Key.Escape) && !Engine.Input.Down(Key.Enter))
                yield return Engine.Wait.NextFrame;
            read();
        }
    }

    public bool ShowsStartPicture => startPicture != null;

    /// <summary>Lets the menu come out behind the first picture within some real seconds.</summary>
    public void HideStartPicture(float seconds) => Run(FadeStartPicture(seconds));

    protected override void OnCreate() => instance = this;
}
