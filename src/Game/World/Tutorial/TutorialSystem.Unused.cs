// Nothing in the game calls these yet.
namespace Game;

public sealed partial class TutorialSystem
{
    /// <summary>Finds the open panel, or opens an empty one.</summary>
    public void GetTutorialPanel()
    {
        tutorialCanvas = Panels.GetInstance<UiCanvas_Tutorial>();
        if (tutorialCanvas == null && Panels.ongoingPanelLoad != PanelId.UiCanvas_Tutorial)
            tutorialCanvas = Panels.ShowGUIPanel(PanelId.UiCanvas_Tutorial, args: null, linkedItem: null) as UiCanvas_Tutorial;
    }
}
