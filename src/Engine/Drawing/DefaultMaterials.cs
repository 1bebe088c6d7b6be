namespace Engine;

/// <summary>The materials of what names none.</summary>
internal sealed class DefaultMaterials
{
    /// <summary>For all that has shapes: one for everything, so that it can be merged.</summary>
    public Material World => field != null ? field : field = Load("Materials/World.mat", BlendMode.None);

    public Material Sprite => field != null ? field : field = Load("Materials/Sprite.mat", BlendMode.Alpha);
    public Material Particles => field != null ? field : field = Load("Materials/Particles.mat", BlendMode.Alpha);
    public Material Interface => field != null ? field : field = Load("Materials/Interface.mat", BlendMode.Alpha);
    public Material Text => field != null ? field : field = Load("Materials/Text.mat", BlendMode.Alpha);

    /// <summary>Content that lacks the file, as in most tests, still has a material to tell apart.</summary>
    private static Material Load(string path, BlendMode blend) =>
        new(new Shader("", "", new RenderState(blend, CullMode.Back)) { Name = path }) { Name = path };
}
