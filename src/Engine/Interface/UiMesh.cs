namespace Engine;

/// <summary>Where a graphic builds what it looks like, in units around its node.</summary>
public sealed class UiMesh
{
    public StreamMesh Mesh { get; } = new();

    /// <summary>An upright rectangle with texture coordinates across it.</summary>
    public void AddRect(Rect rect, Rect uv, Color color) => throw new NotImplementedException();
}
