namespace Desktop;

/// <summary>Where the picture stands in the window: as large as fits, in the middle, with bars beside it.</summary>
internal static class PictureArea
{
    public static Rect In(int windowWidth, int windowHeight, Vector2 picture)
    {
        float scale = Math.Min(windowWidth / picture.X, windowHeight / picture.Y);
        int width = (int)MathF.Round(picture.X * scale), height = (int)MathF.Round(picture.Y * scale);
        return new Rect((windowWidth - width) / 2, (windowHeight - height) / 2, width, height);
    }
}
