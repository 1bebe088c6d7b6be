namespace Engine;

/// <summary>Jolts the picture's camera.</summary>
public sealed class ImpulseSource : Component
{
    public ImpulseSignal? Signal;
    public float Gain = 1;
    /// <summary>Seconds for which the signal repeats at full strength, then fades.</summary>
    public float Sustain, Decay = 0.2f;

    public void Emit() => throw new NotImplementedException();
}
