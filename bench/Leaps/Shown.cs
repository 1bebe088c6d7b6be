namespace Bench;

/// <summary>Where something lies in the picture.</summary>
internal static class Shown
{
    public static Rect Picture => new(0, 0, Screen.Width, Screen.Height);

    /// <summary>The box around it in pixels; none where no camera shows it.</summary>
    public static Rect? PixelsOf(Graphic graphic)
    {
        if (graphic.Canvas.Live() is not Canvas canvas) return null;
        Camera? eye = canvas.Eye;
        if (eye == null && !canvas.IsOverlay) return null;
        Rect area = graphic.Area.Rect;
        Vector2 min = new(float.MaxValue), max = new(float.MinValue);
        for (int corner = 0; corner < 4; corner++)
        {
            Vector3 at = graphic.Node.PointToWorld(new Vector3(area.X + (corner & 1) * area.Width, area.Y + (corner >> 1) * area.Height, 0));
            if (eye != null) at = eye.ToViewport(at) * new Vector3(Screen.Width, Screen.Height, 1);
            min = Vector2.Min(min, new Vector2(at.X, at.Y));
            max = Vector2.Max(max, new Vector2(at.X, at.Y));
        }
        return graphic.ClipRect is { } clip ? Rect.Between(min, max).Cut(clip) : Rect.Between(min, max);
    }

    /// <summary>How large it is in the picture, as a part of its height; 0 when it lies beside it.</summary>
    public static float SizeOf(in Bounds box, Camera eye)
    {
        Vector3 at = eye.ToViewport(box.Center), size = box.Max - box.Min;
        if (at.Z <= eye.Near || at.X is < 0.05f or > 0.95f || at.Y is < 0.05f or > 0.95f) return 0;
        // Nobody misses a shadow.
        if (size.Y < 0.1f) return 0;
        // Of something long and thin one sees little: the middle one counts.
        float wide = MathF.Max(MathF.Min(size.X, size.Y), MathF.Min(MathF.Max(size.X, size.Y), size.Z));
        return wide / (2 * at.Z * MathF.Tan(eye.FieldOfView * MathX.DegToRad / 2));
    }
}
