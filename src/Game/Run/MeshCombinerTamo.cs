namespace Game;

/// <summary>Joins the meshes of blocks.</summary>
public partial class MeshCombinerTamo : Component;
