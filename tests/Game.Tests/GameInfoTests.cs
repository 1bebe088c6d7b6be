/*
 * Fails when GameInfo.Name is null or has no characters.
 */
namespace Game.Tests;

public sealed class GameInfoTests
{
    [Fact]
    public void The_game_has_a_name() => Assert.NotEmpty(GameInfo.Name);
}
