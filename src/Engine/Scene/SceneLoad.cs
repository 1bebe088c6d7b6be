namespace Engine;

/// <summary>A scene on its way: read in the background, it appears when it is activated.</summary>
public sealed class SceneLoad
{
    private SceneAsset? scene;

    /// <summary>0 to 0.9 while the scene is read, 1 once it is there.</summary>
    public float Progress { get; internal set; }

    /// <summary>The scene is read and waits for <see cref="Activate"/>.</summary>
    public bool IsReady { get; private set; }

    /// <summary>There is no such scene.</summary>
    public bool Failed { get; private set; }

    /// <summary>Nothing is left to wait for: the scene is ready, or there is none.</summary>
    public bool IsOver => IsReady || Failed;

    internal void Finish(SceneAsset? read)
    {
        scene = read;
        Failed = read == null;
        IsReady = !Failed;
        Progress = 0.9f;
    }

    /// <summary>Replaces the current scene in the call; the new objects' first frame calls come later.</summary>
    public void Activate()
    {
        if (!IsReady || scene == null) throw new InvalidOperationException("The scene is not ready.");
        Scenes.Show(scene);
        Progress = 1;
        IsReady = false;
    }
}
