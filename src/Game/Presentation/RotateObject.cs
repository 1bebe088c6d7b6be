namespace Game;

/// <summary>Turns its node steadily, or stops once something else has turned it far enough.</summary>
public sealed class RotateObject : Component
{
    /// <summary>Degrees a second about <see cref="axis"/>.</summary>
    public float speed = 20;
    /// <summary>Where a node stops that something else turns; 0 or less never stops it.</summary>
    public float stopAfterDegrees = -1;
    public bool continuousRotation;
    public Vector3 axis = Vector3.UnitY;

    private Quaternion lastRotation;
    private float rotatedDegrees;

    public bool isRotating { get; private set; } = true;

    protected override void OnCreate() => lastRotation = Node.Rotation;

    protected override void OnFrame()
    {
        if (!isRotating) return;
        if (continuousRotation) Node.Turn(axis * (Time.Delta * speed));
        else if (stopAfterDegrees > 0) Watch();
    }

    private void Watch()
    {
        Quaternion rotation = Node.Rotation;
        rotatedDegrees += MathX.Angle(lastRotation, rotation);
        lastRotation = rotation;
        if (rotatedDegrees <= stopAfterDegrees) return;
        Node.Turn(new Vector3(0, stopAfterDegrees - rotatedDegrees, 0));
        isRotating = false;
    }
}
