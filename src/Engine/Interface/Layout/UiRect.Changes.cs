namespace Engine;

public sealed partial class UiRect : INodePlacement
{
    bool INodePlacement.KeepsAuthoredPlace => true;

    private protected override void Attached()
    {
        Node.SetPlacement(this);
        // Rectangles below may have been worked out without this one.
        known = Known.Below;
        Forget();
        Regrouped();
        Canvas.TouchAbove(Node);
    }

    private protected override void Destroyed()
    {
        Node.SetPlacement(null);
        Regrouped();
    }

    /// <summary>Something that this rectangle's size or place depends on is different, and so is all that hangs on it.</summary>
    internal void Changed()
    {
        UiRect top = this;
        while (top.Group != null) top = top.Above!;
        top.Node.MarkMoved();
        top.Forget();
    }

    /// <summary>The rectangle is in, or has left, the layout above it.</summary>
    internal void Regrouped()
    {
        Changed();
        if (Above.Live() is UiRect above && above.Part<LayoutGroup>() != null) above.Changed();
    }

    /// <summary>The content asks for another size.</summary>
    internal void WishChanged()
    {
        Unmark((Known)((int)Known.Wish * 3));
        if (Part<SizeFitter>() != null || Group != null) Changed();
    }

    private void Moved()
    {
        if (Group != null)
        {
            Changed();
            return;
        }
        Unmark(Known.Place);
        Node.MarkMoved();
    }

    private void Unmark(Known what)
    {
        if (known != Known.Nothing) known = known & ~what | Known.Below;
    }

    private void Forget()
    {
        if (known == Known.Nothing) return;
        known = Known.Nothing;
        for (int i = 0; i < Node.ChildCount; i++)
            if (Of(Node.Child(i)).Live() is UiRect below) below.Forget();
    }

    private void Settle() => ((INodePlacement)this).Resolve();

    void INodePlacement.Resolve()
    {
        if ((known & Known.Place) != 0) return;
        SizeAlong(0);
        SizeAlong(1);
        // The place of a canvas in the picture is not remembered: it follows its camera and whatever it hangs on.
        if (Node.Get<Canvas>().Live() is { } canvas && canvas.FollowsPicture(pivot)) return;
        Mark(Known.Place, 0);
        Node.Place(new Vector3(Anchor + anchoredPosition, Node.PlacedPosition.Z));
    }

    void INodePlacement.PositionWritten(Vector3 local)
    {
        Settle();
        if (Frame != null) return;
        anchoredPosition = new Vector2(local.X, local.Y) - Anchor;
        Node.Place(local);
        Moved();
    }

    void INodePlacement.BranchChanged(Node node)
    {
        if (!ReferenceEquals(node, Node)) Canvas.TouchAbove(Node);
        else
        {
            Regrouped();
            if (Node.Parent.Live() is Node parent) Canvas.TouchAbove(parent);
        }
    }

    /// <summary>The pivot's place between the anchors, in the parent's own space.</summary>
    private Vector2 Anchor
    {
        get
        {
            if (Above.Live() is not UiRect above) return default;
            Vector2 room = new(above.SizeAlong(0), above.SizeAlong(1));
            return (anchorMin + (anchorMax - anchorMin) * pivot - above.pivot) * room;
        }
    }
}
