namespace Engine;

/// <summary>A number between two others, chosen by pressing or dragging across the control.</summary>
public sealed class Slider : Control, IPointerDown, IDrag
{
    public event Action<float>? Changed;

    public float Min { get; set { field = value; if (Ready) Settle(); } }
    public float Max { get; set { field = value; if (Ready) Settle(); } } = 1;
    public bool WholeNumbers { get; set; }

    public float Value
    {
        get;
        set
        {
            if (Ready) value = Allowed(value);
            if (field == value) return;
            field = value;
            if (!Ready) return;
            Show();
            Raise(Changed, value);
        }
    }

    /// <summary>Moves across the rectangle that it hangs in.</summary>
    public UiRect? Handle { get; set; }
    /// <summary>Reaches from the left edge to the value.</summary>
    public UiRect? Fill { get; set; }

    public void OnPointerDown(PointerEvent e) => Follow(e);
    public void OnDrag(PointerEvent e) => Follow(e);

    private protected override void Show()
    {
        // What the file says may lie outside the range that it gives too.
        if (Value != Allowed(Value)) Value = Allowed(Value);
        float part = Max > Min ? (Value - Min) / (Max - Min) : 0;
        if (Handle != null)
        {
            Handle.AnchorMin = Handle.AnchorMin with { X = part };
            Handle.AnchorMax = Handle.AnchorMax with { X = part };
        }
        if (Fill != null) Fill.AnchorMax = Fill.AnchorMax with { X = part };
    }

    private void Settle()
    {
        Value = Value;
        Show();
    }

    private float Allowed(float value) =>
        Math.Clamp(WholeNumbers ? MathF.Round(value) : value, Min, Math.Max(Min, Max));

    private void Follow(PointerEvent e)
    {
        Node track = Handle != null && Handle.Node.Parent != null ? Handle.Node.Parent : Node;
        UiRect? rect = track.Get<UiRect>();
        if (rect == null || !UiPlane.Find(track, e.Position, out Vector2 at)) return;
        Rect area = rect.Rect;
        Value = Min + (Max - Min) * MathX.Clamp01((at.X - area.X) / area.Width);
    }
}
