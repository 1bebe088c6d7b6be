namespace Engine;

/// <summary>Runs the OnGui calls of a frame and draws what they asked for, above everything else.</summary>
internal sealed class GuiTurns : IPictureLayer
{
    public static GuiTurns Current { get; set; } = new();

    public void Collect(DrawList list) { }
}
