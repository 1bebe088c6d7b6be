/*
 * Measures that dragging a scroll view and drawing the debug interface allocate nothing. One round
 * drags over the list on the stage and then taps the debug window, whose OnGui runs a scroll view
 * with a label, button, toggle, slider and text field in it.
 */
using System.Numerics;

namespace Engine.Tests.Controls;

public sealed class SteadyInputTests
{
    private sealed class Window : Component
    {
        private Vector2 scrolled;
        private float value;
        private bool on;

        protected override void OnGui()
        {
            Gui.Matrix = Matrix4x4.CreateScale(2, 2, 1);
            scrolled = Gui.BeginScroll(new Rect(0, 0, 200, 100), scrolled, new Vector2(100, 300));
            Gui.Label(new Rect(0, 0, 100, 30), "a label");
            on ^= Gui.Button(new Rect(0, 30, 100, 30), "a button");
            on = Gui.Toggle(new Rect(0, 60, 100, 30), on, "a toggle");
            value = Gui.Slider(new Rect(0, 90, 100, 30), value, 0, 1);
            Gui.TextField(new Rect(0, 120, 100, 30), "a text");
            Gui.EndScroll();
        }
    }

    [Fact]
    public void Neither_a_drag_nor_the_debug_interface_allocates()
    {
        using TestHost host = new();
        Stage stage = new();
        Node window = Stage.Image(stage.Canvas, "view", 100, 100, 300, 400);
        Node content = Stage.Image(window, "content", 0, -600, 300, 1000);
        Stage.Image(content, "button", 0, 0, 300, 1000).Add<Button>();
        ScrollView view = window.Add<ScrollView>();
        view.Content = content.Get<UiRect>();
        new Node("debug").Add<Window>();

        void Drag()
        {
            for (int i = 0; i < 10; i++) host.Hold(new Vector2(200, 200 + i * 10));
            host.Release();
            // 90 pixels below the top is 45 in the doubled scale, which is on the button while the
            // debug view is unscrolled.
            host.Tap(new Vector2(50, Screen.Height - 90));
        }

        // Warm-up rounds let one-time allocations happen before the measured round.
        for (int i = 0; i < 20; i++) Drag();
        Assert.Equal(0, Garbage.Of(Drag));
        // Shows that the drags really moved the list; otherwise the zero above would prove
        // nothing.
        Assert.NotEqual(1, view.Position);
    }
}
