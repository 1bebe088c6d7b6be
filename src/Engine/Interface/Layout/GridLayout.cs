/*
 * Puts children into cells of one size, filling a row before the next begins. Wish and Arrange
 * each work on one axis and count the children anew through Next. Rows depends on ColumnsIn, which
 * may read the rectangle's width, so the height can follow from the width.
 */
namespace Engine;

/// <summary>Children in equal cells, row by row.</summary>
public sealed class GridLayout : LayoutGroup
{
    public Vector2 Spacing { get; set => Set(ref field, value); }
    public Vector2 Cell { get; set => Set(ref field, value); } = new(100);

    /// <summary>As many as fit when 0.</summary>
    public int Columns { get; set => Set(ref field, value); }

    internal override float Wish(UiRect rect, int axis)
    {
        // Without fixed columns, the wished width is that of all children in a single row.
        int count = Count(), cells = axis == 0 ? Math.Min(count, Columns > 0 ? Columns : count) : Rows(count, rect);
        return Length(axis, cells) + Paddings(axis);
    }

    internal override void Arrange(UiRect rect, int axis)
    {
        int count = Count(), columns = ColumnsIn(rect);
        float length = Length(axis, axis == 0 ? Math.Min(count, columns) : Rows(count, rect));
        float near = Near(axis) + (rect.SizeAlong(axis) - Paddings(axis) - length) * Align.Along(axis);
        for (int i = 0, n = 0; Next(ref i).Live() is UiRect child; n++)
            child.Put(axis, near + (axis == 0 ? n % columns : n / columns) * (Cell[axis] + Spacing[axis]), Cell[axis]);
    }

    private int Count()
    {
        int count = 0;
        for (int i = 0; Next(ref i) != null;) count++;
        return count;
    }

    /// <summary>
    /// One gap fewer than cells: 3 cells of 100 with gaps of 10 take 320.
    /// </summary>
    private float Length(int axis, int cells) => cells == 0 ? 0 : cells * (Cell[axis] + Spacing[axis]) - Spacing[axis];

    /// <summary>
    /// Rounds up, so 7 children in 3 columns need 3 rows.
    /// </summary>
    private int Rows(int count, UiRect rect) => (count + ColumnsIn(rect) - 1) / ColumnsIn(rect);

    private int ColumnsIn(UiRect rect)
    {
        if (Columns > 0) return Columns;
        // The added gap makes up for the one that the last cell lacks: a room of 320 becomes 330,
        // which holds 3 steps of 110.
        float step = Cell.X + Spacing.X, room = rect.SizeAlong(0) - Paddings(0) + Spacing.X;
        // A little more than the room, so that a width made of whole cells holds them all.
        return step > 0 ? Math.Clamp((int)(room / step + 0.001f), 1, 10_000) : 1;
    }
}
