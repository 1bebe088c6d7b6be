namespace Engine;

/// <summary>A shader with its values. Materials are compared by identity.</summary>
public sealed class Material : Asset
{
    /// <summary>From here on a queue is drawn far to near, after everything below it.</summary>
    internal const int FirstTransparent = 2501;

    private static readonly int MainTextureId = Shader.Id("_MainTex");
    private static readonly int MainTextureAreaId = Shader.Id("_MainTex_Area");

    public Material(Shader shader) : this(shader, new ShaderValues()) { }

    private Material(Shader shader, ShaderValues values)
    {
        Shader = shader;
        Values = values;
    }

    internal ShaderValues Values { get; }

    /// <summary>Writing it gives the queue that fits the new shader.</summary>
    public Shader Shader
    {
        get;
        set
        {
            field = value;
            Queue = value.State.Blend == BlendMode.None ? 2000 : 3000;
        }
    }

    /// <summary>Up to 2500 opaque and drawn near to far; above it transparent.</summary>
    public int Queue { get; set; }

    public Texture? MainTexture
    {
        get => Values.TryGet(MainTextureId, out Texture? texture) ? texture : null;
        set => Set(MainTextureId, value);
    }

    /// <summary>Where in the main texture the surface begins. The first half of the same value says how often the texture fits.</summary>
    public Vector2 MainTextureOffset
    {
        get => new(MainTextureArea.Z, MainTextureArea.W);
        set => Set(MainTextureAreaId, MainTextureArea with { Z = value.X, W = value.Y });
    }

    private Vector4 MainTextureArea => Values.TryGet(MainTextureAreaId, out Vector4 area) ? area : new Vector4(1, 1, 0, 0);

    public Material Copy() => new(Shader, new ShaderValues(Values)) { Name = Name, Queue = Queue };

    public void Set(int id, Vector4 value) => Values.Set(id, value);
    public void Set(int id, float value) => Values.Set(id, new Vector4(value, 0, 0, 0));
    public void Set(int id, Color value) => Values.Set(id, value.ToVector());
    public void Set(int id, Texture? value) => Values.Set(id, value);
    public void Set(int id, Matrix4x4 value) => Values.Set(id, value);
    public void SetKeyword(string name, bool on) => Set(Shader.Id(name), on ? 1 : 0);

    /// <summary>The material's own value, else the one that its shader begins with.</summary>
    public Vector4 Get(int id) => Values.TryGet(id, out Vector4 value) ? value : Shader.Find(id)?.Default ?? default;

    /// <summary>The shader knows the value.</summary>
    public bool Has(int id) => Shader.Find(id) is not null || Values.Has(id);
}
