namespace Engine;

/// <summary>The sun of a scene: shines along its node's forward direction. Of several the one switched on last counts.</summary>
public sealed class DirectionalLight : Component
{
    public Color Color { get; set; } = Color.White;
    public float Intensity { get; set; } = 1;

    private protected override void RunningChanged(bool running)
    {
        if (running) DrawnFrame.Current.Lights.Add(this);
        else DrawnFrame.Current.Lights.Remove(this);
    }
}
