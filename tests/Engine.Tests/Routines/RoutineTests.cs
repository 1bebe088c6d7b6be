/*
 * Steps routines through a TestHost frame by frame and checks when they start, wait, pause and
 * end. Run takes an iterator that yields Wait values and returns a handle, whose IsRunning is what
 * the tests mostly look at. The iterators Once and Steps serve as simple routines; Steps also
 * writes its progress to the told list, so that order and clean-up can be compared. Routines run
 * either on the shared runner or on a component, which ends its own.
 */
namespace Engine.Tests;

public sealed class RoutineTests
{
    private readonly List<string> told = [];

    /// <summary>
    /// Pairs a wait with the number of frames of 0.02 seconds it lasts: 0.1 seconds take 0.1 / 0.02
    /// = 5 frames. Zero and negative waits still last one frame.
    /// </summary>
    public static TheoryData<Wait, int> Waits => new()
    {
        { Wait.NextFrame, 1 }, { Wait.Frames(3), 3 }, { Wait.Frames(0), 1 }, { 0f, 1 }, { -1f, 1 },
        { 0.1f, 5 }, { Wait.RealSeconds(0.1f), 5 },
    };

    [Theory]
    [MemberData(nameof(Waits))]
    public void A_wait_ends_after_so_many_frames(Wait wait, int frames)
    {
        using TestHost host = new();
        RoutineHandle handle = Routines.Shared.Run(Once(wait));
        for (int i = 0; i < frames; i++)
        {
            // Asked before each frame, so a wait that ends too early fails here and one that ends
            // too late fails after the loop.
            Assert.True(handle.IsRunning);
            host.Frame(0.02f);
        }
        Assert.False(handle.IsRunning);
    }

    [Fact]
    public void Game_time_can_stand_still_while_real_time_goes_on()
    {
        using TestHost host = new();
        Time.Scale = 0;
        RoutineHandle game = Routines.Shared.Run(Once(0.1f)), real = Routines.Shared.Run(Once(Wait.RealSeconds(0.1f)));
        // This one waits for another routine instead of a time, so it can end only because real
        // time goes on at a scale of 0.
        RoutineHandle other = Routines.Shared.Run(Once(Wait.For(real)));
        host.Run(0.3f);
        Assert.True(game.IsRunning);
        Assert.False(real.IsRunning || other.IsRunning);
    }

    [Fact]
    public void The_first_step_comes_inside_the_call_and_no_second_one_in_that_frame()
    {
        using TestHost host = new();
        // With a count of 1 there is no yield, so the routine is over before Run returns.
        Assert.False(Routines.Shared.Run(Steps("short", 1)).IsRunning);
        RoutineHandle inner = default;
        Routines.Shared.Run(Starter());
        host.Frame();
        // The inner routine was started during this frame. Its first step ran inside Run, and its
        // second has to wait for the next frame.
        Assert.Equal(["short 1", "starter", "inner 1"], told);
        host.Frame();
        Assert.Equal("inner 2", told[^1]);
        Assert.True(inner.IsRunning);

        IEnumerator<Wait> Starter()
        {
            told.Add("starter");
            yield return Wait.NextFrame;
            inner = Routines.Shared.Run(Steps("inner", 9));
        }
    }

    [Fact]
    public void A_killed_routine_runs_its_finally_blocks_and_one_that_kills_itself_finishes_its_step()
    {
        using TestHost host = new();
        RoutineHandle self = default;
        // Run returns at the first yield, so self holds the handle by the time the routine resumes
        // and kills itself.
        self = Routines.Shared.Run(Suicide());
        RoutineHandle tagged = Routines.Shared.Run(Steps("tagged", 9), tag: "t"), other = Routines.Shared.Run(Steps("other", 9));
        host.Frame();
        // Entries from Steps contain a space and are filtered out. The kill takes effect at the
        // next yield, so "after" is told and "never" is not.
        Assert.Equal(["before", "after", "finally"], told.Where(text => !text.Contains(' ')));
        Routines.Shared.KillTag("t");
        Assert.False(tagged.IsRunning);
        Assert.Contains("tagged ends", told);
        Assert.True(other.IsRunning);
        Routines.Shared.Kill(other);
        // A second kill must do nothing, or the finally block would be told twice.
        Routines.Shared.Kill(other);
        Assert.Single(told, "other ends");

        IEnumerator<Wait> Suicide()
        {
            try
            {
                yield return Wait.NextFrame;
                told.Add("before");
                Routines.Shared.Kill(self);
                told.Add("after");
                yield return Wait.NextFrame;
                told.Add("never");
            }
            finally { told.Add("finally"); }
        }
    }

    [Fact]
    public void A_paused_routine_stands_while_its_wait_goes_on()
    {
        using TestHost host = new();
        RoutineHandle handle = Routines.Shared.Run(Once(0.1f));
        Routines.Shared.Pause(handle);
        host.Run(0.3f);
        Assert.True(handle.IsRunning);
        Routines.Shared.Resume(handle);
        // One frame is enough, because the 0.1 seconds ran out during the pause.
        host.Frame();
        Assert.False(handle.IsRunning);
    }

    [Fact]
    public void A_component_s_routines_end_with_its_node_but_not_with_the_shared_ones()
    {
        using TestHost host = new();
        MeshFilter component = new Node("a").Add<MeshFilter>();
        RoutineHandle own = component.Run(Steps("own", 99)), shared = Routines.Shared.Run(Steps("shared", 99));
        Routines.Shared.KillAll();
        // Disabling the component leaves its routine running; only the inactive node below ends
        // it, within the assignment itself.
        component.Enabled = false;
        host.Frame();
        Assert.True(own.IsRunning);
        Assert.False(shared.IsRunning);
        component.Node.Active = false;
        Assert.False(own.IsRunning);
        Assert.Contains("own ends", told);
        Assert.False(component.Run(Steps("inactive", 99)).IsRunning);
    }

    [Fact]
    public void An_exception_ends_its_routine_only()
    {
        using TestHost host = new();
        RoutineHandle bad = Routines.Shared.Run(Bad()), good = Routines.Shared.Run(Steps("good", 9));
        host.Frame();
        Assert.False(bad.IsRunning);
        Assert.True(good.IsRunning);
        Assert.Single(host.TakeErrors());

        static IEnumerator<Wait> Bad()
        {
            yield return Wait.NextFrame;
            throw new InvalidOperationException("on purpose");
        }
    }

    private static IEnumerator<Wait> Once(Wait wait)
    {
        yield return wait;
    }

    /// <summary>
    /// There is no yield after the last step, so the routine ends together with it. The finally
    /// block also runs when a kill disposes the iterator; it stays silent for a count of 1.
    /// </summary>
    private IEnumerator<Wait> Steps(string name, int count)
    {
        try
        {
            for (int step = 1; step <= count; step++)
            {
                told.Add(name + " " + step);
                if (step < count) yield return Wait.NextFrame;
            }
        }
        finally { if (count > 1) told.Add(name + " ends"); }
    }
}
