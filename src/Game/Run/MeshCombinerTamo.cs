namespace Game;

/// <summary>Joins the meshes of blocks.</summary>
public sealed partial class MeshCombinerTamo : MeshCombiner;
