namespace Game.Tests;

public sealed class ShippedContentTests
{
    [Fact]
    public void The_content_that_the_game_is_shipped_with_passes_its_check()
    {
        using TestHost host = new(TestHost.Content, typeof(ResLoad).Assembly);
        // Idle lines of later.txt (C106) are left to the tool: they appear when branches each bring a part of what was missing.
        Assert.DoesNotContain(TestHost.CheckContent(), fault =>
            fault.Contains(": error ", StringComparison.Ordinal) && !fault.Contains("C106", StringComparison.Ordinal));
    }
}
