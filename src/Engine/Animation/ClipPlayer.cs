namespace Engine;

/// <summary>Plays single clips: simple movements and whole cut-scenes.</summary>
public sealed class ClipPlayer : Component
{
    private readonly List<ClipEvent> due = [];
    private BoundValue[] bound = [];
    private Clip? shown;
    private Clip? boundClip;
    private double time;
    private double heard = Clip.BeforeStart;
    private bool fresh;

    /// <summary>What plays when no name is given.</summary>
    public Clip? Clip
    {
        get;
        set
        {
            field = value;
            if (!IsPlaying) shown = null;
        }
    }

    /// <summary>Others that can be played by name.</summary>
    public Clip[] Clips { get; set; } = [];

    /// <summary>Switching the component or its node on plays the clip.</summary>
    public bool PlayOnEnable { get; set; } = true;
    public bool Unscaled { get; set; }

    [NotStored] public bool IsPlaying { get; private set; }

    /// <summary>The length of the clip that was played last, or else of the default one.</summary>
    public double Duration => (shown != null ? shown : Clip).Live()?.Length ?? 0;

    /// <summary>Written, it is shown at once, and no event between is called.</summary>
    [NotStored]
    public float Time
    {
        get => (float)time;
        set
        {
            time = heard = value;
            fresh = false;
            Sample();
        }
    }

    /// <summary>Plays the default clip, or one by name, from its start.</summary>
    public void Play(string? name = null)
    {
        Clip? clip = name is null ? Clip : Find(name);
        if (clip == null)
        {
            if (name is not null) Log.Warn(Node.Path + " has no clip " + name + ".");
            return;
        }
        shown = clip;
        boundClip = null;
        time = 0;
        heard = Clip.BeforeStart;
        fresh = IsPlaying = true;
        Motion.Current.Began(this);
    }

    public bool HasClip(string name) => Find(name) != null;

    /// <summary>Leaves everything as it stands.</summary>
    public void Stop() => IsPlaying = false;

    public void AddClip(Clip clip, string name) => Clips = [.. Clips, clip.Named(name)];

    /// <summary>Shows the pose of the present time within the call.</summary>
    public void Sample()
    {
        Clip? clip = shown != null ? shown : Clip;
        if (clip == null) return;
        if (!ReferenceEquals(clip, boundClip)) Bind(clip);
        float at = clip.Wrap(time);
        BoundValue[] values = bound;
        for (int i = 0; i < values.Length; i++) values[i].Write(values[i].Of(clip.Tracks[i], at));
    }

    /// <summary>Its part of a frame: what began in this frame is shown from its first moment.</summary>
    internal void Turn()
    {
        if (!IsPlaying) return;
        Clip? clip = shown;
        if (clip == null)
        {
            IsPlaying = false;
            return;
        }
        if (!fresh) time += Unscaled ? Engine.Time.UnscaledDelta : Engine.Time.Delta;
        fresh = false;
        if (!clip.Loops && time >= clip.Length)
        {
            time = clip.Length;
            IsPlaying = false;
        }
        clip.Passed(heard, time, due);
        heard = time;
        Sample();
        ClipEvent.FireAll(due, this);
    }

    /// <summary>The same for one that began after all had their turn.</summary>
    internal void Begin()
    {
        if (fresh && IsRunning) Turn();
    }

    private protected override void RunningChanged(bool running)
    {
        if (running)
        {
            Motion.Current.Players.Add(this);
            if (PlayOnEnable) Play();
        }
        else
        {
            Motion.Current.Players.Remove(this);
            IsPlaying = false;
        }
    }

    private Clip? Find(string name)
    {
        foreach (Clip clip in Clips)
            if (clip.Name == name) return clip;
        return Clip != null && Clip.Name == name ? Clip : null;
    }

    private void Bind(Clip clip)
    {
        if (bound.Length != clip.Tracks.Length) bound = new BoundValue[clip.Tracks.Length];
        for (int i = 0; i < bound.Length; i++) bound[i] = new BoundValue(Node, clip.Tracks[i].Target);
        boundClip = clip;
    }
}
