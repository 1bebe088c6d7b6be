/*
 * Keeps the game state in step with the mission area's panel. OnFrame calls it each frame, and it
 * acts only when the two disagree: a panel that is open or loading brings the state MissionArea, a
 * missing one brings back MainMenu and the menu's character.
 */
namespace Game;

public sealed partial class Main
{
    /// <summary>The meta area is there with its panel, however that came and went.</summary>
    private void WatchMissionArea()
    {
        GameState state = RuntimeStatisticsValues.GameState;
        if (state is not (GameState.MainMenu or GameState.MissionArea) || GUIPanels.instance.Live() is not GUIPanels panels) return;
        bool open = panels.isPanelActiveOrLoading(PanelId.UiCanvas_MissionArea);
        // After the change below both sides agree again, so the clearing up runs once for each
        // closing, not in every frame.
        if (open == (state == GameState.MissionArea)) return;
        SetGameState(open ? GameState.MissionArea : GameState.MainMenu);
        if (open) return;
        SceneDissolve.Begin();
        Tools.Destroy(MissionFixes.instance.Live()?.Node);
        MainMenuCamera.instance.Live()?.ShowMenuCharacter(true);
    }
}
