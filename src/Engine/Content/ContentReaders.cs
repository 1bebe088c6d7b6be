namespace Engine;

/// <summary>Readers of content files by their ending. The engine brings its own, a game may add others.</summary>
public static class ContentReaders
{
    /// <summary>Registers the reader of an ending such as ".blocks".</summary>
    public static void Add(string ending, Func<ContentFile, EngineObject?> read) => ContentStore.Current.Readers[ending] = read;

    /// <summary>Registers a word that nodes of templates may use beside component names.</summary>
    internal static void AddWord(string word, NodeWord read) => ContentStore.Current.Words[word] = read;
}
