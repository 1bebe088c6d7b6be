namespace Engine;

/// <summary>The canvases that stand in the world or in front of a camera.</summary>
internal sealed class InterfaceInWorld(InterfaceTurns turns) : IPictureLayer
{
    public void Collect(DrawList list) => turns.CollectInWorld(list);
}
