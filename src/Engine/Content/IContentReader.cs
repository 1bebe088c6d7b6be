namespace Engine;

/// <summary>Reads a kind of file that the game brings itself. Found in the program's assemblies, so that tools know it too.</summary>
public interface IContentReader
{
    /// <summary>With its dot: ".blocks".</summary>
    string Ending { get; }
    EngineObject? Read(ContentFile file);
}
