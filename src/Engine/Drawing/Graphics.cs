namespace Engine;

public static class Graphics
{
    /// <summary>Front faces become back faces, for mirrored pictures.</summary>
    public static bool InvertCulling { get => DrawnFrame.Current.InvertCulling; set => DrawnFrame.Current.InvertCulling = value; }
}
