namespace Engine;

/// <summary>One merging of a file into another; a file merged in at two places has two.</summary>
internal sealed class FileScope(string path, string name, FileScope? into = null)
{
    public string Path => path;

    /// <summary>The file as messages name it.</summary>
    public string Name => name;

    /// <summary>Whether the file is this one or one that brought it here.</summary>
    public bool Includes(string other)
    {
        for (FileScope? scope = this; scope is not null; scope = scope.Into)
            if (scope.Path == other) return true;
        return false;
    }

    private FileScope? Into => into;
}
