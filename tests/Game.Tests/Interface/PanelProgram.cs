/*
 * Starts the game for the tests with small panel templates in place of its menu panels. The
 * templates are built as text by Template, kept by panel id in an AddedContent and handed to the
 * program by Start, which then runs frames until the home screen can be used. Show opens a further
 * panel and waits for it, and TakesTouches tells whether a panel's raycaster runs. Manager reads
 * the present instance, so it can be used only once a host has started.
 */
namespace Game.Tests;

/// <summary>The whole game in its menu, with simple panels built like the real ones.</summary>
internal static class PanelProgram
{
    public const PanelId Missing = PanelId.UiCanvas_QuitMenu;

    /// <summary>
    /// The second argument adds fields to the TestPanel, the third children to Content, and the
    /// fourth nodes that come before Content.
    /// </summary>
    private static readonly AddedContent Content = new()
    {
        [PanelId.UiCanvas_Home] = Template("Screen", "", """
            "Open": { "from": "Prefabs/Menu/Base/Button.prefab", "rect": { "pos": [0, -560] },
                      "InputListener": { "arg2": "Event_OpenPanel", "arg1": "19" } }
            """),
        [PanelId.UiCanvas_DailyMissions] = Template("Dialog", """ "dialogPanel": true, "closeButton": "#Content/Close" """, """
            "Close": { "from": "Prefabs/Menu/Base/CloseButton.prefab", "rect": { "pos": [280, 360] } }
            """),
        [PanelId.UiCanvas_LoginCalendar] = Template("Dialog", """ "dialogPanel": true, "addPanelCloser": true """, """
            "Plate": { "rect": { "size": [300, 300] } }
            """, """ "Darkening": { "Image": { "RaycastTarget": false } }, """),
        [PanelId.UiCanvas_MissionRewards] = Template("Dialog", """
            "dialogPanel": true, "panelInteraction": "HideOthersWhileVisible"
            """),
        [PanelId.UiCanvas_Leaderboards] = Template("Dialog", """ "dialogPanel": true, "panelBackground": "UIBackground_Default" """),
        [PanelId.UiCanvas_CharacterUpgrade] = Template("Screen", """
            "panelInteraction": "SwitchToScreenSpace", "panelBackground": "UIBackground_BlueTint"
            """),
        [PanelId.UiCanvas_Shop] = Template("Screen", """ "disableInputsWhenOpened": true """),
        [PanelId.UiCanvas_RateMe] = Template("Dialog", """ "dialogPanel": true, "failsToOpen": true """),
        [PanelId.UiCanvas_Popup] = Template("Dialog", """ "dialogPanel": true, "failsToClose": true """),
    };

    public static GUIPanels Manager => GUIPanels.instance!;

    /// <summary>The home screen is open before the menu's characters, and clicks count.</summary>
    public static TestHost Start(TextWriter? log = null)
    {
        TestHost host = Program.Start(null, Content, log);
        // The instance does not exist in the first frames, so it is tested before Manager is used.
        host.Until(() => GUIPanels.instance != null && Manager.isPanelActive(PanelId.UiCanvas_Home));
        host.Run(1);
        host.Until(() => MainMenuCamera.instance!.MenuCharacterController.AllowInput);
        return host;
    }

    public static TestPanel Show(this TestHost host, PanelId panel)
    {
        // Waiting for the id and not the kind matters when a panel of the same kind is already
        // open: the wait would end at once on the older one.
        int id = Manager.ShowGuiPanelAsync(panel);
        host.Until(() => Manager.isPanelActive(id));
        host.Run(0.5f);
        return (TestPanel)Manager.GetInstance(id)!;
    }

    public static bool TakesTouches(this GUIPanelBase panel) => panel.Node.Get<Raycaster>()!.IsRunning;

    /// <summary>
    /// Single braces are part of the text, double ones insert a value. Empty fields leave a comma
    /// before the closing brace, which the reader has to accept, and text given as more must end
    /// with its own comma, as the Darkening node does.
    /// </summary>
    private static string Template(string kind, string fields, string content = "", string more = "") => $$"""
        { "from": "Prefabs/Menu/Base/{{kind}}.prefab",
          "TestPanel": { "ResizableContent": "#Content", "manualBackgroundClose": true, {{fields}} },
          "children": { {{more}} "Content": { "children": { {{content}} } } } }
        """;

    /// <summary>The game's own content with other panels.</summary>
    private sealed class AddedContent : ContentSource
    {
        private readonly ContentSource own = TestHost.Content;
        private readonly MemorySource added = new();

        /// <summary>
        /// The key is the path the game asks for: UiCanvas_Shop becomes
        /// resources/Prefabs/Menu/Menu_Panels/UiCanvas_Shop.prefab.
        /// </summary>
        public string this[PanelId panel] { set => added["resources/Prefabs/Menu/Menu_Panels/" + panel + ".prefab"] = value; }

        // Those that the start waits for are left out.
        public override IEnumerable<string> List(string folder) =>
            own.List(folder).Where(static file => !file.Contains("/Menu_Panels/", StringComparison.Ordinal)).Concat(added.List(folder));
        /// <summary>
        /// Added files win over the game's own of the same path; a file found in neither gives
        /// null.
        /// </summary>
        public override byte[]? Read(string file) => added.Read(file) ?? own.Read(file);
    }
}
