namespace Engine;

/// <summary>A scene as it stands in its file: the top-level nodes hang below <see cref="Root"/>, which itself never appears.</summary>
public sealed class SceneAsset : Asset
{
    public Node Root { get; internal set; } = Node.Template("");
    public Color Ambient { get; internal set; } = Color.White;
    public float AmbientIntensity { get; internal set; } = 1;
}
