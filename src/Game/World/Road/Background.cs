namespace Game;

/// <summary>The far scenery of a run, which the run moves along.</summary>
public sealed partial class Background : Component
{
    private const float cityBaseSpeed = 0.1f, cloudBaseSpeed = 0.3f;

    /// <summary>Has no effect.</summary>
    public Node? cityBackgroundHolder;
    /// <summary>Has no effect.</summary>
    public Node? cloudsHolder;
    // Between these heights clouds drift.
    public float cloudsMinHeight = 20;
    public float cloudsMaxHeight = 40;
    /// <summary>Where the run places the scenery: its height, and its distance ahead of the player.</summary>
    public float backgroundYPos = -10;
    public float backgroundZPos = 120;

    public Node myTransform { get; private set; } = null!;
    public float backgroundHalfWidth { get; private set; }
    public Vector3 citySpeed { get; private set; }
    public Vector3 cloudSpeed { get; private set; }

    private float lastDeviation;

    protected override void OnEnable() => InitBackgrounds();

    public void InitBackgrounds()
    {
        backgroundHalfWidth = Node.Get<MeshRenderer>().Live()?.Bounds.Extents.X ?? 0;
        SetSpeeds(1);
        myTransform = Node;
        lastDeviation = -1;
    }

    private void SetSpeeds(float factor)
    {
        citySpeed = new Vector3(cityBaseSpeed * factor, 0, 0);
        cloudSpeed = new Vector3(cloudBaseSpeed * factor, 0, 0);
    }
}
