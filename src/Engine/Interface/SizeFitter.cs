namespace Engine;

/// <summary>Makes the rectangle as large as its content asks for.</summary>
public sealed class SizeFitter : Component
{
    public bool FitsWidth { get; set; }
    public bool FitsHeight { get; set; }
}
