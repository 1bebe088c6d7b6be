namespace Engine;

/// <summary>What one pass draws, put in order when it is complete.</summary>
public sealed class DrawList
{
    /// <summary>The camera that is drawing; none for the interface above the picture.</summary>
    public Camera? Camera { get; internal set; }

    /// <summary>Adds an item of the world: opaque ones are drawn near to far, transparent ones by order, queue and distance.</summary>
    public void Add(in DrawItem item, int sortOrder, Vector3 center) => throw new NotImplementedException();

    /// <summary>Adds an item that is drawn after all those added before it with the same order.</summary>
    public void AddInSequence(in DrawItem item, int sortOrder) => throw new NotImplementedException();
}
