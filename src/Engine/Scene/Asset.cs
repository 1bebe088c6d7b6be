namespace Engine;

/// <summary>Something that files bring: the same name gives the same object until its bundle is unloaded.</summary>
public abstract class Asset : EngineObject
{
    /// <summary>It was read in the background, and the frame has some time for it.</summary>
    internal virtual void HasArrived() { }
}
