namespace Engine;

/// <summary>A file of the content while its reader turns it into an asset.</summary>
public sealed class ContentFile
{
    public required string Path { get; init; }
    public required byte[] Bytes { get; init; }

    /// <summary>The file as values, with everything that it varies already merged in.</summary>
    public Doc Doc => throw new NotImplementedException();

    /// <summary>The asset that a path in the file names; a missing one is reported and none.</summary>
    public T? Asset<T>(Doc path) where T : EngineObject => throw new NotImplementedException();

    /// <summary>A colour in figures, or by a name that "colors" gives at this place of the file.</summary>
    public Color Color(Doc value) => throw new NotImplementedException();

    /// <summary>A value as the type of a stored field.</summary>
    public object? Value(Doc value, Type type) => throw new NotImplementedException();

    /// <summary>Writes an object's stored fields; keys that it does not know are reported.</summary>
    public void Fill(object target, Doc values) => throw new NotImplementedException();

    /// <summary>Reports something wrong and goes on. The code is C and three digits.</summary>
    public void Report(Doc at, string code, string text) => throw new NotImplementedException();
}
