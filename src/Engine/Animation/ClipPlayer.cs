namespace Engine;

/// <summary>Plays single clips: simple movements and whole cut-scenes.</summary>
public sealed class ClipPlayer : Component
{
    public Clip? Clip { get; set; }
    public bool PlayOnEnable { get; set; } = true;
    public bool Unscaled { get; set; }

    public bool IsPlaying => throw new NotImplementedException();
    public double Duration => throw new NotImplementedException();
    [NotStored] public float Time { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }

    /// <summary>Plays the default clip, or one by name, from its start.</summary>
    public void Play(string? name = null) => throw new NotImplementedException();
    public void Stop() => throw new NotImplementedException();
    public void AddClip(Clip clip, string name) => throw new NotImplementedException();

    /// <summary>Shows the pose of the present time within the call.</summary>
    public void Sample() => throw new NotImplementedException();
}
