namespace Engine;

/// <summary>Rebuilds changed layouts, graphics and texts, once a frame, and draws the overlay canvases.</summary>
internal sealed class InterfaceTurns : IPictureLayer
{
    public static InterfaceTurns Current { get; set; } = new(null);

    public InterfaceTurns(IGlyphs? glyphs) => Glyphs = glyphs;

    public IGlyphs? Glyphs { get; }

    public void Run() { }
    public void Collect(DrawList list) { }
}
