/*
 * Checks how texts break into lines, measure themselves, shrink, hide letters and find links, and
 * how fonts look up and draw their characters. Most tests put a text on the shared canvas and
 * compare its size with sums of letter widths, which the host's plain glyphs make predictable.
 * Drawn builds a graphic's mesh and boxes its vertices, for tests that care about what is really
 * drawn. The test of warmed-up glyphs runs a second host whose glyph source counts its drawings.
 */
using System.Text;
using Engine.Tests.Drawing;

namespace Engine.Tests.Interface;

/// <summary>Letters are half as wide as high here, Chinese signs square; a line is 1.2 times the font size high.</summary>
public sealed class TextTests : IDisposable
{
    private readonly TestHost host = new();
    private readonly Canvas canvas = Ui.Canvas();

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData("one two three", 80, 48)]               // 8 letters a line
    [InlineData("one two   ", 70, 24)]                  // blanks at the end hang over
    [InlineData("a\nb\n", 80, 72)]
    [InlineData("Unwahrscheinlichkeit", 100, 48)]       // a word longer than the line is cut
    [InlineData("暂无广告，请稍后再试！", 200, 48)]
    [InlineData("暂无广告，", 80, 48)]                   // the comma may not begin a line: it takes a sign along
    [InlineData("Привет, мир", 70, 48)]
    [InlineData("新地图 Town", 110, 24)]
    public void A_text_is_as_high_as_its_lines(string words, float width, float height)
    {
        UiText text = Ui.Text(canvas.Node, words);
        text.Node.Add<SizeFitter>().FitsHeight = true;
        UiRect rect = text.Node.Get<UiRect>()!;
        rect.SizeDelta = new(width, 0);
        Ui.Near(new(width, height), rect.Size);
    }

    [Fact]
    public void What_a_font_has_warmed_up_is_not_drawn_anew_when_a_text_shows_it()
    {
        CountedGlyphs glyphs = new();
        using TestHost drawing = new(new HostOptions { Content = new MemorySource(), Glyphs = glyphs, Graphics = new DrawnPasses() });
        // Size and edge must match those of the text below, or its glyphs would be new ones. Ten
        // digits cost two drawings each and the blank none, which makes 20; the later A adds two
        // more.
        Font.Main.Warm("0123456789 ", size: 40, edge: 3);
        Assert.Equal(20, glyphs.Drawn);
        UiText text = Ui.Text(Ui.Canvas().Node, "2017 346 589");
        (text.FontSize, text.EdgeWidth) = (40, 3);
        drawing.Frame();
        Assert.Equal(20, glyphs.Drawn);
        text.Text = "A";
        drawing.Frame();
        Assert.Equal(22, glyphs.Drawn);
    }

    private sealed class CountedGlyphs : IGlyphs
    {
        private readonly PlainGlyphs plain = new();

        public int Drawn { get; private set; }

        public bool Has(FontFace face, Rune rune) => plain.Has(face, rune);
        public GlyphSize Measure(FontFace face, Rune rune, float size) => plain.Measure(face, rune, size);
        /// <summary>
        /// Counts and leaves the pixels untouched, since the test asks how often a glyph is drawn,
        /// not how it looks.
        /// </summary>
        public void Draw(FontFace face, Rune rune, float size, float edge, Span<byte> pixels, int stride) => Drawn++;
    }

    [Theory]
    [InlineData("<color=#FF000080>12</color>3", 30)]
    [InlineData("<link=https://a.b/terms><u>Terms</u></link>", 50)]
    [InlineData("a <b> 1 < 2", 110)]                    // unknown marks are text
    [InlineData("<color=red>x", 120)]
    [InlineData("中A", 30)]
    public void Marks_take_no_room(string words, float width)
    {
        Assert.Equal(width, Ui.Text(canvas.Node, "").Width(words), 0.01f);
        UiPlainText plain = Ui.Rect(canvas.Node).Node.Add<UiPlainText>();
        plain.FontSize = 20;
        // The plain text knows no marks, so each character counts 10, and the one Chinese sign,
        // which stands first, 10 more.
        Assert.Equal(words.Length * 10 + (words[0] == '中' ? 10 : 0), plain.Width(words), 0.01f);
    }

    [Theory]
    [InlineData("Read the <link=terms>terms of use</link> and <link=privacy>privacy</link>")]
    [InlineData("Прочти <link=terms>условия</link> и <link=privacy>политику</link>")]
    [InlineData("请阅读<link=terms>服务条款</link>和<link=privacy>隐私政策</link>")]
    public void A_tap_finds_the_link_that_was_drawn_there(string words)
    {
        UiText text = Ui.Text(canvas.Node, words);
        UiRect rect = text.Node.Get<UiRect>()!;
        rect.SizeDelta = new(160, 200);
        // Lays the text out before the first tap is looked up, as no frame runs here.
        Layout.Now();

        List<string> found = [];
        // Scans the 160 by 200 box around (360, 640) from the top down and left to right, so
        // Distinct yields the links in reading order. The steps are finer than a letter or a line.
        // The first link of the English text runs over two lines and is still found as one.
        for (float y = 199; y > 0; y -= 4)
            for (float x = 1; x < 160; x += 2)
                if (text.LinkAt(new Vector2(360 - 80 + x, 640 - 100 + y)) is { } link) found.Add(link);
        Assert.Equal(["terms", "privacy"], found.Distinct());
        Assert.Null(text.LinkAt(new Vector2(360 - 80 + 1, 640 + 99)));

        // The box now begins at 640 + 300 - 100 = 840, so its old middle lies outside.
        rect.AnchoredPosition = new(0, 300);
        Assert.Null(text.LinkAt(new Vector2(360, 640)));
    }

    [Fact]
    public void A_text_shrinks_until_it_fits_without_cutting_words()
    {
        UiText text = Ui.Text(canvas.Node, "Donaudampfschiff fahren", 40);
        UiRect rect = text.Node.Get<UiRect>()!;
        rect.SizeDelta = new(200, 70);
        text.SmallestSize = 10;
        // The long word has 16 letters, 8 times the font size wide, so 200 allows a size of 25 at
        // most. Two lines are then 60 high, within the 70.
        Rect drawn = Drawn(text);
        Assert.InRange(drawn.Width, 185, 200.1f);       // 16 letters in one line
        Assert.InRange(drawn.Height, 40, 70);
        // Two letters 20 wide show that the size returns to 40 for a text that fits.
        text.Text = "Go";
        Assert.Equal(40, Drawn(text).Width, 0.1f);
    }

    [Fact]
    public void Hidden_letters_keep_their_places()
    {
        UiText text = Ui.Text(canvas.Node, "007");
        Rect all = Drawn(text);
        // Letters with no opacity add no vertices but still push the 7 along by 2 * 10.
        text.Text = "<color=#FFFFFF00>00</color>7";
        Rect last = Drawn(text);
        Assert.Equal(all.X + 20, last.X, 0.01f);
        Assert.Equal(10, last.Width, 0.01f);
        text.Text = "007";
        text.VisibleCharacters = 1;
        Assert.Equal(all.X, Drawn(text).X, 0.01f);
        Assert.Equal(10, Drawn(text).Width, 0.01f);
    }

    [Fact]
    public void A_character_comes_from_the_first_face_that_has_it()
    {
        Assert.True(new Font { Faces = [FontFace.None] }.Has(new System.Text.Rune('中')));
        Assert.False(new Font().Has(new System.Text.Rune('a')));
        Font bare = new();
        bare.Fallbacks.Add(new Font { Faces = [FontFace.None] });
        // Fallbacks count when the caller asks for them.
        Assert.False(bare.Has(new System.Text.Rune('a')));
        Assert.True(bare.Has(new System.Text.Rune('a'), searchFallbacks: true));
    }

    /// <summary>The box around everything that a graphic draws.</summary>
    private static Rect Drawn(Graphic graphic)
    {
        UiMesh mesh = new();
        graphic.BuildInto(mesh);
        // Starting from the extremes lets the first vertex set both corners, so the graphic must
        // draw at least one.
        Vector2 min = new(float.MaxValue), max = new(float.MinValue);
        foreach (StreamVertex corner in mesh.Mesh.Vertices)
        {
            min = Vector2.Min(min, new(corner.Position.X, corner.Position.Y));
            max = Vector2.Max(max, new(corner.Position.X, corner.Position.Y));
        }
        return Rect.Between(min, max);
    }
}
