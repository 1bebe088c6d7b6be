/*
 * Adds a fading jolt to a camera's state; ask IsOver before Add.
 */
namespace Engine;

/// <summary>A jolt under way.</summary>
internal readonly record struct Impulse(ImpulseSignal Signal, double Begun, float Gain, float Sustain, float Decay)
{
    public bool IsOver(double now) => Signal == null || now - Begun >= Sustain + Decay;

    public void Add(ref CameraState state, double now)
    {
        float passed = (float)(now - Begun);
        // With Sustain 0.1 and Decay 0.2, half of Gain is left after 0.2 seconds; past the end it
        // would turn negative.
        float strength = Gain * (passed <= Sustain ? 1 : 1 - (passed - Sustain) / Decay);
        state.Position += Vector3.Transform(Signal.Position(passed), state.Rotation) * strength;
        state.Rotation *= MathX.FromEuler(Signal.Euler(passed) * strength);
    }
}
