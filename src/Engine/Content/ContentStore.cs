namespace Engine;

/// <summary>One host's content: its files, its open bundles and the loads under way.</summary>
internal sealed class ContentStore(ContentSource source)
{
    public static ContentStore Current { get; set; } = new(new MemorySource());

    public ContentSource Source { get; } = source;

    public Dictionary<string, Func<ContentFile, EngineObject?>> Readers { get; } = new(StringComparer.OrdinalIgnoreCase);
    public Dictionary<string, NodeWord> Words { get; } = [];

    /// <summary>Hands over what has been read since the last frame.</summary>
    public void Run() { }
}
