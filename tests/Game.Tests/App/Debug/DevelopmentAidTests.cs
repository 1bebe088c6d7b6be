/*
 * Tests two debugging helpers against small scenes. The first test loads a scene from text, writes
 * a method name into the slider's handler, moves the slider and reads from the recording Dials
 * which call arrived. The second shows messages in a panel and runs the clock to just before and
 * just after the moment the panel must go.
 */
namespace Game.Tests;

public sealed class DevelopmentAidTests
{
    /// <summary>What a slider can turn.</summary>
    private sealed class Dials : Component
    {
        public List<object> Got { get; } = [];

        public void Count(int value) => Got.Add(value);
        public void Speed(float value, string? more) => Got.Add(value + (more ?? " alone"));
        public void Press() => Got.Add("pressed");
        public void Twice(int value) => Got.Add(value);
        public void Twice(float value) => Got.Add(value);
    }

    [Fact]
    public void A_slider_calls_the_method_that_a_scene_names()
    {
        const string Scene = """
            { "nodes": {
              "Handler": { "SliderValueHandler": { "target": "Machine", "componentName": "Dials", "slider": "#Slider", "sliderText": "#Label" } },
              "Lost": { "SliderValueHandler": { "target": "Later", "componentName": "Dials", "slider": "#Slider", "sliderText": "#Label" } },
              "Slider": { "rect": {}, "Slider": { "Max": 10, "Bindings": [
                { "Target": "#Handler", "Method": "SliderValueChanged" }, { "Target": "#Lost", "Method": "SliderValueChanged" }] } },
              "Label": { "rect": {}, "UiText": {} },
              "Machine": { "Dials": {} } } }
            """;
        using TestHost host = new(new MemorySource { ["builtin/Tuning.scene"] = Scene },
            typeof(GameInfo).Assembly, typeof(DevelopmentAidTests).Assembly);
        Scenes.Load("Tuning");
        SliderValueHandler handler = Scenes.Find("Handler")!.Get<SliderValueHandler>()!;
        // Later does not exist while the scene loads, so the handler named Lost, which is bound to
        // the same slider, has no target then. Its list must still be empty at the end.
        Dials later = new Node("Later").Add<Dials>(), dials = Scenes.Find("Machine")!.Get<Dials>()!;

        Turn("Count", 4);
        // A fraction does not fit Count's int parameter: 2.5 arrives as 0, the second entry in the
        // list below.
        Turn("Count", 2.5f);
        Turn("Speed", 1.5f);
        Turn("Press", 1);
        Assert.Equal([4, 0, "1.5 alone", "pressed"], dials.Got);
        Assert.Equal("1", handler.sliderText.Text);
        // People see the value as they write numbers themselves.
        CultureInfo before = CultureInfo.CurrentCulture;
        CultureInfo.CurrentCulture = new CultureInfo("de-DE");
        Turn("Speed", 3.5f);
        CultureInfo.CurrentCulture = before;
        Assert.Equal(("3,5 alone", "3,5"), (dials.Got[^1], handler.sliderText.Text));
        // Nothing to call, or two of them.
        Turn("Missing", 7);
        // Twice has two overloads, so the name does not settle which to call. Neither runs, and
        // the label keeps 3,5 from the last call that worked.
        Turn("Twice", 8);
        Assert.Equal((5, "3,5"), (dials.Got.Count, handler.sliderText.Text));
        Assert.Empty(later.Got);

        void Turn(string method, float value)
        {
            handler.methodName = method;
            handler.slider.Value = value;
        }
    }

    /// <summary>
    /// Time does not simply grow with length: 40 characters stay 2 seconds, 200 stay 6. Extra
    /// seconds are added on top, so 20 characters with 3 more stay 4.
    /// </summary>
    [Theory]
    [InlineData(10, 0, 1)]
    [InlineData(40, 0, 2)]
    [InlineData(200, 0, 6)]
    [InlineData(20, 3, 4)]
    public void A_message_stays_as_long_as_it_takes_to_read(int length, float more, float seconds)
    {
        using TestHost host = new(TestHost.Content);
        Node panel = new("Panel"), text = new("Text", panel);
        UiText label = text.Add<UiText>();
        ProtoDev_Info info = text.Add<ProtoDev_Info>();
        host.Run(3.9f);
        Assert.True(panel.Active);
        host.Run(0.2f);
        Assert.False(panel.Active);
        host.Run(3);

        ProtoDev_Info.instance!.showProtoDev_Info(new string('x', length), more);
        // A null message must neither clear the text nor change how long it stays.
        info.showProtoDev_Info(null);
        host.Run(seconds - 0.1f);
        Assert.Equal((true, length), (panel.Active, label.Text.Length));
        host.Run(0.2f);
        Assert.False(panel.Active);
    }
}
