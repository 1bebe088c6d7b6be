namespace Game;

/// <summary>The last two are only asked for, never current.</summary>
public enum GameState
{
    DatabaseLoad = 0, Init, MainMenu, LoadingScreen, Game, ModelPreview, MissionArea, MenuWithoutHome, RestartMission,
}
