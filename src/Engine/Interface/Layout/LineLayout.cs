/*
 * Places children one after another along Axis, which a subclass names. Wish adds up their sizes
 * along the line and takes the largest across it. Arrange handles the cross axis itself and leaves
 * the other to Line, which measures in a first pass and places in a second; both passes rely on
 * Asked giving the same answers.
 */
namespace Engine;

public abstract class LineLayout : LayoutGroup
{
    public float Spacing { get; set => Set(ref field, value); }

    /// <summary>
    /// Gives the children what they ask for along the line, less where room is short, and the whole room across it.
    /// Otherwise they keep their own sizes.
    /// </summary>
    public bool ControlsSize { get; set => Set(ref field, value); }

    private protected abstract int Axis { get; }

    internal override float Wish(UiRect rect, int axis)
    {
        // Starts one gap short, because each child adds a gap behind itself and the last needs
        // none.
        float sum = -Spacing, most = 0;
        for (int i = 0; Next(ref i).Live() is UiRect child;)
        {
            float asked = Asked(child, axis);
            sum += asked + Spacing;
            most = MathF.Max(most, asked);
        }
        return (axis == Axis ? MathF.Max(sum, 0) : most) + Paddings(axis);
    }

    internal override void Arrange(UiRect rect, int axis)
    {
        float room = rect.SizeAlong(axis) - Paddings(axis);
        if (axis == Axis) Line(room);
        else
            for (int i = 0; Next(ref i).Live() is UiRect child;)
            {
                float length = ControlsSize ? room : child.Own(axis);
                child.Put(axis, Near(axis) + (room - length) * Align.Along(axis), length);
            }
    }

    private void Line(float room)
    {
        float spare = room + Spacing, shrinkable = 0;
        for (int i = 0; Next(ref i).Live() is UiRect child;)
        {
            float asked = Asked(child, Axis);
            spare -= asked + Spacing;
            if (ControlsSize) shrinkable += asked - child.Least(Axis, asked);
        }
        // The share of what it can spare that each child loses: 80 and 60 in a room of 110, each
        // at least 40 and without gaps, lack 30 of a possible 60, so the cut is 0.5 and they get
        // 60 and 50.
        float cut = spare < 0 && shrinkable > 0 ? MathF.Min(-spare / shrinkable, 1) : 0;
        spare += cut * shrinkable;

        float at = Near(Axis) + spare * Align.Along(Axis);
        for (int i = 0; Next(ref i).Live() is UiRect child;)
        {
            float asked = Asked(child, Axis);
            float length = cut > 0 ? asked - cut * (asked - child.Least(Axis, asked)) : asked;
            child.Put(Axis, at, length);
            at += length + Spacing;
        }
    }

    /// <summary>
    /// A wish of 0 counts; a negative one is no wish, and the child's own size is used.
    /// </summary>
    private float Asked(UiRect child, int axis) =>
        ControlsSize && child.Wish(axis) is >= 0 and var wish ? wish : child.Own(axis);
}
