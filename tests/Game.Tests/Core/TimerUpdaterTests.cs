/*
 * Checks the label that TimerUpdater keeps up to date from a callback, with game time stopped.
 */
namespace Game.Tests;

public sealed class TimerUpdaterTests
{
    [Fact]
    public void The_time_left_is_shown_in_real_time_and_never_below_0()
    {
        using TestHost host = Program.StartInMenu();
        Node node = new("timer") { Active = false };
        UiText text = node.Add<UiText>();
        TimerUpdater timer = node.Add<TimerUpdater>();
        timer.textToUpdate = text;
        int left = 3;
        // Every reading lowers the number, so it soon goes negative; the label must then stay at
        // "0m 0s".
        timer.SetExternalTimerPasser(() => left--);
        node.Active = true;
        Assert.Equal("0m 2s", text.Text);
        Time.Scale = 0;
        host.Run(1.1f);
        Assert.Equal("0m 1s", text.Text);
        host.Run(5);
        Assert.Equal("0m 0s", text.Text);
    }
}
