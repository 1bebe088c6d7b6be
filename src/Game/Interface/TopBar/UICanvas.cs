namespace Game;

/// <summary>The canvas of the top bar, with the places that collected things fly to.</summary>
public sealed class UICanvas : Component
{
    /// <summary>Fitted to the part of the picture that nothing covers.</summary>
    public UiRect? CanvasPanel;
    public UiRect FlyTarget_Currency = null!;
    public UiRect FlyTarget_Power = null!;
    // Nothing flies to these yet.
    public UiRect? FlyTarget_Energy;
    public UiRect? FlyTarget_MissionItem;

    /// <summary>Has no effect.</summary>
    public int flippingImage { get; private set; }
}
