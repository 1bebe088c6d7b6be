/*
 * Checks two things a GUIPanelBase does for its subclasses: the order and number of close
 * callbacks, and the link between a panel's type and its close button. The nested Panel overrides
 * the callbacks and writes each one into Calls, so a test reads order from the list.
 */
namespace Game.Tests;

public sealed class PanelTests
{
    [Fact]
    public void A_panel_closes_once()
    {
        using TestHost host = new();
        Panel panel = new Node("panel").Add<Panel>();
        Raycaster raycaster = panel.Node.Add<Raycaster>();
        panel.CloseInternal(immediate: false, destroyBackground: true);
        // A second close is ignored entirely: had it got through, "background False" would stand
        // in the list too.
        panel.CloseInternal(immediate: false, destroyBackground: false);
        Assert.Equal(["background True", "closing"], panel.Calls);
        Assert.False(raycaster.Enabled);
        panel.Node.RemoveNow();
        Assert.Equal("destroyed", panel.Calls[^1]);
    }

    [Fact]
    public void The_closing_button_names_its_panel()
    {
        using TestHost host = new();
        Panel panel = new Node("panel").Add<Panel>();
        panel.closeButton = panel.Node.Add<InputListener>();
        panel.panelType = PanelId.UiCanvas_Shop;
        // No frame runs in between, so the panel's number has to reach the button without waiting
        // for an update.
        Assert.Equal("27", panel.closeButton.arg1);
    }

    private sealed class Panel : GUIPanelBase
    {
        public List<string> Calls { get; } = [];

        public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads) { }
        public override void show() { }
        public override void updateUI(PanelUpdateKind kind) { }
        public override void OnCloseStarted() => Calls.Add("closing");
        public override void OnPanelDestroyed() => Calls.Add("destroyed");
        public override void OnCloseAnimationDone() => Calls.Add("animation");
        public override void SetDestroyBackgroundOnClose(bool destroyBackground) => Calls.Add("background " + destroyBackground);
    }
}
