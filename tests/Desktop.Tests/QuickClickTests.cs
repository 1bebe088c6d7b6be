/*
 * Checks how clicks too short to be seen are found. In each frame the digit counts the presses
 * told, and d or u says whether the button was seen down or up.
 */
using Desktop;

namespace Desktop.Tests;

public sealed class QuickClickTests
{
    /// <summary>Frame by frame: presses that the server told, and whether the button was seen down.</summary>
    [Theory]
    [InlineData("an ordinary click", "1d 0d 0u 0u", "....")]
    [InlineData("seen a frame later", "1u 0d 0u 0u", "....")]
    [InlineData("seen a frame earlier", "0d 1u 0u 0u", "....")]
    [InlineData("over within a frame", "1u 0u 0u 0u", ".x..")]
    [InlineData("twice", "1u 1u 0u 0u", ".xx.")]
    [InlineData("after a seen one", "1d 0u 1u 0u", "...x")]
    public void A_click_is_missed_when_the_button_was_never_seen_down(string what, string frames, string missed)
    {
        QuickClicks clicks = new();
        // One object sees the frames in order, as it compares neighbours: after "1u" it must wait,
        // since "0d" may follow, so a miss shows one frame later.
        string found = string.Concat(frames.Split(' ').Select(frame => clicks.FindMissed(frame[0] - '0', frame[1] == 'd') ? 'x' : '.'));
        Assert.True(missed == found, what + ": " + found);
    }
}
