/*
 * Lays out cells in rows on one page and writes the page as a PNG. The constructor fixes every
 * place and the page's size from the cells alone, before any picture exists. Add then has to be
 * called in the order of the cells, because Save pairs pictures and places by index. Save disposes
 * the pictures as it draws them, so it can run just once.
 */
using SkiaSharp;

namespace Desktop;

/// <summary>Pictures side by side, each with its name below.</summary>
internal sealed class SheetPage
{
    private const int Width = 1600, Gap = 8, LabelHeight = 24;

    private readonly List<(SheetCell Cell, SKRect Place)> places = [];
    private readonly List<SKImage> pictures = [];
    private readonly int width, height;

    public SheetPage(IReadOnlyList<SheetCell> cells)
    {
        float x = Gap, y = Gap, row = 0;
        foreach (SheetCell cell in cells)
        {
            SKSize size = new(cell.Width * cell.Part, cell.Height * cell.Part);
            // The first cell of a row is placed however wide it is, and the page grows with it.
            // With cells 400 wide, three start at 8, 416 and 824; a fourth at 1232 would end at
            // 1632 and opens a new row.
            if (x > Gap && (cell.BeginsRow || x + size.Width > Width))
            {
                (x, y) = (Gap, y + row + LabelHeight);
                row = 0;
            }
            places.Add((cell, SKRect.Create(x, y, size.Width, size.Height)));
            x += size.Width + Gap;
            row = MathF.Max(row, size.Height);
            width = Math.Max(width, (int)x);
        }
        height = (int)(y + row) + LabelHeight;
    }

    /// <summary>The picture of the next cell.</summary>
    public void Add(SKImage picture) => pictures.Add(picture);

    public void Save(string file)
    {
        using SKBitmap page = new(width, height);
        using SKCanvas canvas = new(page);
        canvas.Clear(SKColors.White);
        using SKTypeface? face = SKTypeface.FromData(SKData.CreateCopy(ContentStore.Current.Source.Read("builtin/Fonts/Nunito-Black.ttf")));
        using SKFont font = new(face, 14);
        using SKPaint ink = new() { Color = new SKColor(0x1E, 0x24, 0x40), IsAntialias = true };
        for (int i = 0; i < pictures.Count; i++)
        {
            (SheetCell cell, SKRect place) = places[i];
            canvas.Save();
            // Pictures are read from the lowest row up.
            if (!cell.UpsideDown) canvas.Scale(1, -1, 0, place.MidY);
            canvas.DrawImage(pictures[i], place, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            canvas.Restore();
            // Shrinks a label that is wider than its picture: 380 over a place of 190 gives size
            // 7. The measurement assumes size 14, hence the reset after drawing. The minimum of 1
            // avoids dividing by zero for an empty label.
            font.Size = MathF.Min(14, 14 * place.Width / MathF.Max(font.MeasureText(cell.Label), 1));
            canvas.DrawText(cell.Label, place.MidX, place.Bottom + 16, SKTextAlign.Center, font, ink);
            font.Size = 14;
            pictures[i].Dispose();
        }
        using SKImage image = SKImage.FromBitmap(page);
        using SKData data = image.Encode(SKEncodedImageFormat.Png, 100);
        using FileStream stream = File.Create(file);
        data.SaveTo(stream);
    }
}
