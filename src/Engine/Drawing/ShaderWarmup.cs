namespace Engine;

/// <summary>Compiles shaders before they are needed, so that no frame waits for one.</summary>
public static class ShaderWarmup
{
    public static void All()
    {
        if (Picture.Current.Graphics is not { } graphics) return;
        foreach (Shader shader in Picture.Current.Shaders) graphics.Warm(shader);
    }
}
