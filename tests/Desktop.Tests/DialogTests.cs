/*
 * Builds a dialog from the real menu templates, with a list of two rows, and checks that sizes and
 * positions follow the texts. No frame is run between setting a text and reading a size, so the
 * layout has to be up to date whenever it is read.
 */
using Desktop;

namespace Desktop.Tests;

/// <summary>The base templates of panels, filled as the game fills them.</summary>
public sealed class DialogTests : IDisposable
{
    private readonly TestHost host = new(new HostOptions { Content = TestHost.Content, Glyphs = new SkiaGlyphs() });

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData("Deliver twelve parcels without dropping a single one, then come back to the station", "Run")]
    [InlineData("Доставь двенадцать посылок, не урони ни одной и вернись на станцию до темноты", "Беги")]
    [InlineData("收集五十枚硬币并跳过三个障碍物，不要掉下任何一个包裹，然后在天黑之前返回车站", "跑")]
    public void A_list_in_a_dialog_follows_its_texts_at_once(string many, string few)
    {
        Node dialog = Template("Dialog").Copy();
        Node rows = Template("List").Copy(dialog.Child("Content")!.Child("Plate")).Child("Rows")!;
        UiText first = Row(rows, many), second = Row(rows, few);
        UiRect list = Rect(rows), firstRow = Rect(first.Node.Parent!), secondRow = Rect(second.Node.Parent!);

        // 96 is the height of a row whose text needs no more.
        Assert.True(firstRow.Size.Y > 96, "The long text makes its row higher.");
        Assert.Equal(96, secondRow.Size.Y);
        // Beside the rows themselves the list takes 10 + 8 units; with both rows at 96 that makes
        // the 210 checked at the end.
        Assert.Equal(firstRow.Size.Y + 96 + 10 + 8, list.Size.Y, 0.1f);
        Assert.Equal(552, firstRow.Size.X);
        Assert.Equal(firstRow.Size.Y - 20, Rect(first.Node).Size.Y, 0.1f);

        float before = secondRow.Node.Position.Y;
        first.Text = few;
        Assert.Equal(96, firstRow.Size.Y);
        // Y grows upwards, so a higher value means that the row moved up.
        Assert.True(secondRow.Node.Position.Y > before, "The row below moves up.");
        Assert.Equal(202 + 8, list.Size.Y, 0.1f);
    }

    private static UiText Row(Node rows, string words)
    {
        // The inner copy comes first: the row goes into the list and the text into that row, which
        // is why the test finds the row as the text's parent.
        UiText text = Template("Text").Copy(Template("Row").Copy(rows)).Get<UiText>()!;
        text.Text = words;
        return text;
    }

    private static UiRect Rect(Node node) => node.Get<UiRect>()!;

    private static Node Template(string name) =>
        (Node)ContentStore.Current.LoadReferenced("Prefabs/Menu/Base/" + name + ".prefab", typeof(Node))!;
}
