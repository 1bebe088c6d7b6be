namespace Engine;

/// <summary>Draws what its mask lets through. View space looks along −z, the clip cube runs from −1 to 1.</summary>
public sealed class Camera : Component
{
    /// <summary>Cameras draw in this order, lower ones first.</summary>
    public float Depth { get; set; }
    /// <summary>Vertical, in degrees.</summary>
    public float FieldOfView { get; set; } = 60;
    public bool Orthographic { get; set; }
    /// <summary>Half the height of the view.</summary>
    public float OrthographicSize { get; set; } = 5;
    public float Near { get; set; } = 0.3f;
    public float Far { get; set; } = 1000;
    public int Mask { get; set; } = -1;
    public ClearMode Clear { get; set; }
    public Color Background { get; set; } = Color.Black;
    /// <summary>The part of the picture that is drawn into, each from 0 to 1.</summary>
    public Rect ViewRect { get; set; } = new(0, 0, 1, 1);
    public RenderTexture? Target { get; set; }

    /// <summary>Width ÷ height of what is drawn into.</summary>
    public float Aspect => throw new NotImplementedException();

    // Written matrices hold until they are reset to what the node and the values above say.
    [NotStored] public Matrix4x4 View { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    [NotStored] public Matrix4x4 Projection { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    [NotStored] public Matrix4x4 Culling { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public void ResetView() => throw new NotImplementedException();
    public void ResetProjection() => throw new NotImplementedException();
    public void ResetCulling() => throw new NotImplementedException();

    /// <summary>0 to 1 across the picture; z is the distance along the view.</summary>
    public Vector3 ToViewport(Vector3 world) => throw new NotImplementedException();
    public Vector3 FromViewport(Vector3 viewport) => throw new NotImplementedException();
    public Ray ScreenRay(Vector2 pixel) => throw new NotImplementedException();

    public void CopyFrom(Camera other) => throw new NotImplementedException();

    /// <summary>Draws once, now.</summary>
    public void Draw() => throw new NotImplementedException();
}
