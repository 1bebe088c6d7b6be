namespace Engine;

/// <summary>A state of a controller's layer.</summary>
internal sealed class ControllerState(string name)
{
    public string Name => name;
    public int Id { get; } = NameId.Of(name);
    /// <summary>The place among the controller's clips, or −1.</summary>
    public int Clip { get; init; } = -1;
    public float Speed { get; init; } = 1;
    /// <summary>A parameter that the speed is multiplied with, or −1.</summary>
    public int SpeedParameter { get; init; } = -1;
    /// <summary>The class of the <see cref="StateBehaviour"/>.</summary>
    public Type? Behaviour { get; init; }
}
