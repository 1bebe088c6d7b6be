namespace Engine;

/// <summary>Compiles shaders before they are needed, so that no frame waits for one.</summary>
public static class ShaderWarmup
{
    public static void All() => throw new NotImplementedException();
}
