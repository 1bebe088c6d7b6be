/*
 * Shakes the picture through the runner's impulse source, and shifts the active camera for a
 * while. LoadSignalSources has to run as a routine first, since ShakeCamera drops a shake whose
 * signal is not loaded. AddOffset needs no signals; it runs its own routine on Routines.Shared.
 */
namespace Game;

public sealed partial class CameraController
{
    /// <summary>
    /// Indexed by the shake's type, so the values must run from 0 to below COUNT. Their names are
    /// part of the asset paths too.
    /// </summary>
    private readonly ImpulseSignal?[] shakeSignalSources = new ImpulseSignal?[(int)CameraShakeType.COUNT];

    public void ShakeCamera(CameraShakeType type, float durationScale, float amplitudeScale)
    {
        MainCharacterController? runner = LevelController.instance != null ? LevelController.instance.MainCharacterController
            : LayerIds.PlayerTransform.Live()?.Get<MainCharacterController>();
        ImpulseSource? source = runner.Live()?.cameraImpulseSource;
        if (source == null || shakeSignalSources[(int)type].Live() is not { } signal) return;
        source.Signal = signal;
        // Sustain and decay each get the full time: a signal of 0.4 with sustainTime 0.1 and a
        // scale of 2 gives 1 second for both.
        source.Sustain = source.Decay = (sustainTime + signal.Duration) * durationScale;
        source.Gain = amplitudeGain * amplitudeScale;
        source.Emit();
    }

    /// <summary>Loads the shakes that are not there yet.</summary>
    public IEnumerator<Wait> LoadSignalSources()
    {
        BundleLoadRequest?[] requests = new BundleLoadRequest?[shakeSignalSources.Length];
        // Starts all requests before the first wait, so that they can load side by side.
        for (int i = 0; i < requests.Length; i++)
            if (shakeSignalSources[i] == null)
                requests[i] = ResLoad.LoadBundleAssetAsync("RUdeza/CameraRig/" + (CameraShakeType)i, ".asset", bundleIndex: 0, 1);
        for (int i = 0; i < requests.Length; i++)
        {
            if (requests[i] is not { } request) continue;
            while (!request.IsDone) yield return Wait.NextFrame;
            // An asset that is missing or of another type leaves null, and the next call asks for
            // it again.
            shakeSignalSources[i] = request.asset.Live() as ImpulseSignal;
        }
    }

    /// <summary>Moves the present camera out and back again, each in a third of the time.</summary>
    public void AddOffset(Vector3 offset, float seconds)
    {
        // Six seconds mean two out, two held and two back. The node is fixed now, so a later
        // change of camera does not redirect the move.
        if (ActiveCamera != null) Routines.Shared.Run(MoveOutAndBack(ActiveCamera.Node, offset, seconds / 3));
    }

    /// <summary>Two such moves add up, and whatever ends one leaves the camera where it was.</summary>
    private static IEnumerator<Wait> MoveOutAndBack(Node camera, Vector3 offset, float seconds)
    {
        Vector3 moved = Vector3.Zero;
        // The finally block takes back what is left of the offset, also when the enumerator is
        // disposed halfway.
        try
        {
            for (float elapsed = Time.Delta; ; elapsed += Time.Delta)
            {
                // Starts from the place reached, not from zero, so the steps are uneven: with an
                // offset of 9 and parts of 1/3, 2/3 and 1 it goes to 3, 7 and 9. Zero seconds jump
                // straight to the offset instead of dividing by zero.
                Move(MathX.Lerp(moved, offset, seconds > 0 ? elapsed / seconds : 1));
                if (elapsed >= seconds) break;
                yield return Wait.NextFrame;
            }
            yield return Wait.Seconds(seconds);
            for (float elapsed = Time.Delta; elapsed < seconds; elapsed += Time.Delta)
            {
                Move(MathX.Lerp(moved, Vector3.Zero, elapsed / seconds));
                yield return Wait.NextFrame;
            }
        }
        finally { Move(Vector3.Zero); }

        void Move(Vector3 to)
        {
            // Adds only the difference, 4 when going from 3 to 7, which keeps what others did to
            // the position meanwhile.
            if (camera != null) camera.Position += to - moved;
            moved = to;
        }
    }
}
