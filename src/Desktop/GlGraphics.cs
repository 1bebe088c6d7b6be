/*
 * Clears the open window to dark blue in Begin, whatever width and height are passed, and leaves
 * End without work; the clearing needs a window whose drawing context is current.
 */
namespace Desktop;

/// <summary>Draws with OpenGL 3.3.</summary>
internal sealed class GlGraphics : IGraphics
{
    public void Begin(int width, int height) => Raylib_cs.Raylib.ClearBackground(Raylib_cs.Color.DarkBlue);
    public void Draw(in CameraPass pass, ReadOnlySpan<DrawItem> items) => throw new NotImplementedException();
    public bool TryCreate(RenderTexture texture) => throw new NotImplementedException();
    public Color32 ReadPixel(RenderTexture texture, int x, int y) => throw new NotImplementedException();
    public void Warm(Shader shader) => throw new NotImplementedException();
    public void Release(DeviceResource resource) => throw new NotImplementedException();
    public void End() { }
}
