namespace Engine;

public sealed partial class Shader
{
    public static int Id(string name) => NameId.Of(name);

    // What is written last before a picture counts; a material's own value goes first.
    public static void SetGlobal(int id, Vector4 value) => DrawnFrame.Current.Globals.Set(id, value);
    public static void SetGlobal(int id, float value) => SetGlobal(id, new Vector4(value, 0, 0, 0));
    public static void SetGlobal(int id, Color value) => SetGlobal(id, value.ToVector());
    public static void SetGlobal(int id, Matrix4x4 value) => DrawnFrame.Current.Globals.Set(id, value);

    public static Vector4 GetGlobal(int id) => DrawnFrame.Current.Globals.TryGet(id, out Vector4 value) ? value : default;

    /// <summary>An integer uniform of that name, 0 or 1.</summary>
    public static void SetKeyword(string name, bool on) => SetGlobal(Id(name), on ? 1 : 0);

    /// <summary>The loaded shader of that name, or none.</summary>
    public static Shader? Find(string name) => DrawnFrame.Current.Shaders.Find(shader => shader.Name == name);
}
