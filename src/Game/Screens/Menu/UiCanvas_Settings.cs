/*
 * Runs the settings panel, with its switches for sound and notifications and its ways to
 * languages, terms and user data. On opening, show reads the player's choices and sends them
 * through the toggle methods, which set the check marks and, for music and effects, also pass the
 * value on to the audio system. Adverts that show brings up are tied to the panel's life, and
 * OnCloseStarted hides the native one.
 */
namespace Game;

public sealed class UiCanvas_Settings : GUIPanel
{
    public UiRect MusicChecked = null!;
    public UiRect EffectsChecked = null!;
    public UiRect NotificationsChecked = null!;
    // These two are always hidden.
    public UiRect TermsOfServiceRect = null!;
    public UiRect PerzonalizedAdsRect = null!;
    /// <summary>How to reach us, for the players of one channel.</summary>
    public Node LianXi = null!;

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads) =>
        TermsOfServiceRect.Node.Active = PerzonalizedAdsRect.Node.Active = false;

    public override void show()
    {
        DataHandler data = DataHandler.instance!;
        MusicToggled(data.isMusicEnabled);
        EffectsToggled(data.isEffectSoundsEnabled);
        NotificationToggled(data.IsNotificationsEnabled);
        KeldaSdk sdk = KeldaSdk.Instance;
        // The two adverts are checked separately, so both, one or neither may come; with no
        // onClose handler, nothing here continues from the first.
        if (sdk.HasInters) sdk.ShowInters("Setting", onClose: null);
        if (sdk.HasBigNative) sdk.ShowBigNative();
        LianXi.Active = sdk.GetChannelName() == ChannelName.Vivo;
    }

    public override void OnCloseStarted() => KeldaSdk.Instance.HideBigNative();

    public void MusicToggled(bool on)
    {
        MusicChecked.Node.Active = on;
        // Without a live audio system only the check mark changes.
        AudioSystem.instance.Live()?.enableMusic(on, -1, ".wav");
    }

    public void EffectsToggled(bool on)
    {
        EffectsChecked.Node.Active = on;
        AudioSystem.instance.Live()?.enabledSounds(on);
    }

    public void NotificationToggled(bool on) => NotificationsChecked.Node.Active = on;

    public void LanguageButtonClicked() => GUIPanels.instance!.ShowGUIPopupAsync(PopupType.LanguageSelect, "", "", "", linkedLoads: null,
        disableExtraObject: false);
    public void TosClicked() => MainBase.OpenURL(Settings.instance!.generalAssetsSettings.ToSLink);
    public void UserDataClicked() =>
        GUIPanels.instance!.ShowGuiPanelAsync(PanelId.UiCanvas_AgeGate, UiCanvas_AgeGate.GetArgs(AgeGateViewType.UserData));
}
