namespace Game;

/// <summary>Base of the game's panels: a panel with a background behind it.</summary>
public abstract class GUIPanel : GUIPanelBase
{
    /// <summary>What lies behind the panel; none keeps what is shown.</summary>
    public UIBackgroundType panelBackground;
    /// <summary>The background stays when the panel goes, unless the closing call says otherwise.</summary>
    public bool manualBackgroundClose;

    public bool destroyBackgroundOnClose { get; private set; }

    /// <summary>For a panel that needs more than its template: what loads the rest. It is filled and shown afterwards.</summary>
    public virtual IEnumerator<Wait>? Prepare() => null;

    // Few panels need all of these.
    public override void show() { }
    public override void updateUI(PanelUpdateKind kind) { }
    public override void OnCloseStarted() { }
    public override void OnPanelDestroyed() { }
    public override void OnCloseAnimationDone() { }

    /// <summary>Lets a button work, or turns it grey.</summary>
    protected static void Switch(InputListener button, bool on, Material grey)
    {
        button.Enabled = on;
        button.Node.Get<Image>()!.Material = on ? null : grey;
    }

    protected static void Play(SoundEffectId sound) => AudioSystem.instance.Live()?.playEffectClip(sound, force: false);

    protected void StartRun(PlayMode mode) =>
        EventHandler.instance!.DefaultBehaviour(ID.Button_StartGame, ByteOrderUtil.IntToText((int)mode), Node);

    /// <summary>For a screen of the menu: a banner, and an advert before it when the player has opened it himself.</summary>
    protected static void ShowAdverts(string screen)
    {
        ShowOpeningAdvert(screen);
        KeldaSdk.Instance.ShowBanner(BannerType.Bottom);
    }

    /// <summary>Shows an advert, but only when the player has opened the screen himself.</summary>
    protected static void ShowOpeningAdvert(string screen)
    {
        if (!UIController.BtnClick_OpenPanel) return;
        UIController.BtnClick_OpenPanel = false;
        if (KeldaSdk.Instance.HasInters) KeldaSdk.Instance.ShowInters(screen, onClose: null);
    }

    public override void SetDestroyBackgroundOnClose(bool destroyBackground)
    {
        base.SetDestroyBackgroundOnClose(destroyBackground);
        destroyBackgroundOnClose = destroyBackground;
    }
}
