namespace Game;

/// <summary>Keeps a virtual camera at one x. Nothing in the game uses it yet.</summary>
public sealed class CCamXFreeze : CameraExtension
{
    public float m_XPosition;

    public override void AfterStage(VirtualCamera camera, CameraStage stage, ref CameraState state, float dt)
    {
        if (stage == CameraStage.Body) state.Position.X = m_XPosition;
    }
}
