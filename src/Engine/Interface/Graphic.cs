namespace Engine;

/// <summary>Something of the interface that is drawn and can be touched.</summary>
public abstract class Graphic : Component
{
    public Color Color { get; set; } = Color.White;

    /// <summary>Catches touches, also while it is transparent.</summary>
    public bool RaycastTarget { get; set; } = true;
    public Material? Material { get; set; }

    /// <summary>The texture that the built mesh refers to.</summary>
    protected virtual Texture? MainTexture => null;

    protected virtual void Build(UiMesh mesh) { }

    /// <summary>The graphic must be built anew before it is drawn again.</summary>
    protected void Changed() => throw new NotImplementedException();
}
