namespace Engine;

/// <summary>Places the picture's camera where the live virtual camera stands, and blends between them.</summary>
[Order(late: 300)]
public sealed class CameraRig : Component
{
    /// <summary>
    /// What the picture is made of: each part covers the ones before it by its share, the last one is the live camera.
    /// A change in the middle of a blend lays another part on top, so that the picture goes on from what is shown. Only a blend that
    /// turns back takes the place of the one under way.
    /// </summary>
    private readonly List<Part> parts = [];

    public BlendTable? Blends;
    public Blend DefaultBlend = new() { Style = BlendStyle.Ease, Seconds = 0.5f };
    public bool IgnoreTimeScale;

    private struct Part
    {
        public VirtualCamera Camera;
        public CameraState State;
        public Blend Blend;
        public float Passed;
        public int Begun;

        public readonly float Share
        {
            get
            {
                if (Blend.Style == BlendStyle.Cut || Passed >= Blend.Seconds) return 1;
                float t = Passed / Blend.Seconds;
                return Blend.Style == BlendStyle.Linear ? t : t * t * (3 - 2 * t);
            }
        }
    }

    public VirtualCamera? Live => VirtualCameras.Current.Best;

    public bool IsBlending
    {
        get
        {
            Choose();
            return parts.Count > 1;
        }
    }

    /// <summary>Whether the camera is live or a part of the present blend.</summary>
    public bool TakesPart(VirtualCamera camera)
    {
        Choose();
        foreach (Part part in parts)
            if (part.Camera == camera) return true;
        return false;
    }

    /// <summary>The blend that a change between two cameras of these names would take.</summary>
    public Blend BlendBetween(string from, string to)
    {
        Blend best = DefaultBlend;
        int bestFit = 0;
        foreach (BlendEntry entry in Blends.Live()?.Entries ?? [])
        {
            // The more is named the better; the camera that is entered counts for more.
            int fit = 1 + Fit(entry.From, from, 1) + Fit(entry.To, to, 2);
            if (fit > bestFit) (best, bestFit) = (entry.Blend, fit);
        }
        return best;

        static int Fit(string asked, string name, int worth) => asked.Length == 0 ? 0 : asked == name ? worth : -9;
    }

    protected override void OnLate()
    {
        float dt = IgnoreTimeScale ? Time.UnscaledDelta : Time.Delta;
        Camera? picture = Node.Get<Camera>();
        if (picture != null) VirtualCameras.Current.Aspect = picture.Aspect;
        for (int i = 0; i < parts.Count; i++)
        {
            Part part = parts[i];
            if (part.Begun != Time.FrameCount) part.Passed += dt;
            parts[i] = part;
        }
        Choose();
        if (parts.Count == 0) return;
        CameraState shown = Mix(dt);
        foreach (Impulse impulse in VirtualCameras.Current.Impulses)
            if (!impulse.IsOver(Time.Now)) impulse.Add(ref shown, Time.Now);
        Node.Position = shown.Position;
        Node.Rotation = shown.Rotation;
        if (picture != null) picture.FieldOfView = shown.FieldOfView;
    }

    /// <summary>Begins a change when another camera has become the live one, and drops what is covered.</summary>
    private void Choose()
    {
        VirtualCamera? live = Live;
        if (live != null && (parts.Count == 0 || parts[^1].Camera != live))
        {
            Part next = new()
            {
                Camera = live, State = live.State, Begun = Time.FrameCount,
                Blend = parts.Count == 0 ? default : BlendBetween(parts[^1].Camera.Name, live.Name),
            };
            if (next.Blend.TurnsBack && parts.Count == 2 && parts[0].Camera == live)
            {
                // The way back is as long as the way there was.
                next.Passed = next.Blend.Seconds * MathF.Max(0, 1 - parts[1].Passed / parts[1].Blend.Seconds);
                parts.RemoveAt(0);
            }
            parts.Add(next);
        }
        for (int i = parts.Count - 1; i > 0; i--)
        {
            if (parts[i].Share < 1) continue;
            parts.RemoveRange(0, i);
            break;
        }
    }

    private CameraState Mix(float dt)
    {
        CameraState shown = default;
        for (int i = 0; i < parts.Count; i++)
        {
            Part part = parts[i];
            // A camera that was switched off leaves its last state behind, unless something still carries it along.
            if (part.Camera != null && (part.Camera.IsRunning || part.Camera.Follow != null)) part.State = part.Camera.Refresh(dt);
            parts[i] = part;
            shown = i == 0 ? part.State : CameraState.Mix(shown, part.State, part.Share, part.Blend.Around);
        }
        return shown;
    }
}
