namespace Game;

/// <summary>A mesh that tools show at the node; the game has no use for it.</summary>
public sealed class MeshGizmo : Component
{
    public Color drawColor;
    public Mesh? mesh;
}
