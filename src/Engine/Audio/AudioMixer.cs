namespace Engine;

/// <summary>A group of sources with common values: "LowPassFilterFreq" dampens it above so many hertz.</summary>
public sealed class AudioMixer : DataAsset
{
    private float? written;

    /// <summary>The mixer's own value, which counts until another is set.</summary>
    [Stored] private float LowPassFilterFreq = SoundGroup.Open;

    internal SoundGroup Group { get; } = new();

    public void SetFloat(string name, float value)
    {
        if (Knows(name)) Apply(value);
    }

    public bool GetFloat(string name, out float value)
    {
        bool known = Knows(name);
        value = known ? written ?? LowPassFilterFreq : 0;
        return known;
    }

    /// <summary>Back to the mixer's own value.</summary>
    public void Clear(string name)
    {
        if (Knows(name)) Apply(null);
    }

    protected override void OnLoaded() => Apply(null);

    private void Apply(float? value)
    {
        written = value;
        Group.Cutoff = value ?? LowPassFilterFreq;
    }

    private bool Knows(string name)
    {
        if (name == nameof(LowPassFilterFreq)) return true;
        Log.Warn("The sound mixer " + Name + " has no value " + name);
        return false;
    }
}
