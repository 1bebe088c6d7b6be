namespace Engine;

/// <summary>Gathers the triangles of the meshes on its node and below.</summary>
public sealed class WalkSurface : Component
{
    /// <summary>The box around the gathered triangles.</summary>
    [NotStored] public Bounds SourceBounds { get; private set; }
    public void Build() => throw new NotImplementedException();
}
