namespace Engine;

/// <summary>Readers of content files by their ending. The engine brings its own, a game may add others.</summary>
public static class ContentReaders
{
    public static void Add(string ending, Func<ContentFile, EngineObject?> read) => throw new NotImplementedException();
}
