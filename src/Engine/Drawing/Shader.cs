namespace Engine;

/// <summary>A program of the device, with the blending, culling and depth that it is drawn with.</summary>
public sealed class Shader : DeviceResource
{
    internal string Vertex { get; init; } = "";
    internal string Fragment { get; init; } = "";
    internal RenderState State { get; init; }

    public static int Id(string name) => NameId.Of(name);

    public static void SetGlobal(int id, Vector4 value) => throw new NotImplementedException();
    public static void SetGlobal(int id, float value) => throw new NotImplementedException();
    public static void SetGlobal(int id, Color value) => SetGlobal(id, value.ToVector());
    public static void SetGlobal(int id, Matrix4x4 value) => throw new NotImplementedException();
    public static Vector4 GetGlobal(int id) => throw new NotImplementedException();

    /// <summary>An integer uniform of that name, 0 or 1.</summary>
    public static void SetKeyword(string name, bool on) => throw new NotImplementedException();

    /// <summary>The loaded shader of that name, or none.</summary>
    public static Shader? Find(string name) => throw new NotImplementedException();
}
