namespace Engine;

/// <summary>Readers of content files by their ending. The engine brings its own, a game may add others.</summary>
public static class ContentReaders
{
    /// <summary>
    /// Registers the reader of an ending such as ".blocks". What takes long and needs no engine objects belongs in
    /// <paramref name="decode"/>: it may run in the background, and its result is the file's <see cref="ContentFile.Decoded"/>.
    /// </summary>
    public static void Add(string ending, Func<ContentFile, EngineObject?> read, Func<ContentFile, object?>? decode = null)
    {
        ContentStore.Current.Readers[ending] = read;
        if (decode is not null) ContentStore.Current.Decoders[ending] = decode;
    }

    /// <summary>Registers another form in which an asset can be asked for, such as a picture as a sprite.</summary>
    internal static void AddForm<TAsset, TForm>(Func<TAsset, TForm> make) where TAsset : Asset where TForm : Asset =>
        ContentStore.Current.Forms[typeof(TForm)] = asset => asset is TAsset fitting ? make(fitting) : null;

    /// <summary>
    /// Registers what files of an ending become in packed bundles, such as the samples of a sound's recipe. The work is done
    /// on any thread, and its result is kept until the file changes.
    /// </summary>
    internal static void AddPacking(string ending, Func<ContentFile, byte[]> pack) => ContentStore.Current.Packings[ending] = pack;

    /// <summary>
    /// Registers a word that nodes of templates may use beside component names. All nodes of the template are there when
    /// words are read, and no component but those that words have brought; "rect", "mesh", "shapes" and "material" come in this order.
    /// </summary>
    internal static void AddWord(string word, NodeWord read) => ContentStore.Current.Words[word] = read;

    /// <summary>
    /// Registers a word of which much can be worked out before there are any nodes, which may happen in the background. Nodes
    /// that share a value share what is made of it.
    /// </summary>
    internal static void AddWord<T>(string word, Func<Doc, ContentFile, T> prepare, Action<Node, T, ContentFile> read) where T : class
    {
        ContentStore.Current.Preparations[word] = prepare;
        AddWord(word, (node, value, file) => read(node, (T)file.Prepared(value, prepare), file));
    }
}
