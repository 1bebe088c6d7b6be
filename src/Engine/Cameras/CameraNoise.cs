namespace Engine;

/// <summary>A gentle, endless shaking of the virtual camera on its node.</summary>
public sealed class CameraNoise : Component
{
    private const float Reach = 0.1f, Degrees = 1;

    /// <summary>1 moves the camera by up to a tenth of a unit and turns it by up to a degree.</summary>
    public float Amplitude = 1;
    /// <summary>Changes of direction in a second, about.</summary>
    public float Frequency = 1;

    internal void Add(ref CameraState state)
    {
        float time = (float)(Time.Now * Frequency % 65536);
        state.Position += Vector3.Transform(new Vector3(At(time, 0.5f), At(time, 7.5f), 0), state.Rotation) * (Amplitude * Reach);
        state.Rotation *= MathX.FromEuler(new Vector3(At(time, 14.5f), At(time, 21.5f), At(time, 28.5f)) * (Amplitude * Degrees));
    }

    private static float At(float time, float row) => MathX.Noise(time, row) * 2 - 1;
}
