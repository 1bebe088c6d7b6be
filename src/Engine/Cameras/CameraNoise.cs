namespace Engine;

/// <summary>A gentle, endless shaking of the virtual camera on its node.</summary>
public sealed class CameraNoise : Component
{
    public float Amplitude = 1;
    public float Frequency = 1;
}
