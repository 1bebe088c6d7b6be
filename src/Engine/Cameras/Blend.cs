namespace Engine;

/// <summary>How the picture changes from one virtual camera to another.</summary>
public struct Blend
{
    public BlendStyle Style;
    public float Seconds;
    /// <summary>So far ahead of both cameras lies what the picture turns around on the way; 0 for a straight way.</summary>
    public float Around;
    /// <summary>Begun in the middle of the way there, it leads back from where the picture has come to.</summary>
    public bool TurnsBack;
}
