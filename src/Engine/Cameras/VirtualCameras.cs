namespace Engine;

/// <summary>The running virtual cameras of one host and the jolts under way.</summary>
internal sealed class VirtualCameras
{
    /// <summary>In the order in which they were switched on.</summary>
    private readonly List<VirtualCamera> running = [];

    public static VirtualCameras Current { get; set; } = new();

    public List<Impulse> Impulses { get; } = [];

    /// <summary>Width ÷ height of the picture that the rig draws.</summary>
    public float Aspect { get; set; } = 9 / 16f;

    /// <summary>The one of highest priority, the latest among equals.</summary>
    public VirtualCamera? Best
    {
        get
        {
            VirtualCamera? best = null;
            foreach (VirtualCamera camera in running)
                if (best == null || camera.Priority >= best.Priority) best = camera;
            return best;
        }
    }

    public void Add(VirtualCamera camera) => running.Add(camera);
    public void Remove(VirtualCamera camera) => running.Remove(camera);
}
