namespace Engine;

/// <summary>Where and how a list of items is drawn.</summary>
public struct CameraPass
{
    /// <summary>Positions are taken relative to this place before <see cref="View"/> is applied.</summary>
    public Vector3 Origin;
    public Matrix4x4 View, Projection;
    /// <summary>In pixels of the target, from the lower left.</summary>
    public Rect Viewport;
    public RenderTexture? Target;
    public ClearMode Clear;
    public Color Background;
    public bool InvertCulling;
    /// <summary>Later items lie above earlier ones, whatever their depth.</summary>
    public bool IsFlat;
}
