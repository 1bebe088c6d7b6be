using System.Collections.Concurrent;

namespace Engine;

/// <summary>
/// What one host after the other has read of the same content, so that tests parse and plan each file once. Its files must not
/// change meanwhile, and all hosts must have the same decoders.
/// </summary>
internal sealed class KeptFiles
{
    private readonly ConcurrentDictionary<string, ContentFile> files = new();

    public ContentNames? Names { get; set; }

    public ContentFile? Find(string path) => files.GetValueOrDefault(path);
    public void Add(ContentFile file) => files[file.Path] = file;

    /// <summary>What was wrong with the file is to be told to the next host as well.</summary>
    public void Forget(string path) => files.TryRemove(path, out _);
}
