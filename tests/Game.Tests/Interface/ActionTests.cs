/*
 * Tests how input becomes action. EventHandler queues what eventReceived is given and works it off
 * in later frames, whereas DefaultBehaviour acts during the call; InputListener instead finds a
 * component method by name and fills its parameters by type. Start must run before Actions is
 * read, because that goes through EventHandler.instance.
 */
using static Game.Tests.PanelProgram;

namespace Game.Tests;

public sealed class ActionTests
{
    private static EventHandler Actions => EventHandler.instance!;

    [Fact]
    public void Clicks_wait_for_the_delay_and_direct_calls_do_not()
    {
        using TestHost host = Start();
        Time.Scale = 0;
        Actions.inputPressDelay = 0.5f;
        Actions.eventReceived(ID.Event_OpenPanel, "19");
        // The delay counts real time, since the game's own stands still; 0.4 of 0.5 seconds is too
        // early.
        host.Run(0.4f);
        Assert.Equal(0, Manager.loadingPanelsCount);
        Actions.DefaultBehaviour(ID.Event_OpenPanel, "19");
        Assert.Equal((1, 1), (Manager.loadingPanelsCount, InputHandler.instance!.inputUsedForFrame));
        host.Run(0.4f);
        Actions.eventReceived(ID.Event_OpenPanel, "19");
        host.Until(() => Manager.activePanelCount == 3);
    }

    [Theory]
    [InlineData("an action without a handler, then one with", true, ID.Button_Pause, ID.Event_OpenPanel)]
    [InlineData("two with handlers", false, ID.None, ID.Event_OpenPanel)]
    [InlineData("numbers that are no actions", true, ID.LAST, (ID)(-1), ID.Event_OpenPanel)]
    public void One_action_runs_in_a_frame(string what, bool opens, params ID[] queued)
    {
        using TestHost host = Start();
        // All are queued before a frame runs. Entries without a handler are passed over, but
        // ID.None counts as handled: it uses up the frame, and the action behind it is dropped,
        // not postponed.
        foreach (ID id in queued) Actions.eventReceived(id, "19");
        host.Run(0.5f);
        Assert.True(opens == Manager.isPanelActive(PanelId.UiCanvas_DailyMissions), what);
        Actions.eventReceived(ID.Event_OpenPanel, "26");
        Actions.BlockFrameEvents();
        host.Run(0.5f);
        Assert.False(Manager.isPanelActive(PanelId.UiCanvas_Leaderboards));
    }

    [Fact]
    public void A_listener_calls_what_its_content_names_with_what_fits()
    {
        using TestHost host = Start();
        Node node = new("Called");
        Called called = node.Add<Called>();
        InputListener listener = node.Add<InputListener>();
        (listener.target, listener.componentName, listener.methodName, listener.arg1) = (node, nameof(Called), nameof(Called.Take), "x7");
        listener.OnPointerClick(new PointerEvent());
        // "x7" is no number, so both numeric parameters become 0 while the string gets it whole.
        // The node parameter receives the target.
        Assert.Equal((0, 0f, "x7", ID.None, node), called.Taken);

        host.Frame();
        // This changes only the node that is passed along; the method is still called on the
        // component of target, as "Other" has no Called.
        listener.replaceTarget = new Node("Other");
        listener.SetArgs("7", ID.Button_Back);
        listener.OnPointerClick(new PointerEvent());
        listener.SetArg1("8");
        // The second click of a frame.
        listener.OnPointerClick(new PointerEvent());
        Assert.Equal((7, 7f, "7", ID.Button_Back, listener.replaceTarget), called.Taken);

        host.Frame();
        listener.methodName = "Missing";
        // Nothing is asserted afterwards: a name without a method must simply not throw.
        listener.OnPointerClick(new PointerEvent());
    }

    public sealed class Called : Component
    {
        /// <summary>
        /// Keeps the latest call only, so an ignored click shows as an unchanged value.
        /// </summary>
        public (int, float, string, ID, Node) Taken { get; private set; }

        public void Take(int whole, float number, string text, ID id, Node node) => Taken = (whole, number, text, id, node);
    }
}
