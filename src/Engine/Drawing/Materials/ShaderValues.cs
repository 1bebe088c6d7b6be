using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Values for shaders by the numbers of their names: a material's own, or those for all shaders.</summary>
internal sealed class ShaderValues
{
    private readonly Dictionary<int, Vector4> vectors = [];
    private readonly Dictionary<int, Matrix4x4> matrices = [];
    private readonly Dictionary<int, Texture?> textures = [];

    public ShaderValues() { }

    public ShaderValues(ShaderValues from)
    {
        vectors = new Dictionary<int, Vector4>(from.vectors);
        matrices = new Dictionary<int, Matrix4x4>(from.matrices);
        textures = new Dictionary<int, Texture?>(from.textures);
    }

    /// <summary>Grows with every change, so that the device can pass over what it has seen.</summary>
    public int Version { get; private set; }

    public bool Has(int id) => vectors.ContainsKey(id) || matrices.ContainsKey(id) || textures.ContainsKey(id);

    public void Set(int id, Vector4 value) => Set(vectors, id, value);
    public void Set(int id, in Matrix4x4 value) => Set(matrices, id, value);
    public void Set(int id, Texture? value) => Set(textures, id, value);

    public bool TryGet(int id, out Vector4 value) => vectors.TryGetValue(id, out value);
    public bool TryGet(int id, out Matrix4x4 value) => matrices.TryGetValue(id, out value);
    public bool TryGet(int id, out Texture? value) => textures.TryGetValue(id, out value);

    private void Set<T>(Dictionary<int, T> table, int id, T value)
    {
        MainThread.Check();
        ref T? place = ref CollectionsMarshal.GetValueRefOrAddDefault(table, id, out bool known);
        if (known && EqualityComparer<T>.Default.Equals(place, value)) return;
        place = value;
        Version++;
    }
}
