namespace Engine;

/// <summary>Something that files bring: the same name gives the same object until its bundle is unloaded.</summary>
public abstract class Asset : EngineObject;
