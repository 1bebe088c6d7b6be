namespace Game;

/// <summary>The states of the game. The last two are only asked for, never current.</summary>
public enum GameState
{
    DatabaseLoad = 0, Init, MainMenu, LoadingScreen, Game, ModelPreview, MissionArea, MenuWithoutHome, RestartMission,
}
