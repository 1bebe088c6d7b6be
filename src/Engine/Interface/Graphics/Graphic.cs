namespace Engine;

/// <summary>Something of the interface that is drawn and can be touched.</summary>
public abstract partial class Graphic : Component
{
    public Color Color { get; set => Set(ref field, value); } = Color.White;

    /// <summary>Catches touches, also while it is transparent.</summary>
    public bool RaycastTarget { get; set; } = true;

    /// <summary>The interface's own when none is set.</summary>
    public Material? Material { get; set => Set(ref field, value); }

    /// <summary>The texture that the built mesh refers to.</summary>
    protected virtual Texture? MainTexture => null;

    protected virtual void Build(UiMesh mesh) { }

    /// <summary>The graphic must be built anew before it is drawn again.</summary>
    protected void Changed()
    {
        if (canvas != null) canvas.Redraw();
    }

    private protected void Set<T>(ref T value, T to)
    {
        if (Replace(ref value, to)) Changed();
    }

    /// <summary>The size along an axis that the content asks for; negative when it asks for nothing.</summary>
    internal virtual float Wish(UiRect rect, int axis) => -1;

    /// <summary>The content may ask for another size now.</summary>
    private protected void Resized()
    {
        if (UiRect.Of(Node).Live() is UiRect rect) rect.WishChanged();
        Changed();
    }

    internal void BuildInto(UiMesh mesh)
    {
        mesh.Clear(Area.Rect, MainTexture);
        if (Color.A <= 0) return;
        try { Build(mesh); }
        catch (Exception e) { Faults.Report(e, this, nameof(Build)); }
    }
}
