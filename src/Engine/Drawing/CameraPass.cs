namespace Engine;

/// <summary>Where and how a list of items is drawn.</summary>
public struct CameraPass
{
    public Matrix4x4 View, Projection;
    /// <summary>In pixels of the target, from the lower left.</summary>
    public Rect Viewport;
    public RenderTexture? Target;
    public ClearMode Clear;
    public Color Background;
    public bool InvertCulling;
}
