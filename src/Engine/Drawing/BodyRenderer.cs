namespace Engine;

/// <summary>Draws the meshes of several nodes, and of all below them, as one body with its own materials.</summary>
public sealed class BodyRenderer : Renderer
{
    public Node[] Parts = [];
    public BodyMorph[] Morphs = [];

    /// <summary>How much of a morph is added to its node's pose, in percent; any number goes.</summary>
    public void SetMorph(int index, float weight) => throw new NotImplementedException();

    internal override void Collect(DrawList list) => throw new NotImplementedException();
}
