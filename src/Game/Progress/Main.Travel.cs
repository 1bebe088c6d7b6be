namespace Game;

// The ways between menu and run, for all who send the player there. What happens on them lies in App.
public sealed partial class Main
{
    /// <summary>For development: where runs begin, a site that is open for this time, whatever the player has reached.</summary>
    public static Site? RunSite { get; set; }

    /// <summary>What the menu does once it is loaded.</summary>
    public GameState OverrideGameStateOnMenuLoaded { get; set; } = GameState.MainMenu;
    public string MenuArgument { get; set; } = "";

    /// <summary>Characters of the menu still leave it, while the run's road is already built.</summary>
    internal RoutineHandle MenuDeparture { get; private set; }

    /// <summary>Leaves for the menu, which then does what the state asks for with the argument.</summary>
    public partial void loadMenu(string argument, GameState state);

    /// <summary>Back to the journal, where the mission's reward waits.</summary>
    public partial void loadMenuMissionCompleted();

    /// <summary>Sets the speed of the game's time. A slow motion under way goes on unless this is to end it.</summary>
    public partial void SetTimescale(float scale, bool endSlowMotion);
}
