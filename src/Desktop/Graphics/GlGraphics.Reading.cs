using Raylib_cs;

namespace Desktop;

internal sealed partial class GlGraphics
{
    /// <summary>What stands in the window, from the top row down, smoothed as the screen will show it.</summary>
    public Color32[] ReadWindow(out int width, out int height)
    {
        (width, height) = (Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        Color32[] pixels = new Color32[width * height];
        // Read straight from the window, each pixel is but one of its samples.
        GlTarget copy = new(gl, width, height, samples: 0);
        copy.TakeWindow();
        copy.Read(pixels);
        copy.Delete();
        Forget();
        for (int top = 0, bottom = height - 1; top < bottom; top++, bottom--)
            for (int x = 0; x < width; x++)
                (pixels[top * width + x], pixels[bottom * width + x]) = (pixels[bottom * width + x], pixels[top * width + x]);
        return pixels;
    }
}
