/*
 * Starts the game with resource loads failing at random and checks that it still reaches the main
 * menu.
 */
namespace Game.Tests.Resources;

public sealed class FailingLoadTests
{
    [Theory]
    [InlineData(20)]
    [InlineData(50)]
    public void The_game_starts_although_loads_fail_at_random(int percentage)
    {
        using TestHost host = Program.StartInMenu(content: new ChangedContent("resources/RUdeza/Features.asset",
            "{ \"type\": \"FeatureOnOff\", \"RandomlyFailResourceLoadPercentage\": " + percentage.ToString(CultureInfo.InvariantCulture) + " }"));
        // Arriving in the menu is not enough: no quit may be requested, and the texts must have
        // been loaded.
        Assert.Equal((false, GameState.MainMenu), (host.QuitRequested, Program.State));
        Assert.Equal("Korvel", LocalizationTable.Get(TextId.character_Zuvovo));
    }
}
