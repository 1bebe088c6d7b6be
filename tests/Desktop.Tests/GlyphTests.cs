/*
 * Checks the fonts with the real Skia drawing in three steps: the main font has the needed
 * characters, a single glyph fills its measured box, and a whole text stays within its laid-out
 * rectangle. Each test gets its own host, which supplies the content that the fonts come from.
 */
using System.Text;
using Desktop;

namespace Desktop.Tests;

/// <summary>The program's own fonts, measured and drawn as on the player's machine.</summary>
public sealed class GlyphTests : IDisposable
{
    private readonly TestHost host = new(new HostOptions { Content = TestHost.Content, Glyphs = new SkiaGlyphs() });

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData("The quick brown fox 0123456789 +−×%&@#€£$ “…”")]
    [InlineData("ÄÖÜäöüß ÀÂÇÉÈÊËÎÏÔŒÙÛŸ áíóúñ¿¡ ąćęłńśźż ğışİ čďěňřšťůž")]
    [InlineData("АБВГДЕЁЖЗИЙКЛМНОПРСТУФХЦЧШЩЪЫЬЭЮЯ абвгдеёжзийклмнопрстуфхцчшщъыьэюя")]
    [InlineData("暂无广告，请稍后再试！任务解锁新地图：甜蜜小镇化石馆游乐园普兰特")]
    public void Our_own_faces_have_the_characters_of_every_language(string characters)
    {
        Font font = InterfaceTurns.Current.MainFont;
        // Compares the missing characters themselves with an empty list, so that a failure names
        // them. Runes are used because a character may take two chars.
        Assert.Empty(characters.EnumerateRunes().Where(rune => !font.Has(rune)).Select(rune => rune.ToString()));
    }

    [Theory]
    [InlineData("g", 28, 0)]
    [InlineData("Щ", 96, 3)]
    [InlineData("镇", 36, 3)]
    [InlineData("j", 13, 1.5f)]
    public void A_glyph_fills_the_box_that_it_measures(string letter, float size, float edge)
    {
        SkiaGlyphs glyphs = new();
        Rune rune = letter.EnumerateRunes().First();
        // The font is a list of faces, and the first one that has the character is taken.
        FontFace face = InterfaceTurns.Current.MainFont.Faces.First(face => glyphs.Has(face, rune));
        // The edge widens the box, so Draw must be given the same edge and size as were measured
        // here.
        Rect box = glyphs.Measure(face, rune, size).Box(edge);
        int width = (int)box.Width, height = (int)box.Height;
        byte[] pixels = new byte[width * height];
        // One byte for each pixel, row after row; the last argument is the length of a row.
        glyphs.Draw(face, rune, size, edge, pixels, width);

        // Each side of the box is touched, if only just, and the middle is not one solid block.
        bool Drawn(int x, int y) => pixels[y * width + x] > 0;
        // Either of the two outermost rows or columns will do, as the box is rounded to whole
        // pixels.
        Assert.Contains(Enumerable.Range(0, width), x => Drawn(x, 0) || Drawn(x, 1));
        Assert.Contains(Enumerable.Range(0, width), x => Drawn(x, height - 1) || Drawn(x, height - 2));
        Assert.Contains(Enumerable.Range(0, height), y => Drawn(0, y) || Drawn(1, y));
        Assert.Contains(Enumerable.Range(0, height), y => Drawn(width - 1, y) || Drawn(width - 2, y));
        Assert.Contains((byte)255, pixels);
        Assert.Contains(pixels, pixel => pixel < 40);
    }

    [Theory]
    [InlineData("Please read the terms of service before you run")]
    [InlineData("Пожалуйста, прочитай условия использования перед бегом")]
    [InlineData("开始奔跑之前，请仔细阅读服务条款和隐私政策")]
    public void What_is_drawn_stays_in_the_rectangle_that_was_measured(string words)
    {
        Node canvas = new("Canvas");
        canvas.Add<Canvas>();
        UiText text = new Node("Text", canvas).Add<UiText>();
        UiRect rect = text.Node.Add<UiRect>();
        SizeFitter fitter = text.Node.Add<SizeFitter>();
        (text.Text, text.FontSize, fitter.FitsHeight) = (words, 36, true);
        // Only the width is given; the height of 0 is replaced by what the fitter finds for the
        // wrapped text.
        rect.SizeDelta = new(300, 0);
        // A line is 1.2 times the font size, here 43.2, so three to six lines are 129.6 to 259.2
        // high.
        float lines = rect.Size.Y / (36 * 1.2f);
        Assert.InRange(lines, 2.99f, 6.01f);

        UiMesh mesh = new();
        text.BuildInto(mesh);
        Rect area = rect.Rect;
        foreach (StreamVertex corner in mesh.Mesh.Vertices)
        {
            // Two units are allowed on each side, since the drawn corners may reach slightly past
            // the measured text.
            Assert.InRange(corner.Position.X, area.X - 2, area.X + area.Width + 2);
            Assert.InRange(corner.Position.Y, area.Y - 2, area.Y + area.Height + 2);
        }

        // With the width fitted as well nothing wraps any more: the rectangle gets as wide as the
        // whole text and one line, 43.2, high.
        fitter.FitsWidth = true;
        Assert.Equal(text.Width(words), rect.Size.X, 0.1f);
        Assert.Equal(36 * 1.2f, rect.Size.Y, 0.1f);
    }
}
