namespace Engine;

/// <summary>Draws the frame: camera by camera, then the layers above them.</summary>
internal sealed class Picture(IGraphics? graphics, IPictureDecoder? decoder)
{
    public static Picture Current { get; set; } = new(null, null);

    /// <summary>None in a program without a window.</summary>
    public IGraphics? Graphics { get; } = graphics;
    public IPictureDecoder? Decoder { get; } = decoder;

    public List<Camera> Cameras { get; } = [];
    public List<Renderer> Renderers { get; } = [];

    /// <summary>Canvases that lie in the world or in front of a camera; they are asked once for each camera.</summary>
    public List<IPictureLayer> InWorld { get; } = [];

    /// <summary>Drawn last, in this order: overlay canvases, the drawing overlay, the debug interface.</summary>
    public List<IPictureLayer> Above { get; } = [];

    public void Draw() { }
}
