namespace Engine;

/// <summary>Changes the state of the virtual camera on its node while it is worked out.</summary>
public abstract class CameraExtension : Component
{
    public abstract void AfterStage(VirtualCamera camera, CameraStage stage, ref CameraState state, float dt);
}
