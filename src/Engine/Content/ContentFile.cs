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

    /// <summary>Writes an object's stored fields from a value.</summary>
    public void Fill(object target, Doc values) => throw new NotImplementedException();

    /// <summary>Reports something wrong and goes on.</summary>
    public void Report(Doc at, string code, string text) => throw new NotImplementedException();
}
