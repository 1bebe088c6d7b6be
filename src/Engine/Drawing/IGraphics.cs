namespace Engine;

/// <summary>The device that draws.</summary>
public interface IGraphics
{
    void Begin(int width, int height);

    /// <summary>Draws a sorted list, one state change at a time.</summary>
    void Draw(in CameraPass pass, ReadOnlySpan<DrawItem> items);

    bool TryCreate(RenderTexture texture);
    Color32 ReadPixel(RenderTexture texture, int x, int y);

    /// <summary>Makes or renews the device's copy of a mesh or a picture now instead of at its next drawing.</summary>
    void Upload(Mesh mesh);
    void Upload(Texture texture);

    /// <summary>Compiles a shader now instead of at its first drawing.</summary>
    void Warm(Shader shader);

    void Release(DeviceResource resource);
    void End();
}
