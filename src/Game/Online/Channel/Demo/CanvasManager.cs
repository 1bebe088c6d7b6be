/*
 * Each of the three buttons leads to Show, which turns off the nodes listed in GamePanel and then
 * turns on the one wanted. A panel left out of that list would stay visible when another is
 * chosen.
 */
namespace Game;

/// <summary>Shows one panel of the demonstration at a time.</summary>
public sealed class CanvasManager : Component
{
    public List<Node> GamePanel = [];
    public Button LoginButton = null!;
    public Node LoginPanel = null!;
    public Button AdsButton = null!;
    public Node AdsPanel = null!;
    public Button OtherMethodsButton = null!;
    public Node OtherMethodsPanel = null!;

    protected override void OnStart()
    {
        LoginButton.Clicked += ShowLoginPanel;
        AdsButton.Clicked += ShowAdsPanel;
        OtherMethodsButton.Clicked += ShowOtherMethodsPanel;
    }

    public void HideAllPanels()
    {
        foreach (Node panel in GamePanel) panel.Active = false;
    }

    public void ShowLoginPanel() => Show(LoginPanel);
    public void ShowAdsPanel() => Show(AdsPanel);
    public void ShowOtherMethodsPanel() => Show(OtherMethodsPanel);

    private void Show(Node panel)
    {
        // Hiding comes first: a wanted panel that is itself in the list would otherwise be
        // switched off again at once.
        HideAllPanels();
        panel.Active = true;
    }
}
