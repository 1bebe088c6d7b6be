/*
 * Checks the queue that starts bundle loads, limits how many run at once, hands them over in order
 * and begins hanging ones anew. The tests drive a queue of their own: Frame advances the game's
 * clock and then polls and starts loads by hand, and Run repeats this in steps of 0.1 seconds. The
 * fields simulateStuck, disableUpdate and randomSlowLoad make loads hang or dawdle on purpose. A
 * hidden node on the loading screen shows whether the player is told of a slow load.
 */
namespace Game.Tests;

public sealed class LoadQueueTests : IDisposable
{
    private readonly LoaderHost game = new(new MemorySource { ["builtin/A.txt"] = "a", ["builtin/B.txt"] = "b" });
    private readonly BundleLoadQueue queue;
    private readonly LoadingScreenBase screen = new Node("Screen").Add<LoadingScreenBase>();

    public LoadQueueTests()
    {
        queue = new BundleLoadQueue("test") { myBundle = Assets.BuiltIn };
        screen.errorMessageHolder = new Node("Slow") { Active = false };
    }

    public void Dispose() => game.Dispose();

    private bool PlayerIsTold => screen.errorMessageHolder.Active;

    /// <summary>
    /// The letters count up from A, and only A and B have files. A third request therefore asks for
    /// C.txt and ends without an asset.
    /// </summary>
    private BundleLoadRequest[] Ask(params int[] costs) =>
        [.. costs.Select((cost, i) => queue.Enqueue("builtin/" + (char)('A' + i) + ".txt", (byte)cost, true))];

    private void Frame(float seconds = 0.1f)
    {
        game.Frame(seconds);
        // Completions are polled before new loads start, so the room that a finished load leaves
        // can be used in the same frame.
        queue.PollCompletions();
        queue.StartPendingLoads();
    }

    private void Run(float seconds)
    {
        for (int left = (int)MathF.Round(seconds / 0.1f); left > 0; left--) Frame();
    }

    /// <summary>
    /// With a cost of 1, five loads begin per pass until 15 are under way; with a cost of 3, two
    /// per pass until there are four. Loads without cost all begin at once. In the last row the
    /// cheap fourth load does not overtake the third, which has to wait.
    /// </summary>
    [Theory]
    [InlineData(new[] { 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1 }, new[] { 5, 10, 15, 15 })]
    [InlineData(new[] { 3, 3, 3, 3, 3, 3, 3 }, new[] { 2, 4, 4 })]
    [InlineData(new[] { 0, 0, 0, 0, 0, 0, 0, 0 }, new[] { 8 })]
    [InlineData(new[] { 4, 4, 4, 1 }, new[] { 2, 2 })]
    public void Loads_begin_in_order_and_a_few_at_a_time(int[] costs, int[] begunAfterPass)
    {
        queue.disableUpdate = true;
        BundleLoadRequest[] loads = Ask(costs);
        foreach (int begun in begunAfterPass)
        {
            Frame();
            // Exactly the first loads of the list have begun, with started at 1; the others are
            // still at 0.
            Assert.Equal(loads.Select((_, i) => (byte)(i < begun ? 1 : 0)), loads.Select(load => load.started));
        }
    }

    [Fact]
    public void What_is_loaded_waits_for_all_that_was_asked_for_before()
    {
        BundleLoadRequest[] loads = Ask(1, 1, 1);
        loads[0].simulateStuck = true;
        Run(1);
        Assert.DoesNotContain(loads, load => load.IsDone);
        loads[0].simulateStuck = false;
        Frame();
        Assert.All(loads, load => Assert.True(load.IsDone));
        // C.txt does not exist, so its load is done but has no asset: IsDone alone does not say
        // that something was found.
        Assert.Equal(["a", "b", null], loads.Select(load => load.asset == null ? null : ((TextAsset)load.asset).Text));
    }

    [Fact]
    public void A_path_has_one_request_until_the_cache_is_cleared()
    {
        BundleLoadRequest first = queue.Enqueue("builtin/A.txt", 1, true);
        // The cost of the second call does not matter: the request for that path is handed out
        // again as it is.
        Assert.Same(first, queue.Enqueue("builtin/A.txt", 3, true));
        Run(0.3f);
        Assert.True(queue.Enqueue("builtin/A.txt", 1, true).IsDone);
        queue.ClearCache();
        BundleLoadRequest next = queue.Enqueue("builtin/A.txt", 1, false);
        Assert.False(next.IsDone);
        // With false as the last argument the request is not shared, so the same path gives a new
        // one each time.
        Assert.NotSame(next, queue.Enqueue("builtin/A.txt", 1, false));
    }

    [Fact]
    public void A_load_that_hangs_begins_anew_twice_and_the_player_is_told_until_it_is_there()
    {
        BundleLoadRequest load = Ask(1)[0];
        // 49 frames make 4.9 seconds, just short of the limit. The next 5 seconds pass it once,
        // and after the second retry the load is left without a time limit, so 20 more seconds add
        // no third.
        Hang(4.9f);
        Assert.Equal((0, false), ((int)load.retryCount, PlayerIsTold));
        Hang(5);
        Assert.Equal((1, true), ((int)load.retryCount, PlayerIsTold));
        Hang(20);
        Assert.Equal((2, BundleLoadRequest.Untimed, true), ((int)load.retryCount, load.frameDone, PlayerIsTold));
        load.simulateStuck = false;
        Frame();
        Assert.Equal((true, "a", false), (load.IsDone, ((TextAsset)load.asset!).Text, PlayerIsTold));

        void Hang(float seconds)
        {
            for (int left = (int)MathF.Round(seconds / 0.1f); left > 0; left--)
            {
                // Set anew before each frame, because a fresh attempt no longer hangs by itself,
                // as the next test shows.
                load.simulateStuck = true;
                Frame();
            }
        }
    }

    [Fact]
    public void The_message_goes_when_the_second_attempt_succeeds()
    {
        BundleLoadRequest load = Ask(1)[0];
        load.simulateStuck = true;
        game.Until(() =>
        {
            Frame();
            return PlayerIsTold;
        });
        Frame();
        Assert.Equal((true, false), (load.IsDone, PlayerIsTold));
    }

    [Fact]
    public void What_may_come_too_late_is_given_up_and_makes_room()
    {
        queue.disableUpdate = true;
        // The cost of 15 takes up all the room, so the second load can begin only once the first
        // is given up.
        BundleLoadRequest[] loads = Ask(15, 1);
        loads[0].canTimeout = true;
        Run(4.9f);
        Assert.Equal((1, 0), (loads[0].started, loads[1].started));
        Run(0.3f);
        // After 5.2 seconds in all, the first load counts as done without an asset instead of
        // being tried again.
        Assert.Equal((true, null, 1), (loads[0].IsDone, loads[0].asset, loads[1].started));
    }

    [Fact]
    public void A_slow_disk_can_be_played()
    {
        queue.randomSlowLoad = 2;
        BundleLoadRequest[] loads = Ask(1, 1, 1);
        Frame();
        // Below zero, frameDone holds the delay still to come in milliseconds, here up to the 2
        // seconds set above.
        Assert.All(loads, load => Assert.InRange(load.frameDone, -2000, 0));
        int longest = -loads.Min(load => load.frameDone);
        // With a longest delay of 1230 this runs 1.08 seconds, rounded to 11 frames or 1.1
        // seconds, so that load is still open; 4 more frames reach 1.5 seconds. A delay below 150
        // gives a negative time and no frame at all.
        Run(longest / 1000f - 0.15f);
        Assert.Contains(loads, load => !load.IsDone);
        Run(0.4f);
        Assert.All(loads, load => Assert.True(load.IsDone));
    }
}
