namespace Engine;

/// <summary>Finds scenes by path for <see cref="Scenes"/>.</summary>
internal interface ISceneSource
{
    SceneAsset? Find(string path);
    SceneLoad FindAsync(string path);
}
