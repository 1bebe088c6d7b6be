/*
 * Raises Clicked first, then calls the bindings without a value, even when a listener throws.
 */
namespace Engine;

public sealed class Button : PressControl
{
    public event Action? Clicked;

    private protected override void Click()
    {
        try { Clicked?.Invoke(); }
        catch (Exception e) { Faults.Report(e, this, nameof(Clicked)); }
        CallBindings(null);
    }
}
