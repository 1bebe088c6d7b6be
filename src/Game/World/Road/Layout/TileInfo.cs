namespace Varnel.Base;

/// <summary>A tile of an area: a quarter of a cell, or the piece in a corner that three cells share.</summary>
public sealed class TileInfo
{
    public Vector3 point;
    public GlobalType tileType;
    /// <summary>For derived creators; tiles are turned by their angle.</summary>
    public Vector3 rotationDirection;
    /// <summary>Degrees about the up axis.</summary>
    public float rotationEulerAngle;
}
