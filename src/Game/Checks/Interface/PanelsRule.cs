namespace Game;

/// <summary>What the manager, the back key and the panels themselves rely on in the templates of panels.</summary>
public sealed class PanelsRule : IContentCheck
{
    /// <summary>Panels that replace all open ones; every other panel opens over them. The back key counts on that.</summary>
    private static readonly PanelId[] Screens =
    [
        PanelId.UiCanvas_Home, PanelId.UiCanvas_GamePlay, PanelId.UiCanvas_MissionCompleted, PanelId.UiCanvas_MissionArea,
        PanelId.UiCanvas_MissionJournal, PanelId.UiCanvas_SingleRunUnlock, PanelId.UiCanvas_CharacterSelect,
        PanelId.UiCanvas_CharacterUpgrade, PanelId.UiCanvas_StuntUpgrade, PanelId.UiCanvas_WheelOfFortune, PanelId.UiCanvas_Shop,
    ];

    /// <summary>Panels that lead to the home screen, whose scene a background would cover.</summary>
    private static readonly PanelId[] TakeBackgroundAlong =
        [PanelId.UiCanvas_GameOver, PanelId.UiCanvas_MissionJournal, PanelId.UiCanvas_Shop];

    /// <summary>
    /// Panels that open while the player taps at something else, and cost him something, or go unread, if he hits one of their buttons.
    /// </summary>
    private static readonly PanelId[] ComeUncalled =
    [
        PanelId.UiCanvas_ContinueRun, PanelId.UiCanvas_GameOver, PanelId.UiCanvas_Popup, PanelId.UiCanvas_RateMe,
        PanelId.UICanvas_SpecialOffer, PanelId.UiCanvas_OfferView, PanelId.UiCanvas_Leaderboards, PanelId.UiCanvas_FreeRunLeaderboard,
    ];

    public string Code => "C073";

    public void Check(ContentCheck check)
    {
        for (PanelId id = PanelId.None + 1; id < PanelId.COUNT; id++)
        {
            string path = "Prefabs/Menu/Menu_Panels/" + id + ".prefab";
            if (!check.Has(path) || check.Find<Node>(path).Live() is not { } root) continue;
            if (root.Get<GUIPanel>().Live() is not { } panel || panel.GetType().Name != id.ToString())
                check.Error(this, root, "", "the panel needs the component " + id);
            else Check(check, id, panel);
        }
    }

    private void Check(ContentCheck check, PanelId id, GUIPanel panel)
    {
        if (panel.Node.Get<Raycaster>() == null) Error("", "nothing on a panel without a Raycaster can be touched");
        if (panel.ResizableContent == null) Error(nameof(panel.ResizableContent), "the content has to fit the picture");
        if (panel.dialogPanel == Screens.Contains(id))
            Error(nameof(panel.dialogPanel),
                "the back key expects this panel to " + (panel.dialogPanel ? "replace the others" : "be a dialog"));
        if (panel.dialogPanel && panel.panelInteraction == PanelInteraction.SwitchToScreenSpace)
            Error(nameof(panel.panelInteraction), "a dialog leaves the background as it is, or hides the others too");
        if (panel.manualBackgroundClose == TakeBackgroundAlong.Contains(id))
            Error(nameof(panel.manualBackgroundClose), panel.manualBackgroundClose ? "the background would cover the home screen"
                : "the end of this panel would take the next one's background away");
        if (!panel.disableInputsWhenOpened && ComeUncalled.Contains(id))
            Error(nameof(panel.disableInputsWhenOpened), "a tap that was meant for what it covers would answer it");

        bool closesItself = panel.GetType().GetMethod(nameof(panel.closeButton_Clicked))!.DeclaringType != typeof(GUIPanelBase);
        ID wrong = closesItself ? ID.Event_ClosePanel : ID.Button_Panel_CloseButton_Clicked;
        if (panel.closeButton.Live()?.arg2 == wrong)
            Error(nameof(panel.closeButton), closesItself ? "the panel has its own way to close: " + ID.Button_Panel_CloseButton_Clicked
                : "the panel does nothing on its own to close: " + ID.Event_ClosePanel);

        void Error(string field, string text) => check.Error(this, panel, field, text);
    }
}
