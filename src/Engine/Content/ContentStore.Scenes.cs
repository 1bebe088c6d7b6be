namespace Engine;

internal sealed partial class ContentStore : ISceneSource
{
    public SceneAsset? Find(string path) => SceneFile(path) is { } file ? (SceneAsset?)Load(file, typeof(SceneAsset)) : null;

    public SceneLoad FindAsync(string path)
    {
        SceneLoad load = new();
        if (SceneFile(path) is { } file) LoadLater(file, typeof(SceneAsset), scene => load.Finish((SceneAsset?)scene));
        else load.Finish(null);
        return load;
    }

    /// <summary>Scenes without a folder are those of the build; bundled ones are known by their full name.</summary>
    private string? SceneFile(string path) =>
        Names.Find(path.Contains('/') ? path : "builtin/" + path + (Path.HasExtension(path) ? "" : ".scene"));
}
