namespace Game;

public sealed partial class Main
{
    /// <summary>The meta area lies in the menu's scene, switched off, and appears with its panel.</summary>
    private void WatchMissionArea()
    {
        GameState state = RuntimeStatisticsValues.GameState;
        if (state is not (GameState.MainMenu or GameState.MissionArea) || GUIPanels.instance.Live() is not GUIPanels panels) return;
        bool open = panels.isPanelActiveOrLoading(PanelId.UiCanvas_MissionArea);
        if (open == (state == GameState.MissionArea)) return;
        if (MissionFixes.instance.Live() is MissionFixes area) area.Node.Root.Active = open;
        SetGameState(open ? GameState.MissionArea : GameState.MainMenu);
        if (open) MissionFixes.instance.Live()?.CheckMetaCamera();
        else MainMenuCamera.instance.Live()?.ShowMenuCharacter(true);
    }
}
