using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A corner of geometry that is made anew at run time: interface, text, particles.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct StreamVertex
{
    public Vector3 Position;
    public Color32 Color;
    public Vector2 Uv;
    /// <summary>Free for the shader: a second colour, a frame number, a fill.</summary>
    public Vector2 Extra;
}
