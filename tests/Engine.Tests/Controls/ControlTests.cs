/*
 * Drives the controls as a player would, with a simulated pointer and keyboard, and checks both
 * their state and the methods they call. Panel.prefab holds one control of each kind and binds
 * their events to the Receiver on its root, which records calls as text. Open has to follow the
 * creation of the host: it adds the event nodes, copies the panel and returns the list of calls.
 * From then on the tests act through the host and read that list, which keeps growing.
 */
using System.Numerics;

namespace Engine.Tests.Controls;

public sealed class ControlTests
{
    /// <summary>What content binds events to.</summary>
    public sealed class Receiver : Component
    {
        /// <summary>
        /// NotStored keeps the record out of what content can set. Numbers are written with the
        /// invariant culture, so the expected texts hold on machines with any language.
        /// </summary>
        [NotStored] public List<string> Calls = [];

        public void Changed() => Calls.Add("changed");
        public void Moved(float value) => Calls.Add("moved " + value.ToString(CultureInfo.InvariantCulture));
        public void Choose(int option) => Calls.Add("choose " + option.ToString(CultureInfo.InvariantCulture));
        public void Say(string text) => Calls.Add("say " + text);
        /// <summary>
        /// Bound first on the button, to show that the bindings after it still run.
        /// </summary>
        public void Fail() => throw new FormatException();
    }

    /// <summary>
    /// The rects are anchored bottom left with their pivot there, so screen places can be worked
    /// out: the slider covers x from 0 to 200 and y from 0 to 50. "#" as a binding's Target is the
    /// panel's root, where the Receiver sits. The dropdown's Item is an inactive model that is
    /// repeated for the options.
    /// </summary>
    private static readonly MemorySource Files = new()
    {
        ["resources/Panel.prefab"] = """
            {
              "Canvas": {}, "Raycaster": {}, "Receiver": {},
              "children": {
                "Slider": {
                  "rect": { "anchor": "bottomLeft", "pos": [0, 0], "pivot": [0, 0], "size": [200, 50] }, "Image": {},
                  "Slider": { "Value": 40, "Max": 100, "WholeNumbers": true, "Handle": "#Slider/Handle",
                              "Bindings": [{ "Target": "#", "Method": "Moved" }, { "Target": "#", "Method": "Changed" }] },
                  "children": { "Handle": { "rect": { "size": [20, 50] } } }
                },
                "Button": {
                  "rect": { "anchor": "bottomLeft", "pos": [0, 100], "pivot": [0, 0], "size": [200, 50] }, "Image": {},
                  "Button": { "Bindings": [{ "Target": "#", "Method": "Fail" }, { "Target": "#", "Method": "Choose", "Constant": "-1" },
                                           { "Target": "#", "Method": "Say", "Constant": "hello" }] }
                },
                "Toggle": {
                  "rect": { "anchor": "bottomLeft", "pos": [0, 200], "pivot": [0, 0], "size": [200, 50] }, "Image": {},
                  "Toggle": { "On": true, "Mark": "#Toggle/Mark" }, "children": { "Mark": {} }
                },
                "Dropdown": {
                  "rect": { "anchor": "bottomLeft", "pos": [0, 300], "pivot": [0, 0], "size": [200, 50] }, "Image": {},
                  "Dropdown": { "Options": ["none", "one", "two"], "Label": "#Dropdown/Label",
                                "List": "#Dropdown/List", "Item": "#Dropdown/List/Item",
                                "Bindings": [{ "Target": "#", "Method": "Choose" }] },
                  "children": {
                    "Label": { "UiText": { "RaycastTarget": false } },
                    "List": {
                      "active": false, "rect": { "anchor": "topLeft", "pivot": [0, 0], "size": [200, 300] }, "ColumnLayout": {},
                      "children": {
                        "Item": {
                          "active": false, "rect": { "size": [200, 50] }, "Image": {}, "Button": {},
                          "children": { "Text": { "UiText": {} } }
                        }
                      }
                    }
                  }
                },
                "Field": {
                  "rect": { "anchor": "bottomLeft", "pos": [300, 0], "pivot": [0, 0], "size": [200, 50] }, "Image": {},
                  "InputField": { "Text": "1", "Label": "#Field/Label", "Bindings": [{ "Target": "#", "Method": "Say" }] },
                  "children": { "Label": { "UiPlainText": {} } }
                }
              }
            }
            """,
    };

    /// <summary>The panel above, in a host that follows the mouse.</summary>
    private static Node Open(out List<string> calls)
    {
        // Without these two components the pointer would reach none of the controls.
        Node events = new("events");
        events.Add<EventSystem>();
        events.Add<PointerModule>();
        Node panel = ((Node)ContentStore.Current.Load("resources/Panel.prefab", null)!).Copy();
        // Hands out the list itself, not a snapshot, so tests see later calls in it and may clear
        // it.
        calls = panel.Get<Receiver>()!.Calls;
        return panel;
    }

    [Fact]
    public void A_slider_follows_the_finger_and_tells_every_change_once()
    {
        using TestHost host = new(Files, typeof(ControlTests).Assembly);
        Node panel = Open(out List<string> calls);
        Slider slider = panel.GetBelow<Slider>()!;
        UiRect handle = slider.Handle!;
        // The handle's anchor is the value as a share of the range: 40 of 100 gives 0.4.
        Assert.Equal((40f, 0.4f, 0), (slider.Value, handle.AnchorMin.X, calls.Count));      // what the file says is no change

        // About half of 200 gives a little over 50, rounded to 50 because of WholeNumbers. The
        // next position rounds to 50 again and reports nothing; the last is held at Max, 100.
        host.Hold(new Vector2(100.5f, 25));
        host.Hold(new Vector2(100, 25));
        host.Hold(new Vector2(500, 200));                   // beyond the threshold it follows wherever the finger goes
        host.Release();
        Assert.Equal(["moved 50", "changed", "moved 100", "changed"], calls);
        Assert.Equal(1, handle.AnchorMin.X);

        calls.Clear();
        // Lowering Max pulls 100 down to 30 and reports it. Then 12.4 rounds to 12, so setting 12
        // afterwards is no change and stays silent.
        slider.Max = 30;                                    // a value that no longer fits changes too
        slider.Value = 12.4f;
        slider.Value = 12;
        Assert.Equal(["moved 30", "changed", "moved 12", "changed"], calls);
        // NaN passes through ordinary comparisons with the limits, so it needs its own handling;
        // it ends as 0 and the handle stays at a valid place.
        slider.Value = float.NaN;                           // no number, as a broken file may hold
        Assert.Equal((0f, 0f), (slider.Value, handle.AnchorMin.X));
    }

    [Fact]
    public void A_click_calls_what_content_binds_with_its_constants()
    {
        using TestHost host = new(Files, typeof(ControlTests).Assembly);
        Node panel = Open(out List<string> calls);
        host.Tap(panel.Child("Button")!);
        // The constants are text in the file and are converted to the parameter's type: "-1"
        // reaches Choose as an int.
        Assert.Equal(["choose -1", "say hello"], calls);
        Assert.IsType<FormatException>(Assert.Single(host.TakeErrors()));   // the first one failed and stopped nobody

        // A disabled button ignores the tap, so the count stays at the two calls from before.
        panel.GetBelow<Button>()!.Enabled = false;
        host.Tap(panel.Child("Button")!);
        Assert.Equal(2, calls.Count);
    }

    [Fact]
    public void A_toggle_turns_over_with_each_click()
    {
        using TestHost host = new(Files, typeof(ControlTests).Assembly);
        Toggle toggle = Open(out _).GetBelow<Toggle>()!;
        // The mark follows On, which the file sets to true.
        Assert.True(toggle.Mark!.Active);
        host.Tap(toggle.Node);
        Assert.Equal((false, false), (toggle.On, toggle.Mark.Active));
        host.Tap(toggle.Node);
        Assert.Equal((true, true), (toggle.On, toggle.Mark.Active));
    }

    [Fact]
    public void A_dropdown_offers_its_options_and_closes_when_another_place_is_pressed()
    {
        using TestHost host = new(Files, typeof(ControlTests).Assembly);
        Node panel = Open(out List<string> calls);
        Dropdown dropdown = panel.GetBelow<Dropdown>()!;
        host.Tap(dropdown.Node);
        Assert.True(dropdown.List!.Active);
        // Child 0 is the model, so the options start at 1 and child 3 is "two", whose value is 2.
        host.Tap(dropdown.List.Child(3));
        Assert.Equal((2, "two", false), (dropdown.Value, dropdown.Label!.Text, dropdown.List.Active));
        Assert.Equal(["choose 2"], calls);

        host.Tap(dropdown.Node);
        Assert.Equal(4, dropdown.List.ChildCount);          // the model and three options, none left from before
        // Lies outside the panel's controls and the open list, which ends at y 650.
        host.Tap(new Vector2(700, 1000));
        Assert.False(dropdown.List.Active);

        // Value 2 no longer exists in a list of one, so it falls back to 0 and the label follows.
        dropdown.Options = ["only"];
        Assert.Equal((0, "only"), (dropdown.Value, dropdown.Label.Text));
    }

    [Fact]
    public void An_input_field_takes_the_keyboard_while_it_is_selected()
    {
        using TestHost host = new(Files, typeof(ControlTests).Assembly);
        Node panel = Open(out List<string> calls);
        InputField field = panel.GetBelow<InputField>()!;
        // Nothing is selected yet, so this text must not arrive.
        host.Type("lost");
        host.Tap(field.Node);
        // The cursor is behind the "1", giving "120". Left moves it in front of the 0, and
        // Backspace removes the 2, which leaves "10". The two typed characters are told as one
        // change.
        host.Type("20");
        host.Press(Key.Left);
        host.Press(Key.Backspace);
        Assert.Equal(("10", "10"), (field.Text, field.Label!.Text));
        Assert.Equal(["say 120", "say 10"], calls);

        // Enter ends the selection, so the text after it is dropped. The field is then tapped
        // again, so that pressing another place is tested as a second way to leave it.
        host.Press(Key.Enter);
        host.Type("lost");
        host.Tap(field.Node);
        host.Tap(new Vector2(700, 1000));
        host.Type("lost");
        Assert.Equal("10", field.Text);
    }
}
