namespace Engine;

/// <summary>Compiles shaders before they are needed, so that no frame waits for one.</summary>
public static class ShaderWarmup
{
    public static void All()
    {
        if (DrawnFrame.Current.Graphics is not { } graphics) return;
        ContentStore store = ContentStore.Current;
        foreach ((string path, _) in store.Names.All)
            if (path.EndsWith(".shader", StringComparison.OrdinalIgnoreCase)) store.Load(path, typeof(Shader));
        foreach (Shader shader in DrawnFrame.Current.Shaders) graphics.Warm(shader);
    }
}
