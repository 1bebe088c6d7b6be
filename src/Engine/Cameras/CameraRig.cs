namespace Engine;

/// <summary>Places the picture's camera where the live virtual camera stands, and blends between them.</summary>
[Order(late: 300)]
public sealed class CameraRig : Component
{
    public BlendTable? Blends;
    public Blend DefaultBlend = new() { Style = BlendStyle.Ease, Seconds = 0.5f };
    public bool IgnoreTimeScale;

    public VirtualCamera? Live => throw new NotImplementedException();
    public bool IsBlending => throw new NotImplementedException();

    /// <summary>Whether the camera is live or a part of the present blend.</summary>
    public bool TakesPart(VirtualCamera camera) => throw new NotImplementedException();

    /// <summary>The blend that a change between two cameras of these names would take.</summary>
    public Blend BlendBetween(string from, string to) => throw new NotImplementedException();
}
