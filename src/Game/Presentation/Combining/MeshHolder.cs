namespace Game;

/// <summary>A merged mesh.</summary>
public sealed partial class MeshHolder
{
    /// <summary>Whoever asked for it removes it.</summary>
    public Mesh? GeneratedMesh { get; set; }
}
