namespace Game;

// At most one background lies behind the panels. It stays for the next panel that wants the same.
public sealed partial class GUIPanels
{
    private const string BackgroundFolder = "Prefabs/Menu/Menu_Backgrounds/";

    private UIBackgroundType backgroundKind;
    private Node? backgroundNode;
    /// <summary>The background before this one, for the next to cover if it still stands.</summary>
    private UIBackground? lastBackground;

    private UIBackground? Background => backgroundNode.Live()?.Get<UIBackground>();

    public UIBackgroundType GetCurrentBackground() => backgroundKind;

    /// <summary>Takes over a background that is there already, or makes one.</summary>
    public void SetupBackground(UIBackgroundType kind, Node? existing)
    {
        PutAside();
        if (existing == null)
            existing = PlaceBackground(kind, ResLoadBase.LoadBundleAsset<Node>(BackgroundFolder + kind, ".prefab", bundleIndex: 0));
        if (existing != null) (backgroundKind, backgroundNode) = (kind, existing);
        if (Background.Live() is { } next) next.Cover(lastBackground);
        else lastBackground.Live()?.Leave();
    }

    /// <summary>Covers the scene at once, for whoever has hidden it behind something else until now.</summary>
    public void CoverScene() => Background.Live()?.CoverAtOnce();

    public void DestroyBackground()
    {
        if (backgroundKind == UIBackgroundType.None) return;
        GameLog.Write(this, GameLogLevel.DLevel3, "DestroyBackground");
        PutAside();
        lastBackground.Live()?.Leave();
    }

    /// <summary>The background counts no longer, and stays in view.</summary>
    private void PutAside()
    {
        if (Background.Live() is { } shown) lastBackground = shown;
        (backgroundKind, backgroundNode) = (UIBackgroundType.None, null);
    }

    public void TryChangeBackgroundTocreenSpaceCamera() => Background.Live()?.ChangeToScreenSpaceCamera();
    public void TryChangeBackgroundToOverlayCamera() => Background.Live()?.ChangeToOverlayCamera();

    /// <summary>The end of a closing can come after the next panel has been shown: panels that hand over keep the background.</summary>
    public override void DestroyPanel(GUIPanelBase panel)
    {
        base.DestroyPanel(panel);
        if (panel is not GUIPanel { manualBackgroundClose: true, destroyBackgroundOnClose: false }
            && !activePanels.Exists(open => BackgroundOf(open) == backgroundKind)) DestroyBackground();
    }

    /// <summary>The last panel can have taken the background along while this one was loading.</summary>
    protected override void OnPanelShown(GUIPanelBase panel)
    {
        if (!NeedsBackground(panel)) return;
        SetupBackground(BackgroundOf(panel), existing: null);
        if (ShowsThingsBefore(panel)) PutBehindThings(panel);
    }

    protected override RoutineHandle PreparePanel(GUIPanelBase panel)
    {
        if (panel is GUIPanel own && own.Prepare() is { } preparation) return Routines.Shared.Run(preparation);
        if (!NeedsBackground(panel)) return default;
        GameLog.Write(this, GameLogLevel.DLevel3, "CreateBackgroundForPanel");
        return Routines.Shared.Run(LoadBackground((GUIPanel)panel));
    }

    protected override void OnPanelInstantiated(GUIPanelBase panel)
    {
        if (NeedsBackground(panel)) SetupBackground(((GUIPanel)panel).panelBackground, existing: null);
        if (ShowsThingsBefore(panel)) PutBehindThings(panel);
    }

    protected override void ApplyPanelInteraction(GUIPanelBase template, PanelInteraction interaction)
    {
        if (ShowsThingsBefore(template) && BackgroundOf(template) == backgroundKind) TryChangeBackgroundTocreenSpaceCamera();
        base.ApplyPanelInteraction(template, interaction);
    }

    protected override void OnDialogOpening(GUIPanelBase template) => TryChangeBackgroundToOverlayCamera();

    protected override void OnPanelClosed(GUIPanelBase panel)
    {
        if (panel.panelInteraction == PanelInteraction.SwitchToScreenSpace) TryChangeBackgroundToOverlayCamera();
        else if (backgroundNode != null)
        {
            // The panels below may want none: then they lie before the scene.
            UIBackgroundType wanted = activePanels.Select(BackgroundOf).LastOrDefault(static kind => kind != UIBackgroundType.None);
            if (wanted == BackgroundOf(panel)) TryChangeBackgroundToOverlayCamera();
            else if (wanted == UIBackgroundType.None) DestroyBackground();
            else SetupBackground(wanted, existing: null);
        }
    }

    /// <summary>The panel is shown when this has ended.</summary>
    private IEnumerator<Wait> LoadBackground(GUIPanel panel)
    {
        UIBackgroundType kind = panel.panelBackground;
        string name = panel.GetType().Name;
        Write("start");
        PutAside();
        try
        {
            BundleLoadRequest load = ResLoadBase.LoadBundleAssetAsync(BackgroundFolder + kind, ".prefab", bundleIndex: 0, 1);
            Write("async load");
            yield return Wait.NextFrame;
            while (!load.IsDone)
            {
                Write("wait async load");
                yield return Wait.NextFrame;
            }
            if (panel == null || panel.isClosing)
            {
                Write("panel closed early");
                yield break;
            }
            if (PlaceBackground(kind, load.AssetTransform).Live() is Node placed)
            {
                SetupBackground(kind, placed);
                if (ShowsThingsBefore(panel))
                {
                    Write("switch to ScreenSpace camera");
                    PutBehindThings(panel);
                }
            }
            GameLog.Write(this, GameLogLevel.DLevel3, "Background for panel done");
        }
        finally
        {
            if (backgroundKind == UIBackgroundType.None) lastBackground.Live()?.Leave();
        }

        void Write(string text) => GameLog.Write(this, GameLogLevel.DLevel4, $"CreateBackgroundForPanel {text} {name}");
    }

    private Node? PlaceBackground(UIBackgroundType kind, Node? template)
    {
        if (template != null) return template.Copy(template.Position, Quaternion.Identity, RuntimeUI);
        Log.Error("There is no background " + kind + ".");
        return null;
    }

    private bool NeedsBackground(GUIPanelBase panel) =>
        BackgroundOf(panel) is var wanted && wanted != UIBackgroundType.None && wanted != backgroundKind;

    private static UIBackgroundType BackgroundOf(GUIPanelBase panel) => panel is GUIPanel own ? own.panelBackground : UIBackgroundType.None;

    /// <summary>A dialog has hidden the other panels: the bare scene is not to take their place.</summary>
    private void PutBehindThings(GUIPanelBase panel)
    {
        TryChangeBackgroundTocreenSpaceCamera();
        if (panel.dialogPanel) CoverScene();
    }

    /// <summary>Objects of the scene stand between such a panel and its background.</summary>
    private static bool ShowsThingsBefore(GUIPanelBase panel) => panel.panelInteraction
        == (panel.dialogPanel ? PanelInteraction.HideOthersAndSwitchToScreenSpace : PanelInteraction.SwitchToScreenSpace);
}
