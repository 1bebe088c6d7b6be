namespace Game;

/// <summary>Another node's place or turn bends the mesh of this one.</summary>
public sealed class BlendShapeDriver : Component
{
    public DriveMode driveMode;
    public Node? bone;
    public int shapeIndex;
    /// <summary>The values that stand for no shape, and for the full one.</summary>
    public float minValue;
    public float maxValue = 1;

    private BodyRenderer? body;

    protected override void OnCreate() => body = Node.Get<BodyRenderer>();

    protected override void OnFrame()
    {
        if (body == null || bone == null || maxValue == minValue) return;
        body.SetMorph(shapeIndex, (Read(bone) - minValue) / (maxValue - minValue) * 100);
    }

    private float Read(Node node) => driveMode switch
    {
        DriveMode.LocalPositionX => node.LocalPosition.X,
        DriveMode.LocalPositionY => node.LocalPosition.Y,
        DriveMode.LocalPositionZ => node.LocalPosition.Z,
        DriveMode.LocalRotationX or DriveMode.LocalRotationY or DriveMode.LocalRotationZ =>
            MathX.Angle(node.LocalRotation, Quaternion.Identity),
        _ => 0,
    };
}

/// <summary>The rotations all mean the whole angle.</summary>
public enum DriveMode { LocalPositionZ, LocalPositionY, LocalPositionX, LocalRotationZ, LocalRotationY, LocalRotationX }
