namespace Game;

/// <summary>A part of a panel that comes and goes while the panel stays. It fades, and takes touches only while it is wanted.</summary>
public sealed class FadingPart : Component
{
    private const float Seconds = 0.15f;

    private bool isLeaving;

    public bool IsShown => Node.Active && !isLeaving;

    public void Show(bool visible)
    {
        if (visible == IsShown) return;
        CanvasGroup look = Node.Get<CanvasGroup>()!;
        if (!Node.Active) look.Alpha = 0;
        isLeaving = !visible;
        look.TakesTouches = visible;
        Node.Active = true;
    }

    protected override void OnFrame()
    {
        CanvasGroup look = Node.Get<CanvasGroup>()!;
        look.Alpha = MathX.MoveTowards(look.Alpha, isLeaving ? 0 : 1, Time.UnscaledDelta / Seconds);
        if (isLeaving && look.Alpha <= 0) Node.Active = false;
    }
}
