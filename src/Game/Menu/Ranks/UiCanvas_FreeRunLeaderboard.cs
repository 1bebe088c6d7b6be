namespace Game;

public sealed partial class UiCanvas_FreeRunLeaderboard : GUIPanel
{
    /// <summary>Since the panel was opened.</summary>
    public int opponentsPassed { get; private set; }

    public void PopulateLeaderboards() => NotYet.Say();
}
