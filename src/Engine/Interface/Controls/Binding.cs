namespace Engine;

/// <summary>A public method that a control's event calls, as content names it.</summary>
public sealed class Binding
{
    /// <summary>The first component there that has the method is called; without a target, one on the control's own node.</summary>
    public Node? Target;
    public string Method = "";
    /// <summary>Handed over in place of the control's value.</summary>
    public string? Constant;

    internal void Call(Component control, object? value)
    {
        Node target = Target == null ? control.Node : Target;
        for (int i = 0; i < target.Components.Count; i++)
        {
            Component component = target.Components[i];
            try
            {
                if (Constant is not null ? TakesConstant(component, Constant) : Takes(component, value)) return;
            }
            catch (Exception e)
            {
                Faults.Report(e, component, Method);
                return;
            }
        }
        Log.Error(control.Node.Path + ": no component on " + target.Path + " has a public method " + Method + " for this event.");
    }

    /// <summary>A method for the value goes before one without arguments.</summary>
    private bool Takes(Component component, object? value) =>
        value is not null && Calls.Invoke(component, Method, value) == CallResult.Done
        || Calls.Invoke(component, Method) == CallResult.Done;

    private bool TakesConstant(Component component, string text) =>
        int.TryParse(text, CultureInfo.InvariantCulture, out int whole) && Calls.Invoke(component, Method, whole) == CallResult.Done
        || float.TryParse(text, CultureInfo.InvariantCulture, out float number)
            && Calls.Invoke(component, Method, number) == CallResult.Done
        || bool.TryParse(text, out bool on) && Calls.Invoke(component, Method, on) == CallResult.Done
        || Calls.Invoke(component, Method, text) == CallResult.Done;
}
