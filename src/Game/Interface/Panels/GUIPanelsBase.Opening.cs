/*
 * Opens a panel within one call and holds the steps that queued loading shares with it.
 * ShowGUIPanel loads a template, covers or closes the open panels, copies the template under
 * RuntimeUI and hands the copy to PanelInstantiated. That method enters the copy in activePanels,
 * fills and shows it, then reports it. The loading routine joins in through FindPanel,
 * Instantiate, Try and PanelInstantiated, so a change to these affects both ways of opening.
 */
namespace Varnel.Base;

public abstract partial class GUIPanelsBase
{
    public GUIPanelBase? ShowGUIPanel(PanelId panel, Node? linkedItem) => ShowGUIPanel(panel, [linkedItem], linkedItem);

    /// <summary>Opens the panel within the call; null when there is none, and then nothing else has changed.</summary>
    public GUIPanelBase? ShowGUIPanel(PanelId panel, object?[]? args, Node? linkedItem)
    {
        Write("showGUIPanel " + panel, GameLogLevel.DLevel1);
        BlockFrameEvents();
        if (LoadTemplate(panel).Live() is not GUIPanelBase template) return null;
        // This has to come before the new panel enters activePanels: both branches work on that
        // list and would otherwise disable or close the newcomer too.
        if (template.dialogPanel) OpenOver(template);
        else CloseAll(immediate: false);
        GUIPanelBase opened = Instantiate(template, linkedItem);
        OnPanelInstantiated(opened);
        // Queued requests draw on the same counter, so an id finds one panel whichever way it was
        // opened.
        PanelInstantiated(panel, opened, args, linkedLoads: null, ++lastPanelId);
        return opened;
    }

    private static GUIPanelBase? LoadTemplate(PanelId panel) =>
        FindPanel(panel, ResLoadBase.LoadBundleAsset<Node>(TemplatePath(panel), ".prefab", bundleIndex: 0));

    /// <summary>
    /// The extension is left off because the bundle loaders take it as a separate argument;
    /// FindPanel appends it itself.
    /// </summary>
    private static string TemplatePath(PanelId panel) => SettingsBase.instance!.generalAssetsSettings.ResourcesPathMenuPanels + panel;

    private static GUIPanelBase? FindPanel(PanelId panel, Node? template)
    {
        GUIPanelBase? found = template.Live()?.Get<GUIPanelBase>();
        if (found != null) return found;
        string text = panel + " does not open: there is no template with a panel in it.";
        if (Assets.IsToCome(TemplatePath(panel) + ".prefab")) Log.Warn(text);
        else Log.Error(text);
        return null;
    }

    private GUIPanelBase Instantiate(GUIPanelBase template, Node? linkedItem)
    {
        Write("InstantiatePanel " + template.Node.Name, GameLogLevel.DLevel3);
        // The copy keeps the template's position but not its rotation. Its id and panelType are
        // set only in PanelInstantiated.
        GUIPanelBase panel = template.Node.Copy(template.Node.Position, Quaternion.Identity, RuntimeUI).Get<GUIPanelBase>()!;
        panel.linkedItem = linkedItem;
        return panel;
    }

    /// <summary>From now on the panel is open, whatever its own code makes of that.</summary>
    private void PanelInstantiated(PanelId panel, GUIPanelBase opened, object?[]? args, BundleLoadRequest[]? linkedLoads, int id)
    {
        Log.Info("PanelInstantiated " + panel);
        Write("PanelInstantiated " + panel, GameLogLevel.DLevel3);
        activePanels.Add(opened);
        opened.id = id;
        opened.panelType = panel;
        // An exception skips the rest of this block only: if init throws, show and the screen
        // report are left out, but the panel stays listed and the steps below still run.
        Try(panel, () =>
        {
            if (opened.addPanelCloser) AddPanelCloser(opened.Node, panel);
            ResizeToSafeArea(opened, keepSideAndBottomAnchors: true);
            opened.init(args, linkedLoads);
            opened.show();
            OnPanelShown(opened);
            Analytics.Instance.Live()?.ScreenShown(panel, previousPanel, opened, PopupType.None, reasonOverride: null);
        });
        // Set after the report above, which needs the panel shown before this one.
        previousPanel = panel;
        Try(panel, () => UIController.instance.Live()?.UpdateUI(UIUpdateReason.GUIPanelActivation, panel, ""));
        // An override of 0 counts as a value and ends any running delay; only a negative one falls
        // back to the configured minimum.
        if (opened.disableInputsWhenOpened && global::Game.EventHandler.instance.Live() is { } events)
            events.inputPressDelay = opened.overrideInputDisableDelay >= 0 ? opened.overrideInputDisableDelay
                : ResLoad.instance.Live()?.generalConfigsAsset.uiSettings.MinimumPanelDisplayTime ?? 0;
    }

    /// <summary>Panels wait for each other: none may end the opening of those behind it.</summary>
    private static void Try(PanelId panel, Action step)
    {
        try { step(); }
        catch (Exception e) { Log.Exception(e, "opening of " + panel); }
    }

    /// <summary>Puts a button behind the whole panel that acts as the back key.</summary>
    private void AddPanelCloser(Node parent, PanelId panel)
    {
        Write("addPanelCloser", GameLogLevel.DLevel3);
        Node closer = new(panel + "Destroyer", parent) { SiblingIndex = 0, LocalScale = new Vector3(100, 100, 1) };
        closer.Add<UiRect>();
        closer.Add<Image>().Color = default;
        closer.Add<InputListener>().SetArgs(ByteOrderUtil.IntToText((int)panel), global::Varnel.Input.ID.Button_Back);
    }

    /// <summary>Fits the panel's content to the part of the picture that nothing covers.</summary>
    public void ResizeToSafeArea(GUIPanelBase panel, bool keepSideAndBottomAnchors)
    {
        if (panel.ResizableContent.Live() is not UiRect content) return;
        float before = 0;
        if (panel.Node.Get<UiRect>().Live() is { } whole && content.Node.Get<AspectFitter>().Live() is AspectFitter fitter)
        {
            // Wider than 9:16, but for rounding.
            bool isWide = whole.Size.X / whole.Size.Y > 0.563f;
            // 1080 by 1920 gives 0.5625 and is not wide: the vertical offsets stay and the
            // horizontal ones become 0. At 0.75 it is the reverse.
            Vector2 kept = isWide ? Vector2.UnitX : Vector2.UnitY;
            fitter.HeightControlsWidth = isWide;
            (content.OffsetMin, content.OffsetMax) = (content.OffsetMin * kept, content.OffsetMax * kept);
            before = content.Size.Y;
        }
        Rect safe = Screen.SafeArea;
        Vector2 picture = new(Screen.Width, Screen.Height);
        if (keepSideAndBottomAnchors) content.AnchorMax = content.AnchorMax with { Y = safe.Max.Y / picture.Y };
        else (content.AnchorMin, content.AnchorMax) = (safe.Min / picture, safe.Max / picture);
        // Without a fitter the height was never taken and nothing is scaled. Content that shrinks
        // from 2400 to 2200 scales these nodes by about 0.917.
        if (before > 0)
            foreach (Node scaled in panel.ScaleWithScreenSizeChange) scaled.LocalScale *= content.Size.Y / before;
    }
}
