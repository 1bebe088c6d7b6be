namespace Varnel.Base;

public abstract partial class MainBase
{
    public partial void SetGameState(GameState state)
    {
        RuntimeStatisticsBaseValues.GameState = state;
        InputHandler.instance.Live()?.IgnoreAllCurrentTouches();
        if (state == GameState.Game) CurveController.SetEditorEditModeKeyword(false);
    }

    /// <summary>Leaves for the plain menu.</summary>
    public virtual void loadMenu()
    {
        if (BeginTravel()) Run(TravelToMenu().OrElse(() => quit("The menu could not be reached.")));
    }

    public partial void loadLevel()
    {
        if (!BeginTravel()) return;
        DebugWindow.instance.Live()?.populateInGame();
        Run(TravelToLevel().OrElse(ReturnFromFailedStart));
    }

    // Run by this object itself: the shared scheduler is emptied on the way.
    protected abstract IEnumerator<Wait> TravelToMenu();
    protected abstract IEnumerator<Wait> TravelToLevel();

    /// <summary>Shows a scene that has been loaded. Without its scenes the application cannot go on.</summary>
    protected internal static bool Open(SceneLoad scene, string name)
    {
        if (scene.Failed) quit("There is no scene \"" + name + "\".");
        else scene.Activate();
        return !scene.Failed;
    }

    private bool BeginTravel()
    {
        if (menuIsLoading) return false;
        menuIsLoading = true;
        global::Game.EventHandler.instance.Live()?.BlockFrameEvents();
        GUIPanels.instance.Live()?.SetGraphicsRaycaster(enable: false, PanelId.None, alsoSetActive: false);
        return true;
    }
}
