namespace Engine.Tests.Drawing;

/// <summary>A device that only notes what it is asked to draw.</summary>
internal sealed class DrawnPasses : IGraphics
{
    public List<(CameraPass Pass, DrawItem[] Items)> Passes { get; } = [];

    public bool Notes { get; set; } = true;

    /// <summary>The names of the last pass's materials, in the order of drawing.</summary>
    public string[] LastMaterials => [.. Passes[^1].Items.Select(item => item.Material.Name)];

    public void Begin(int width, int height) => Passes.Clear();

    public void Draw(in CameraPass pass, ReadOnlySpan<DrawItem> items)
    {
        if (Notes) Passes.Add((pass, items.ToArray()));
    }

    public bool TryCreate(RenderTexture texture) => texture.Width > 0;
    public Color32 ReadPixel(RenderTexture texture, int x, int y) => default;
    public void Upload(Mesh mesh) { }
    public void Upload(Texture texture) { }
    public void Warm(Shader shader) { }
    public void Release(DeviceResource resource) { }
    public void End() { }
}
