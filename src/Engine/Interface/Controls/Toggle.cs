namespace Engine;

/// <summary>A switch that each click turns over.</summary>
public sealed class Toggle : PressControl
{
    public event Action<bool>? Changed;

    public bool On { get; set => Change(ref field, value, Changed); }

    /// <summary>Active while the toggle is on.</summary>
    public Node? Mark { get; set; }

    private protected override void Click() => On = !On;

    private protected override void Show()
    {
        if (Mark != null) Mark.Active = On;
    }
}
