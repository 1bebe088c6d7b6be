namespace Bezier;

/// <summary>A point of a curve. Its handles are offsets from it; one of no length is none.</summary>
public sealed class BezierPointData
{
    /// <summary>How a tool moves the two handles together. It has no effect in the game.</summary>
    public HandleStyle handleStyle;
    public Vector3 position;
    /// <summary>Towards the point before.</summary>
    public Vector3 handle1;
    /// <summary>Towards the point after.</summary>
    public Vector3 handle2;

    public BezierPointData() { }
    public BezierPointData(Vector3 position) => this.position = position;
}

public enum HandleStyle { Connected, Broken, None }
