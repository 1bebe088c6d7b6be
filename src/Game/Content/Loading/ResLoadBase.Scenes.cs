namespace Varnel.Base;

public abstract partial class ResLoadBase
{
    /// <summary>Replaces the current scene in the call.</summary>
    public static void LoadBundledScene(string name)
    {
        Write("LoadBundledScene " + name, GameLogLevel.DLevel3);
        StallLikeSlowDisk();
        Scenes.Load(GetScenePath(name));
    }

    public static SceneLoad LoadBundledSceneAsync(string name)
    {
        Write("LoadBundledSceneAsync " + name, GameLogLevel.DLevel3);
        return Scenes.LoadAsync(GetScenePath(name));
    }

    /// <summary>The scene will be asked for soon: its files are read until then.</summary>
    public static void ReadBundledSceneAhead(string name) => Assets.ReadAhead(GetScenePath(name));

    private static string GetScenePath(string name) => "Assets/Project_Assets/BundleScenes/" + name + ".scene";
}
