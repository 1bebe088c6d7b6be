namespace Engine;

/// <summary>Places the children of its rectangle. Switched off, they keep their places and can be moved by hand.</summary>
public abstract class LayoutGroup : RectPart
{
    /// <summary>Left, bottom, right, top.</summary>
    public Vector4 Padding { get; set => Set(ref field, value); }
    public TextAlign Align { get; set => Set(ref field, value); } = TextAlign.TopLeft;

    /// <summary>The size along an axis that the children ask for together.</summary>
    internal abstract float Wish(UiRect rect, int axis);

    /// <summary>Gives every child its size and place along an axis.</summary>
    internal abstract void Arrange(UiRect rect, int axis);

    private protected float Near(int axis) => axis == 0 ? Padding.X : Padding.W;
    private protected float Paddings(int axis) => axis == 0 ? Padding.X + Padding.Z : Padding.Y + Padding.W;

    /// <summary>The next child that takes part, from a child number on; the number is moved behind it.</summary>
    private protected UiRect? Next(ref int child)
    {
        while (child < Node.ChildCount)
        {
            Node node = Node.Child(child++);
            if (node.Active && UiRect.Of(node).Live() is UiRect { IsIgnored: false } rect) return rect;
        }
        return null;
    }
}
