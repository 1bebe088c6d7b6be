namespace Engine;

/// <summary>A group of sources with common values: "LowPassFilterFreq" dampens it.</summary>
public sealed class AudioMixer : DataAsset
{
    public void SetFloat(string name, float value) => throw new NotImplementedException();
    public bool GetFloat(string name, out float value) => throw new NotImplementedException();
    public void Clear(string name) => throw new NotImplementedException();
}
