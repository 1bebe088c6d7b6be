namespace Engine;

/// <summary>Jolts the picture's camera.</summary>
public sealed class ImpulseSource : Component
{
    public ImpulseSignal? Signal;
    public float Gain = 1;
    /// <summary>Seconds of the signal at full strength, and those in which the rest of it fades.</summary>
    public float Sustain, Decay = 0.2f;

    /// <summary>Begins one jolt with the present values; those under way go on.</summary>
    public void Emit()
    {
        if (Signal == null) return;
        List<Impulse> all = VirtualCameras.Current.Impulses;
        all.RemoveAll(static impulse => impulse.IsOver(Time.Now));
        all.Add(new Impulse(Signal, Time.Now, Gain, Sustain, Decay));
    }
}
