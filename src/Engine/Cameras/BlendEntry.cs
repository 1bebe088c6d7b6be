namespace Engine;

/// <summary>The blend between two cameras by name; an empty name stands for any.</summary>
public sealed class BlendEntry
{
    public string From = "";
    public string To = "";
    public Blend Blend;
}
