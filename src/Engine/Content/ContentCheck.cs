namespace Engine;

/// <summary>What a rule sees of the content, and where it reports what is wrong.</summary>
public sealed class ContentCheck
{
    public IEnumerable<T> All<T>() where T : EngineObject => throw new NotImplementedException();
    public T? Find<T>(string path) where T : EngineObject => throw new NotImplementedException();

    /// <summary>Reports a fault; the tool finds the line of the field in the object's file.</summary>
    public void Error(IContentCheck rule, EngineObject at, string field, string text) => throw new NotImplementedException();
    public void Warn(IContentCheck rule, EngineObject at, string field, string text) => throw new NotImplementedException();
}
