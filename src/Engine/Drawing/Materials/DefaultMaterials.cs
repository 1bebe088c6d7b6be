namespace Engine;

/// <summary>The materials of what names none.</summary>
internal sealed class DefaultMaterials
{
    /// <summary>For all that has shapes: one for everything, so that it can be merged.</summary>
    public Material World => field != null ? field : field = Load("Materials/World.mat", BlendMode.None);

    public Material Sprite => field != null ? field : field = Load("Materials/Sprite.mat", BlendMode.Alpha);
    public Material Particles => field != null ? field : field = Load("Materials/Particles.mat", BlendMode.Alpha);

    public Material Interface => field != null ? field : field = Load("builtin/Interface.mat", BlendMode.Alpha);
    /// <summary>For canvases and texts that stand in the street and bend with it.</summary>
    public Material InterfaceInWorld => field != null ? field : field = Load("builtin/InterfaceInWorld.mat", BlendMode.Alpha);

    public Material Overlay => field != null ? field : field = Load("builtin/Overlay.mat", BlendMode.Alpha);

    private static Material Load(string path, BlendMode blend)
    {
        Material? material = (Material?)ContentStore.Current.LoadReferenced(path, typeof(Material));
        // Content that lacks the file, as in most tests, still has a material to tell apart.
        return material != null ? material : new Material(Shader.Broken(path, blend)) { Name = path };
    }
}
