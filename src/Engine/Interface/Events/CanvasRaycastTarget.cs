namespace Engine;

/// <summary>Catches touches without drawing anything.</summary>
public sealed class CanvasRaycastTarget : Graphic;
