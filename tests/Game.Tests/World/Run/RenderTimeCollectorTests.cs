/*
 * Checks how frame rates are measured in windows, averaged in pairs and appended to the level's
 * averageFpsString. The constructor stops the level's own start-up, so the tests set
 * InitializeState by hand, and Window feeds the host evenly spaced frames at a chosen rate.
 */
namespace Game.Tests;

public sealed class RenderTimeCollectorTests : IDisposable
{
    private readonly LoaderHost game = new();
    private readonly LevelController level = new Node("Level").Add<LevelController>();
    private readonly RenderTimeCollector collector = new Node("Camera").Add<RenderTimeCollector>();

    public RenderTimeCollectorTests()
    {
        Routines.Shared.Kill(level.InitializeRoutineHandle);
        level.Enabled = false;
        collector.startDelay = 0;
    }

    public void Dispose() => game.Dispose();

    /// <summary>One number for two windows of a second each, once the road stands.</summary>
    [Theory]
    [InlineData(1, 2, "2")]
    [InlineData(1, 4, "2")]
    [InlineData(0.25f, 0.5f, "1")]
    public void A_run_is_told_how_many_pictures_a_second_it_had(float first, float second, string reported)
    {
        Window(first);
        Assert.Equal(first, collector.getAvgFps());
        Window(second);
        // The pair is complete, so the average falls back to -1, but nothing is written before the
        // state reaches 10,000.
        Assert.Equal(("", -1f), (level.averageFpsString.ToString(), collector.getAvgFps()));
        level.InitializeState = 10_000;
        for (int i = 0; i < 2; i++)
        {
            Window(first);
            Window(second);
        }
        // 1.5 and 2.5 both come out as 2, so halves go to the even number, while 0.375 is reported
        // as 1 and not 0.
        Assert.Equal(reported + "," + reported, level.averageFpsString.ToString());
    }

    [Fact]
    public void It_waits_for_game_time_and_ends_a_long_report()
    {
        level.InitializeState = 10_000;
        collector.startDelay = 1;
        Time.Scale = 0;
        game.Run(5);
        Assert.Equal((0f, -1f), (collector.fps, collector.getAvgFps()));
        // Time.Scale stays 0 below, yet windows still finish: the delay counts game time, the
        // windows do not.
        collector.startDelay = 0;
        foreach (int length in new[] { 949, 950 })
        {
            level.averageFpsString.Clear().Append('9', length);
            Window(64);
            Window(64);
            // A comma and "64" turn 949 characters into 952; at 950 nothing more is added.
            Assert.Equal(length == 949 ? 952 : 950, level.averageFpsString.Length);
        }
    }

    private void Window(float fps)
    {
        // 64 gives 64 frames of 1/64 second; 0.25 gives one frame of four seconds.
        for (int i = 0; i < Math.Max(1, fps); i++) game.Frame(1 / fps);
    }
}
