namespace Engine;

/// <summary>Draws the graphics below it. The whole picture is 720 × 1280 units.</summary>
public sealed class Canvas : Component
{
    public CanvasMode Mode { get; set; }
    /// <summary>The camera in front of which a camera canvas stands; without one it draws as an overlay.</summary>
    public Camera? Camera { get; set; }
    public float Distance { get; set; } = 100;
    public int Order { get; set; }

    /// <summary>Pixels of the picture for one unit.</summary>
    public float Scale => throw new NotImplementedException();
}
