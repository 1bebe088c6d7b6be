namespace Game;

/// <summary>The whole world of a run is bent: what its shader leaves straight floats beside it.</summary>
public sealed class BendRule : TemplateFilesRule
{
    private static readonly int ViewPoint = Shader.Id("_ViewPoint");

    public override string Code => "C049";

    private protected override void Check(ContentCheck check, string path, Node template, List<ModelFace> faces)
    {
        foreach (MeshRenderer renderer in template.FindAll<MeshRenderer>())
            if (renderer.SharedMaterial.Live() is { } material && !material.Has(ViewPoint))
                check.Error(this, renderer.Node, "material", material.Name + " is not bent with the world: its shader lacks bend.glsl");
    }
}
