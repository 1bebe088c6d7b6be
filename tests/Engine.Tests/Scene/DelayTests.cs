/*
 * Checks delayed calls by method name: when they come, in what order, and how they are dropped.
 * Probes write to the told list, and the tests advance the host and count or compare the entries.
 */
namespace Engine.Tests.Scene;

public sealed class DelayTests
{
    private readonly List<string> told = [];

    [Fact]
    public void Calls_come_when_due_the_oldest_first_each_for_itself()
    {
        using TestHost host = new();
        Probe a = Probe.On("a", told), b = Probe.On("b", told);
        a.Delay("Later", 0.2f);
        b.Delay("Later", 0.1f);
        b.Delay("Later", 0.1f);
        // A disabled component still gets its call, which makes the third one at 0.2 seconds.
        a.Enabled = false;
        Assert.Equal(0, Count());
        host.Run(0.1f, 0.02f);
        Assert.Equal(2, Count());
        host.Run(0.1f, 0.02f);
        Assert.Equal(3, Count());
    }

    [Fact]
    public void A_call_due_later_in_the_same_frame_comes_after_an_earlier_one()
    {
        using TestHost host = new();
        Probe a = Probe.On("a", told), b = Probe.On("b", told);
        Probe c = Probe.On("c", told);
        // Asked for in the order b, a, c but due in the order c, b, a, so only sorting by due time
        // gives the expected list.
        b.Delay("Later", 0.01f);
        a.Delay("Later", 0.02f);
        c.Delay("Later", 0.005f);
        host.Frame();
        Assert.Equal(["c later", "b later", "a later"], told.Where(text => text.EndsWith("later")));
    }

    [Fact]
    public void Calls_are_dropped_by_name_or_with_their_component()
    {
        using TestHost host = new();
        Probe a = Probe.On("a", told), b = Probe.On("b", told);
        a.Delay("Later", 0);
        b.Delay("Later", 0);
        b.Delay("Tell", 0);
        a.CancelDelay("Later");
        b.RemoveNow();
        host.Frame();
        Assert.Equal(0, Count());
    }

    [Fact]
    public void A_call_asked_for_by_a_delayed_call_waits_for_the_next_frame()
    {
        using TestHost host = new();
        Probe a = Probe.On("a", told);
        // Asks again from inside the call. If this were served in the same frame, a delay of 0
        // would never let the frame end.
        a.Does["later"] = () => a.Delay("Later", 0);
        a.Delay("Later", 0);
        host.Frame();
        Assert.Equal(1, Count());
        host.Frame();
        Assert.Equal(2, Count());
    }

    /// <summary>
    /// The probes may tell of other things as well, so only entries from Later are counted.
    /// </summary>
    private int Count() => told.Count(text => text.EndsWith("later"));
}
