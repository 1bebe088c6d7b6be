namespace Engine;

/// <summary>A place from which the picture could be seen; the rig shows the running one of highest priority.</summary>
public sealed class VirtualCamera : Component
{
    /// <summary>The whole range of numbers is in use: compare priorities, never subtract them.</summary>
    public int Priority;
    public Node? Follow;
    public float FieldOfView = 60;
    public CameraBody Body;
    public Vector3 Offset;
    /// <summary>Framing: the distance to the target, and its place in the picture from 0 to 1.</summary>
    public float Distance = 10, ScreenX = 0.5f, ScreenY = 0.5f;

    /// <summary>What this camera sees at present.</summary>
    public CameraState State => throw new NotImplementedException();
}
