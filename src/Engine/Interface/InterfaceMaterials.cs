namespace Engine;

/// <summary>The materials that graphics are drawn with.</summary>
internal sealed class InterfaceMaterials
{
    public Material For(Material? own, Texture? texture) => throw new NotImplementedException();
}
