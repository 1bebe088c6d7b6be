/*
 * Checks how pictures become pixels, for SVG and PNG alike: rows start at the bottom and colours
 * are multiplied by their alpha. Broken pictures go the whole way through the content store
 * instead, where they must still give a texture, and one message in the log.
 */
using System.Text;
using Desktop;

namespace Desktop.Tests;

public sealed class PictureTests
{
    private const string Drawing = """
        <svg xmlns="http://www.w3.org/2000/svg" width="2" height="2" viewBox="0 0 2 2">
          <rect width="2" height="1" fill="#FF0000" fill-opacity="0.5"/>
          <rect y="1" width="2" height="1" fill="#0000FF"/>
        </svg>
        """;

    [Fact]
    public void Rows_come_from_the_bottom_up_and_colours_multiplied_by_their_alpha()
    {
        // The drawing measures 2 by 2 but is asked for at 4 by 4, so it is scaled up to 16 pixels.
        Color32[] pixels = new SkiaPictures().Decode(new PictureFile("flag.svg", Encoding.UTF8.GetBytes(Drawing), 4, 4))!;
        Assert.Equal(new Color32(0, 0, 255), pixels[0]);
        // The last pixel is in the top row: red 255 at half opacity becomes 128, with an alpha of
        // 128.
        Assert.Equal(new Color32(128, 0, 0, 128), pixels[^1]);

        // The same picture as packing writes it: the file's colours are whole again.
        Color32[] whole = [.. pixels.Select(pixel => pixel.A == 128 ? new Color32(255, 0, 0, 128) : pixel)];
        byte[] png = PngWriter.Write(4, 4, whole, "key", "text");
        Assert.Equal(pixels, new SkiaPictures().Decode(new PictureFile("flag.png", png, 4, 4)));
    }

    [Theory]
    [InlineData("broken.svg", "<svg width='4' height='4'><rect")]
    [InlineData("broken.svg", "nothing")]
    [InlineData("broken.svg", "<svg width='2000000' height='2000000'/>")]
    [InlineData("broken.png", "nothing")]
    public void A_broken_picture_is_told_of_and_ends_nothing(string name, string text)
    {
        using TestHost host = new(new HostOptions
        {
            Content = new MemorySource { ["resources/" + name] = text }, Pictures = new SkiaPictures(),
        });
        List<string> told = [];
        // Has to listen before the load, or a message written during it would be lost.
        Log.Received += entry => told.Add(entry.Text);
        Texture texture = (Texture)ContentStore.Current.Load("resources/" + name, typeof(Texture))!;
        Assert.True(texture.Width > 0 && texture.Height > 0);
        Assert.Null(texture.TakePixels());
        host.Frame();
        Assert.Contains(name, Assert.Single(told), StringComparison.Ordinal);
    }
}
