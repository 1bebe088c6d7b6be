namespace Engine;

/// <summary>Stands in for three fingers where there is no touch screen: one at the mouse, one on each side of it.</summary>
internal sealed class ThreeFingers
{
    private const float Distance = 0.08f, Margin = 0.11f;

    private readonly Vector2[] last = new Vector2[3];
    private bool down;

    /// <summary>Adds the fingers of this frame; when they are lifted, one frame tells their end.</summary>
    public void Add(List<Touch> touches, bool held, Vector2 mouse)
    {
        if (!held && !down) return;
        Vector2 size = new(Screen.Width, Screen.Height);
        Vector2 margin = new Vector2(Margin + Distance, Margin) * size;
        Vector2 middle = Vector2.Clamp(mouse, margin, size - margin);
        for (int i = 0; i < last.Length; i++)
        {
            Vector2 at = held ? middle + new Vector2(i switch { 1 => -Distance, 2 => Distance, _ => 0 } * size.X, 0) : last[i];
            TouchPhase phase = !held ? TouchPhase.Ended
                : !down ? TouchPhase.Began : at == last[i] ? TouchPhase.Stationary : TouchPhase.Moved;
            touches.Add(new Touch(i, phase, at));
            last[i] = at;
        }
        down = held;
    }
}
