/*
 * Keeps a shader, a queue number and a main texture as plain properties, where writing one leaves
 * the others as they are.
 */
namespace Engine;

/// <summary>A shader with its values. Materials are compared by identity.</summary>
public sealed class Material : Asset
{
    /// <summary>
    /// The queue starts at 2000 whatever the shader blends, so a new material counts as opaque
    /// until Queue is written.
    /// </summary>
    public Material(Shader shader) => Shader = shader;

    public Material Copy() => throw new NotImplementedException();

    public Shader Shader { get; set; }

    /// <summary>Up to 2500 opaque and drawn near to far; above it transparent.</summary>
    public int Queue { get; set; } = 2000;

    public Texture? MainTexture { get; set; }

    public void Set(int id, Vector4 value) => throw new NotImplementedException();
    public void Set(int id, float value) => throw new NotImplementedException();
    /// <summary>
    /// Goes through the vector overload, so that a colour takes the same path as a vector under the
    /// same id.
    /// </summary>
    public void Set(int id, Color value) => Set(id, value.ToVector());
    public void Set(int id, Texture? value) => throw new NotImplementedException();
    public void Set(int id, Matrix4x4 value) => throw new NotImplementedException();
    public void SetKeyword(string name, bool on) => throw new NotImplementedException();
    public Vector4 Get(int id) => throw new NotImplementedException();
    public Texture? GetTexture(int id) => throw new NotImplementedException();
    public bool Has(int id) => throw new NotImplementedException();
}
