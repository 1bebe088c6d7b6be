/*
 * Checks which lines GameLog writes and how many exceptions it records before it falls silent.
 */
namespace Game.Tests;

public sealed class GameLogTests
{
    [Fact]
    public void Only_levels_that_are_switched_on_are_written()
    {
        using StringWriter log = new();
        using TestHost host = new(new HostOptions { Content = new MemorySource(), Log = log });
        // Without Settings there are no levels to compare with, and the line is written.
        GameLog.Write(this, GameLogLevel.DLevel4, "before the settings");
        new Node("Settings").Add<Settings>().featuresAsset = new FeatureOnOff { detailedDebugLevels = 1 | 64 };
        GameLog.Write(this, GameLogLevel.DNetwork | GameLogLevel.DLevel1, "on");
        // A line with two levels needs both switched on. DNetwork is on, as the line before shows,
        // but DLevel2 is not.
        GameLog.Write(this, GameLogLevel.DNetwork | GameLogLevel.DLevel2, "half on");
        Assert.Equal(["before the settings", "on"],
            log.ToString().Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(line => line.Split("GameLogTests: ")[1]));
    }

    [Fact]
    public void An_exception_of_every_frame_does_not_fill_the_log()
    {
        using TestHost host = new();
        // This is a budget that runs down: three of the ten exceptions are recorded. Setting it
        // again lets new ones through, and TakeErrors empties the list, so the second check sees
        // only the last.
        GameLog.ExceptionsToLog = 3;
        for (int i = 0; i < 10; i++) GameLog.LogException(typeof(GameLogTests), new InvalidDataException());
        Assert.Equal(3, host.TakeErrors().Count);
        GameLog.ExceptionsToLog = 1;
        GameLog.LogException(typeof(GameLogTests), new InvalidDataException());
        Assert.Single(host.TakeErrors());
    }
}
