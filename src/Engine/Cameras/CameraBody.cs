namespace Engine;

/// <summary>How a virtual camera finds its place.</summary>
public enum CameraBody
{
    /// <summary>The pose of its own node.</summary>
    None,
    /// <summary>An offset from the followed node, turned with it.</summary>
    Offset,
    /// <summary>Keeps rotation and distance and moves until the target stands at its place in the picture.</summary>
    Framing,
}
