/*
 * Does the shared work of start, frame and resume. The clock is read first in OnFrame, because the
 * run's time below and the code of derived classes build on its values.
 */
namespace Varnel.Base;

public abstract partial class MainBase
{
    private static float restOfMillis;

    protected override void OnFrame()
    {
        ReadClock();
        GameLog.FrameCount++;
        // Runs from 1 to 127 and never shows 0 after a frame: 126 becomes 127, and 127 becomes 1.
        byteFrameCounter = (byte)(byteFrameCounter % 127 + 1);
        ResLoad.instance.Live()?.FirstUpdate();
        Shader.SetGlobal(LayerIds.shader_id_customTime, (float)Time.Now);
        if (GameStartTiming) GameTime += deltaTime;
        if (CurveController.Instance == null) CurveController.Reset();
    }

    private static void ReadClock()
    {
        deltaTime = Time.Delta;
        // A long stall counts as one second at most; deltaTime is taken over as it is.
        unscaledDeltaTime = MathF.Min(Time.UnscaledDelta, 1);
        // The fraction cut off is carried into the next frame, so that whole milliseconds don't
        // fall behind. Two frames of 16.6 give 16 with 0.6 left, then 17 with 0.2 left.
        float millis = unscaledDeltaTime * 1000 + restOfMillis;
        unscaledDeltaTimeMillis = (int)millis;
        restOfMillis = millis - unscaledDeltaTimeMillis;
    }

    protected override void OnPause(bool paused)
    {
        if (paused || !Settings.Networking || PacketHandler.instance.Live() is not PacketHandler network) return;
        network.applicationResumed();
        network.sendPing(ticks: 0, finished: null, atLeastOneSecond: true);
    }

    protected override void OnStart()
    {
        skillExecuter.mec = Routines.Shared;
        // A scheduler of its own, which the KillAll on the shared one does not reach.
        skillExecuterNoKill.mec = new Routines();
        if (ActiveCamera == null) ActiveCamera = CameraController.instance.Live()?.mainCamera;
    }
}
