/*
 * Checks that column, row and grid layouts and size fitters show their result as soon as a size or
 * position is read, with no frame run in between. xUnit builds a new instance for each test, so
 * host and canvas are fresh. A test hangs rectangles on the canvas, changes nodes or settings, and
 * compares the values read with sums for a 720 by 1280 picture. Row supplies list entries 40 high,
 * and Asking counts how often it is measured.
 */
namespace Engine.Tests.Interface;

public sealed class LayoutTests : IDisposable
{
    private readonly TestHost host = new();
    /// <summary>
    /// Initializers run in textual order, so the host stands before the canvas is made.
    /// </summary>
    private readonly Canvas canvas = Ui.Canvas();

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_list_is_right_after_every_change_in_the_same_call()
    {
        UiRect list = Ui.Rect(canvas.Node, 300, 0, "List");
        (list.AnchorMin, list.AnchorMax, list.Pivot) = (new(0.5f, 1), new(0.5f, 1), new(0.5f, 1));
        ColumnLayout column = list.Node.Add<ColumnLayout>();
        (column.Spacing, column.Padding, column.ControlsSize) = (10, new(5, 6, 7, 8), true);
        SizeFitter fitter = list.Node.Add<SizeFitter>();
        fitter.FitsHeight = true;

        // Padding counts as left 5, bottom 6, right 7, top 8. Rows are 300 - 5 - 7 = 288 wide, and
        // their middle lies 1 left of the list's middle at 360.
        UiRect first = Row(list), second = Row(list), third = Row(list);
        Ui.Near(new(300, 6 + 8 + 3 * 40 + 2 * 10), list.Size);
        Ui.Near(new(288, 40), second.Size);
        Ui.Near(new(360 - 1, 1280 - 8 - 40 - 10 - 20), second.Node.Position);

        // An inactive row gives up its height and one spacing: 6 + 8 + 2 * 40 + 10 = 104.
        second.Node.Active = false;
        Ui.Near(new(360 - 1, 1280 - 8 - 40 - 10 - 20), third.Node.Position);
        Ui.Near(new(300, 104), list.Size);

        third.Node.SiblingIndex = 0;
        Ui.Near(new(360 - 1, 1280 - 8 - 40 - 10 - 20), first.Node.Position);

        // The list is now 14 + 40 + 90 + 10 = 154 high; without this row 14 + 40 = 54 remain.
        first.Node.Get<LayoutItem>()!.Preferred = new(-1, 90);
        Ui.Near(new(300, 154), list.Size);
        first.Node.RemoveNow();
        Ui.Near(new(300, 54), list.Size);
    }

    [Fact]
    public void Switched_off_a_layout_leaves_its_children_to_others_and_closes_the_gaps_later()
    {
        UiRect list = Ui.Rect(canvas.Node, 100, 300);
        ColumnLayout column = list.Node.Add<ColumnLayout>();
        column.ControlsSize = true;
        UiRect first = Row(list), second = Row(list);
        Vector3 place = second.Node.LocalPosition, top = first.Node.LocalPosition;

        column.Enabled = false;
        first.Node.LocalPosition = new(500, 0, 0);
        Assert.Equal(place, second.Node.LocalPosition);
        Ui.Near(new(500, 0), first.Node.LocalPosition);
        first.Node.SetParent(canvas.Node);
        // The column now holds one child, which must move up to the place the first row had.
        column.Enabled = true;
        Ui.Near(new(top.X, top.Y), second.Node.LocalPosition);
    }

    [Fact]
    public void A_row_shrinks_its_text_and_not_its_picture_and_the_text_grows_taller_for_it()
    {
        UiRect box = Ui.Rect(canvas.Node, 200, 0);
        box.Node.Add<SizeFitter>().FitsHeight = true;
        box.Node.Add<ColumnLayout>().ControlsSize = true;
        UiRect row = Ui.Rect(box.Node);
        RowLayout line = row.Node.Add<RowLayout>();
        (line.ControlsSize, line.Spacing) = (true, 10);
        UiRect icon = Ui.Rect(row.Node, 40, 40);
        icon.Node.Add<Image>();
        UiText text = Ui.Text(row.Node, "one two three four five");

        // 23 letters of 10 units in 150: two lines of 24.
        Ui.Near(new(40, 48), icon.Size);
        Ui.Near(new(150, 48), text.Node.Get<UiRect>()!.Size);
        Ui.Near(new(200, 48), box.Size);
        text.Text = "one";
        // One line is 24 high, so the icon's own 40 decides; the 48 it was stretched to must not
        // count as its wish.
        Ui.Near(new(200, 40), box.Size);
    }

    [Theory]
    [InlineData(0, 0, 340, 110)]
    [InlineData(2, 0, 230, 230)]
    [InlineData(0, 250, 250, 230)]
    public void A_grid_breaks_its_rows(int columns, float width, float wide, float high)
    {
        // Three cells in one row need 3 * 100 + 2 * 10 + 20 = 340. A width of 250 leaves 230
        // inside the padding, enough for two cells (210), so a second row makes it 2 * 100 + 20 +
        // 10 = 230 high.
        UiRect rect = Ui.Rect(canvas.Node, width, 0);
        GridLayout grid = rect.Node.Add<GridLayout>();
        (grid.Columns, grid.Spacing, grid.Cell, grid.Padding) = (columns, new(10, 20), new(100, 100), new(5, 5, 15, 5));
        SizeFitter fitter = rect.Node.Add<SizeFitter>();
        (fitter.FitsWidth, fitter.FitsHeight) = (width == 0, true);
        for (int i = 0; i < 3; i++) Ui.Rect(rect.Node);
        Ui.Near(new(wide, high), rect.Size);
    }

    [Fact]
    public void Reading_one_rectangle_leaves_the_other_panels_alone()
    {
        UiRect left = Ui.Rect(canvas.Node), right = Ui.Rect(canvas.Node);
        Asking asking = right.Node.Add<Asking>();
        right.Node.Add<SizeFitter>().FitsWidth = true;
        Ui.Near(new(64, 100), right.Size);
        left.SizeDelta = new(10, 10);
        Ui.Near(new(10, 10), left.Size);
        Ui.Near(new(64, 100), right.Size);
        // Changing and reading the left panel must not make the right one measure its graphic
        // again.
        Assert.Equal(1, asking.Asked);
    }

    private static UiRect Row(UiRect list)
    {
        UiRect row = Ui.Rect(list.Node, 50, 10, "Row");
        row.Node.Add<LayoutItem>().Preferred = new(-1, 40);
        return row;
    }

    private sealed class Asking : Graphic
    {
        public int Asked;

        internal override float Wish(UiRect rect, int axis)
        {
            Asked++;
            return 64;
        }
    }
}
