/*
 * Checks the game's time: the frame counter, milliseconds per frame, the date with its offset, and
 * slow motion. The tests move time by hand through TestHost, with frames of a chosen length or a
 * jump of the date, so their numbers can be worked out beforehand.
 */
namespace Game.Tests;

public sealed class ClockTests
{
    [Fact]
    public void The_frame_counter_runs_round_without_ever_being_0()
    {
        using TestHost host = Program.StartInMenu();
        byte before = MainBase.byteFrameCounter;
        // 300 frames are more than two rounds of 127, so the step from 127 to 1 is surely met.
        for (int i = 0; i < 300; i++)
        {
            host.Frame();
            Assert.Equal(before == 127 ? 1 : before + 1, MainBase.byteFrameCounter);
            before = MainBase.byteFrameCounter;
        }
    }

    [Fact]
    public void Milliseconds_that_are_left_over_count_later()
    {
        using TestHost host = Program.StartInMenu();
        host.Frame(0.001f);
        int sum = 0;
        for (int i = 0; i < 1000; i++)
        {
            host.Frame(0.0166f);
            sum += MainBase.unscaledDeltaTimeMillis;
        }
        // 1000 frames of 16.6 ms are 16600 ms. Cutting each to 16 would lose 600, so the fractions
        // must be carried over. The range leaves room for float rounding.
        Assert.InRange(sum, 16598, 16601);
        // A frame of 30 seconds counts as only 1.
        host.Frame(30);
        Assert.Equal(1, MainBase.unscaledDeltaTime);
    }

    [Fact]
    public void The_hosts_date_and_seed_decide_what_is_drawn()
    {
        Assert.Equal(Draw(second: 1, seed: 1), Draw(second: 1, seed: 1));
        Assert.NotEqual(Draw(second: 1, seed: 1).Level, Draw(second: 2, seed: 1).Level);
        Assert.NotEqual(Draw(second: 1, seed: 1).Dice, Draw(second: 1, seed: 2).Dice);

        // Each draw starts a host of its own. The level's number follows the date, the dice follow
        // the seed, so changing one second or one seed changes the matching result.
        static (uint Level, int Dice) Draw(int second, int seed)
        {
            DateTimeOffset date = new(2031, 1, 1, 0, 0, second, TimeSpan.Zero);
            using TestHost host = new(new HostOptions { Content = new MemorySource(), Date = date, Seed = seed });
            return (new Node("Main").Add<Main>().RandomGenerator.NextUInt(), Rng.Shared.Range(0, int.MaxValue));
        }
    }

    [Fact]
    public void The_players_clock_shows_his_own_time_and_his_day_its_beginning()
    {
        using TestHost host = new(new HostOptions
        {
            Content = new MemorySource(), Date = new DateTimeOffset(1970, 1, 3, 1, 0, 0, TimeSpan.FromHours(5)),
        });
        // 01:00 on 3 January at +5 hours is 20:00 UTC on the 2nd, 24 + 20 = 44 hours after the
        // epoch. The local clock reads 48 + 1, and the local day began at 48.
        Assert.Equal((20 + 24, 1 + 48, 48), (Tools.getSecondsSinceEpoch() / 3600, Tools.getSecondsSinceEpochNow() / 3600,
            Tools.getSecondsSinceEpochFromOnlyFullDays() / 3600));
        host.Run(60, step: 1);
        long before = Tools.getTicks();
        TestHost.SkipDate(TimeSpan.FromDays(1));
        Assert.Equal(44 * 3600 + 60 + 86400, Tools.getSecondsSinceEpoch());
        // One day is 86,400,000 ms. The distance asked for last is 29 days back, 2,505,600,000 ms,
        // more than an int holds, so it stops at the limit.
        Assert.Equal(86400_000, Tools.timeSince(before));
        // Whoever asks for the distance gets one, also when the clock was set back by a month.
        Assert.Equal(int.MaxValue, Math.Abs(Tools.timeSince(before + TimeSpan.FromDays(30).Ticks)));
    }

    [Fact]
    public void Slow_motion_follows_real_time_and_ends_exactly()
    {
        using TestHost host = new();
        // Length, first scale, last scale: halfway through 0.3 seconds the scale is 0.25. The
        // scale falls to 0, so a slow motion counted in scaled time would crawl and not reach its
        // end.
        SlowMotionController.StartSlowMotion(0.3f, 0.5f, 0);
        Assert.Equal(0.5f, Time.Scale);
        host.Run(0.15f, 0.05f);
        Assert.Equal(0.25f, Time.Scale, 0.01f);
        host.Run(0.2f, 0.05f);
        Assert.Equal(0, Time.Scale);
        Assert.False(SlowMotionController.SlowMotionHandle.IsRunning);
        // With a length of 0 the last scale is there at once, before a frame has run.
        SlowMotionController.StartSlowMotion(0, 0.5f, 1);
        Assert.Equal(1, Time.Scale);
    }

    [Fact]
    public void Only_a_call_that_insists_ends_a_slow_motion()
    {
        using TestHost host = Program.StartInMenu();
        SlowMotionController.StartSlowMotion(10, 0.5f, 1);
        Main.instance!.SetTimescale(0, false);
        Assert.Equal(0.5f, Time.Scale);
        // The slow motion would last 10 seconds. A scale still at 0 after one of them shows that
        // it was ended and no longer writes its own.
        Main.instance.SetTimescale(0, true);
        host.Run(1);
        Assert.Equal(0, Time.Scale);
    }
}
