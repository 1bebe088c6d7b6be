namespace Game;

public sealed partial class Main
{
    /// <summary>What the menu does once it is loaded.</summary>
    public GameState OverrideGameStateOnMenuLoaded { get; set; } = GameState.MainMenu;
    public string MenuArgument { get; set; } = "";

    /// <summary>Leaves for the menu, which then does what the state asks for with the argument.</summary>
    public void loadMenu(string argument, GameState state) => NotYet.Say();

    /// <summary>Back to the journal, where the mission's reward waits.</summary>
    public void loadMenuMissionCompleted() => NotYet.Say();
}
