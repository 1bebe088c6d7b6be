namespace Engine;

/// <summary>Makes the rectangle as large as its content asks for.</summary>
public sealed class SizeFitter : RectPart
{
    public bool FitsWidth { get; set => Set(ref field, value); }
    public bool FitsHeight { get; set => Set(ref field, value); }
}
