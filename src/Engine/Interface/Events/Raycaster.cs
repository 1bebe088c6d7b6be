namespace Engine;

/// <summary>Lets the graphics of the canvas on its node be touched.</summary>
public sealed class Raycaster : Component;
