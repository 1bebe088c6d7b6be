namespace Engine;

/// <summary>Reads a kind of file that the game brings itself. Found in the program's assemblies, so that tools know it too.</summary>
public interface IContentReader
{
    /// <summary>With its dot: ".blocks".</summary>
    string Ending { get; }

    /// <summary>What takes long and needs no engine objects. It may run in the background, and its result is <see cref="ContentFile.Decoded"/>.</summary>
    object? Decode(ContentFile file) => null;

    EngineObject? Read(ContentFile file);
}
