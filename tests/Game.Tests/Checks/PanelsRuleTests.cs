/*
 * Tests the content check for menu panels by building a prefab for one panel id, with the fields
 * of the case added to its component, and comparing the faults found with the expected phrases in
 * order.
 */
namespace Game.Tests;

public sealed class PanelsRuleTests
{
    /// <summary>
    /// The first case has no faults. The others change its fields or use a panel with other
    /// demands, and Shop breaks two rules at once.
    /// </summary>
    [Theory]
    [InlineData(PanelId.UiCanvas_DailyMissions, """ "dialogPanel": true, "manualBackgroundClose": true """)]
    [InlineData(PanelId.UiCanvas_DailyMissions, """ "manualBackgroundClose": true """, "be a dialog")]
    [InlineData(PanelId.UiCanvas_Shop, """ "dialogPanel": true, "manualBackgroundClose": true """, "replace the others", "cover the home screen")]
    [InlineData(PanelId.UiCanvas_DailyMissions, """ "dialogPanel": true, "panelInteraction": "SwitchToScreenSpace" """, "next one's background", "background as it is")]
    [InlineData(PanelId.UiCanvas_DailyMissions, """ "dialogPanel": true, "manualBackgroundClose": true, "closeButton": "#Close" """, "on its own")]
    [InlineData(PanelId.UiCanvas_ContinueRun, """ "dialogPanel": true, "manualBackgroundClose": true """, "would answer it")]
    public void Panels_that_their_manager_would_misunderstand_are_found(PanelId id, string fields, params string[] faults)
    {
        // The id gives both file and component their name. Close already sends the close event
        // itself, which matters in the case that also names it as closeButton.
        MemorySource content = new()
        {
            ["resources/Prefabs/Menu/Menu_Panels/" + id + ".prefab"] = $$"""
                { "rect": {}, "Canvas": {}, "Raycaster": {}, "{{id}}": { "ResizableContent": "#", {{fields}} },
                  "children": { "Close": { "InputListener": { "arg2": "Button_Panel_CloseButton_Clicked" } } } }
                """,
        };
        using TestHost host = new(content, typeof(GameInfo).Assembly);
        string[] found = TestHost.CheckContent("C073");
        // Zip stops at the shorter list, so the counts are compared first.
        Assert.Equal(faults.Length, found.Length);
        Assert.All(faults.Zip(found), pair => Assert.Contains(pair.First, pair.Second, StringComparison.Ordinal));
    }
}
