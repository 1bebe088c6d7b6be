namespace Engine;

/// <summary>How the picture changes from one virtual camera to another.</summary>
public struct Blend
{
    public BlendStyle Style;
    public float Seconds;
}
