namespace Engine;

/// <summary>A named set of assets, open until it is unloaded. Look-up ignores case; what is missing is none.</summary>
public sealed class Bundle
{
    /// <summary>In lower case, in a fixed order.</summary>
    public IReadOnlyList<string> Names => throw new NotImplementedException();

    public EngineObject? Load(string name, Type? type = null) => throw new NotImplementedException();
    public AssetLoad LoadAsync(string name, Type? type = null) => throw new NotImplementedException();
    public void Unload() => throw new NotImplementedException();
}
