namespace Engine;

/// <summary>A number between two others, chosen by pressing or dragging across the control.</summary>
public sealed class Slider : Control, IPointerDown, IDrag
{
    public event Action<float>? Changed;

    public float Min { get; set { field = value; if (Ready) Show(); } }
    public float Max { get; set { field = value; if (Ready) Show(); } } = 1;
    public bool WholeNumbers { get; set; }

    public float Value { get; set => Change(ref field, Ready ? Allowed(value) : value, Changed); }

    /// <summary>Moves across the rectangle that it hangs in.</summary>
    public UiRect? Handle { get; set; }
    /// <summary>Reaches from the left edge to the value.</summary>
    public UiRect? Fill { get; set; }

    public void OnPointerDown(PointerEvent e) => Follow(e);
    public void OnDrag(PointerEvent e) => Follow(e);

    private protected override void Show()
    {
        // The range may have changed, and a file may give a value outside its own.
        Value = Value;
        float part = Max > Min ? (Value - Min) / (Max - Min) : 0;
        if (Handle != null)
        {
            Handle.AnchorMin = Handle.AnchorMin with { X = part };
            Handle.AnchorMax = Handle.AnchorMax with { X = part };
        }
        if (Fill != null) Fill.AnchorMax = Fill.AnchorMax with { X = part };
    }

    private float Allowed(float value)
    {
        if (WholeNumbers) value = MathF.Round(value);
        // Math.Clamp lets a not-a-number through.
        return value > Min ? MathF.Min(value, MathF.Max(Min, Max)) : Min;
    }

    private void Follow(PointerEvent e)
    {
        Node track = Handle != null && Handle.Node.Parent != null ? Handle.Node.Parent : Node;
        UiRect? rect = track.Get<UiRect>();
        if (rect == null || !UiPlane.Find(track, e.Position, out Vector2 at)) return;
        Rect area = rect.Rect;
        Value = Min + (Max - Min) * MathX.Clamp01((at.X - area.X) / area.Width);
    }
}
