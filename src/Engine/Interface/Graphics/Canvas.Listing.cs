namespace Engine;

public sealed partial class Canvas
{
    /// <summary>A graphic, or a canvas that stands in this one, in the order of the tree.</summary>
    internal readonly record struct Entry(Graphic? Graphic, Canvas? Inner, CanvasState State);

    private readonly List<Entry> entries = [];
    private CanvasState state;
    private bool isListed;

    /// <summary>A mask in the world covers other pixels whenever the camera moves.</summary>
    private bool hasMaskInWorld;

    /// <summary>There are other graphics below this canvas, or groups and masks say something else of them.</summary>
    internal void Touch() => isListed = isBuilt = false;

    /// <summary>A graphic looks different, or lies elsewhere.</summary>
    internal void Redraw() => isBuilt = false;

    internal static void TouchAbove(Node node)
    {
        if (node.GetAbove<Canvas>().Live() is { } canvas) canvas.Touch();
    }

    /// <summary>Brings the list of what is to be drawn up to date, with the canvases in it.</summary>
    internal void Refresh(in CanvasState given)
    {
        if (!isListed || hasMaskInWorld || given != state)
        {
            isListed = true;
            isBuilt = hasMaskInWorld = false;
            state = given;
            entries.Clear();
            List(Node, given);
        }
        foreach (Entry entry in entries)
            if (entry.Inner.Live() is Canvas inner) inner.Refresh(entry.State);
    }

    /// <summary>Adds the graphics of this canvas, and of those that are drawn as a part of it, from the back to the front.</summary>
    internal void AddGraphics(List<Graphic> into)
    {
        foreach (Entry entry in entries)
            if (entry.Graphic.Live() is Graphic graphic) into.Add(graphic);
            else if (entry.Inner.Live() is Canvas { Order: 0 } inner) inner.AddGraphics(into);
    }

    private void List(Node node, CanvasState state)
    {
        if (!ReferenceEquals(node, Node) && node.Get<Canvas>().Live() is { } inner)
        {
            if (inner.IsRunning && !inner.FillsPicture) entries.Add(new Entry(null, inner, state));
            return;
        }
        IReadOnlyList<Component> components = node.Components;
        for (int i = 0; i < components.Count; i++)
            switch (components[i])
            {
                case CanvasGroup { IsRunning: true } group:
                    state = state with { Alpha = state.Alpha * group.Alpha, TakesTouches = state.TakesTouches && group.TakesTouches };
                    break;
                case RectMask { IsRunning: true }:
                    hasMaskInWorld |= Frame.Mode == CanvasMode.World;
                    if (PixelsOf(node) is Rect pixels) state = state with { Clip = state.Clip?.Cut(pixels) ?? pixels };
                    break;
            }
        for (int i = 0; i < components.Count; i++)
            if (components[i] is Graphic { IsRunning: true } graphic)
            {
                entries.Add(new Entry(graphic, null, state));
                graphic.Listed(this, state);
            }
        for (int i = 0; i < node.ChildCount; i++)
            if (node.Child(i).ActiveInTree) List(node.Child(i), state);
    }

    /// <summary>The box around a node's rectangle in the picture, or none where no camera shows it.</summary>
    private Rect? PixelsOf(Node node)
    {
        if (UiRect.Of(node).Live() is not UiRect rect) return null;
        Rect area = rect.Rect;
        Camera? eye = Eye;
        if (eye == null && Frame.Mode == CanvasMode.World) return null;
        Vector2 min = new(float.MaxValue), max = new(float.MinValue);
        for (int corner = 0; corner < 4; corner++)
        {
            Vector3 at = node.PointToWorld(new Vector3(
                area.X + (corner & 1) * area.Width, area.Y + (corner >> 1) * area.Height, 0));
            if (eye != null) at = eye.ToViewport(at) * new Vector3(Screen.Width, Screen.Height, 1);
            min = Vector2.Min(min, new Vector2(at.X, at.Y));
            max = Vector2.Max(max, new Vector2(at.X, at.Y));
        }
        return Rect.Between(min, max);
    }
}
