namespace Engine;

public sealed class MeshRenderer : Renderer
{
    internal override void Collect(DrawList list) => throw new NotImplementedException();
}
