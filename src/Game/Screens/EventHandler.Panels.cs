/*
 * Connects buttons and events to opening and closing panels. The panel comes either as a number in
 * the argument, which IsNumber checks first, or from the place of the pressed button in the node
 * tree. An argument that is no valid panel number is dropped without effect.
 */
namespace Game;

// Opening and closing of panels, whichever they are.
public sealed partial class EventHandler
{
    /// <summary>
    /// Opening one of these through OpenPanel also sets UIController.BtnClick_OpenPanel; nothing
    /// here clears it again.
    /// </summary>
    private static readonly PanelId[] OpenedByPlayer =
        [PanelId.UiCanvas_MissionJournal, PanelId.UiCanvas_LoginCalendar, PanelId.UiCanvas_WheelOfFortune, PanelId.UiCanvas_Leaderboards];

    private void SetPanelHandlers()
    {
        handlers[(int)ID.Button_Settings] = static (_, _, _) =>
        {
            // The button of the settings stays within reach above them.
            if (!GUIPanels.instance!.isPanelActive(PanelId.UiCanvas_Settings))
                GUIPanels.instance.ShowGUIPanel(PanelId.UiCanvas_Settings, linkedItem: null);
        };
        handlers[(int)ID.Button_ClosePanel] = static (_, _, instance) => CloseAbove(instance);
        handlers[(int)ID.Event_OpenPanel] = static (_, arg, _) => OpenPanel(arg);
        // This closes the panel directly. The close button event below calls the panel's own
        // closeButton_Clicked instead, so steps such as opening the previous screen happen only
        // there.
        handlers[(int)ID.Event_ClosePanel] = static (_, arg, _) => ClosePanel(arg);
        handlers[(int)ID.Button_Panel_CloseButton_Clicked] = static (_, arg, _) => ClickCloseButton(arg);
    }

    /// <summary>Closes the panel that the button belongs to. The home screen comes back when nothing is left.</summary>
    private static void CloseAbove(Node? button)
    {
        // Searches upwards from the button through all its parents; a button outside any panel
        // does nothing.
        if (Tools.FindComponentInParentHierarchy<GUIPanelBase>(button, int.MaxValue).Live() is not { } panel) return;
        GUIPanels panels = GUIPanels.instance!;
        panels.CloseGUIPanel(panel.panelType, immediate: false, destroyBackground: false);
        // Panels still loading count too, or the home screen would come up together with one on
        // its way. Closing the pause menu leads back to the run, so it never brings up the home
        // screen.
        if (panel.panelType != PanelId.UiCanvas_PauseMenu && panels.activePanelCount == 0 && panels.loadingPanelsCount == 0)
            panels.ShowGUIPanel(PanelId.UiCanvas_Home, linkedItem: null);
    }

    private static void OpenPanel(string? arg)
    {
        if (!IsNumber(arg, out int number)) return;
        // Only an empty origin is filled in; one that was noted earlier stays.
        if (Analytics.Instance.Live() is Analytics { gameStartedFrom: "" } reports) reports.gameStartedFrom = "main_menu";
        GUIPanels.instance!.ShowGuiPanelAsync((PanelId)number);
        if (Array.IndexOf(OpenedByPlayer, (PanelId)number) >= 0) UIController.BtnClick_OpenPanel = true;
    }

    private static void ClosePanel(string? arg)
    {
        if (!IsNumber(arg, out int number)) return;
        GUIPanels.instance!.CloseGUIPanel((PanelId)number, immediate: false, destroyBackground: false);
        if ((PanelId)number == PanelId.UiCanvas_LoginCalendar) KeldaSdk.Instance.HideBigNative();
    }

    private static void ClickCloseButton(string? arg)
    {
        // A panel that has no living instance is passed over.
        if (IsNumber(arg, out int number)) GUIPanels.instance!.GetInstance((PanelId)number).Live()?.closeButton_Clicked();
    }

    /// <summary>Panels are numbered up to 255: a larger number must not come round to one of them.</summary>
    private static bool IsNumber(string? arg, out int number) =>
        int.TryParse(arg, NumberStyles.Integer, CultureInfo.InvariantCulture, out number) && number is > 0 and < (int)PanelId.COUNT;
}
