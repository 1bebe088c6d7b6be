namespace Game;

/// <summary>How the material of a lane object moves and glows.</summary>
public sealed class ShaderValuesSetter : Component
{
    public Vector4 ShakeStrength;
    public Vector4 ShakeFrequency;
    public Vector4 AnimatedLights;
}
