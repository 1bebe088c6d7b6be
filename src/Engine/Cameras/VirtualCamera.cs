namespace Engine;

/// <summary>A place from which the picture could be seen; the rig shows the running one of highest priority.</summary>
public sealed class VirtualCamera : Component
{
    private CameraState state;
    private int worked = -1;

    /// <summary>The whole range of numbers is in use: compare priorities, never subtract them.</summary>
    public int Priority;
    public Node? Follow;
    public float FieldOfView = 60;
    public CameraBody Body;
    /// <summary>Offset: the place seen from the followed node.</summary>
    public Vector3 Offset;
    /// <summary>Framing: the distance to the target, and its place in the picture from 0 to 1, from the lower left.</summary>
    public float Distance = 10, ScreenX = 0.5f, ScreenY = 0.5f;

    /// <summary>What this camera sees at present.</summary>
    public CameraState State => worked == Time.FrameCount ? state : Work(0);

    /// <summary>Works the state out anew; extensions have their say after each stage.</summary>
    internal CameraState Work(float dt)
    {
        CameraState now = new() { Position = Node.Position, Rotation = Node.Rotation, FieldOfView = FieldOfView };
        if (Follow != null && Body == CameraBody.Offset)
        {
            now.Position = Follow.Position + Vector3.Transform(Offset, Follow.Rotation);
            now.Rotation = Follow.Rotation * now.Rotation;
        }
        else if (Follow != null && Body == CameraBody.Framing) now.Position = Framed(Follow.Position, now.Rotation);
        Extend(CameraStage.Body, ref now, dt);
        Extend(CameraStage.Aim, ref now, dt);
        CameraNoise? noise = Node.Get<CameraNoise>();
        if (noise != null && noise.Enabled) noise.Add(ref now);
        Extend(CameraStage.Noise, ref now, dt);
        return now;
    }

    /// <summary>Called by the rig once a frame while the camera takes part in the picture.</summary>
    internal CameraState Refresh(float dt)
    {
        state = Work(dt);
        worked = Time.FrameCount;
        return state;
    }

    private protected override void RunningChanged(bool running)
    {
        if (running) VirtualCameras.Current.Add(this);
        else VirtualCameras.Current.Remove(this);
    }

    private Vector3 Framed(Vector3 target, Quaternion rotation)
    {
        float half = Distance * MathF.Tan(FieldOfView / 2 * MathX.DegToRad);
        Vector3 seen = new((2 * ScreenX - 1) * half * VirtualCameras.Current.Aspect, (2 * ScreenY - 1) * half, Distance);
        return target - Vector3.Transform(seen, rotation);
    }

    private void Extend(CameraStage stage, ref CameraState now, float dt)
    {
        IReadOnlyList<Component> all = Node.Components;
        for (int i = 0; i < all.Count; i++)
        {
            if (all[i] is not CameraExtension { Enabled: true } extension) continue;
            try { extension.AfterStage(this, stage, ref now, dt); }
            catch (Exception e) { Faults.Report(e, extension, nameof(CameraExtension.AfterStage)); }
        }
    }
}
