namespace Game;

/// <summary>The far scenery of a run. The run moves it along; its town and clouds can drift against the bend of the road.</summary>
public sealed partial class Background : Component
{
    private const float cityBaseSpeed = 0.1f, cloudBaseSpeed = 0.3f;
    /// <summary>How much faster they go in a bend.</summary>
    private const float BendFactor = 10;

    public Node? cityBackgroundHolder;
    public Node? cloudsHolder;
    public float cloudsMinHeight = 20;
    public float cloudsMaxHeight = 40;
    /// <summary>Where the run places it: its height, and its distance ahead of the player.</summary>
    public float backgroundYPos = -10;
    public float backgroundZPos = 120;

    public Node myTransform { get; private set; } = null!;
    public Node[] cityPieces { get; set; } = [];
    public Node[] cloudPieces { get; set; } = [];
    public float backgroundHalfWidth { get; private set; }
    public Vector3 citySpeed { get; private set; }
    public Vector3 cloudSpeed { get; private set; }
    public float cityWrapOffset { get; set; }
    public float cloudWrapOffset { get; set; }

    private float lastDeviation;

    protected override void OnEnable() => InitBackgrounds();

    public void InitBackgrounds()
    {
        backgroundHalfWidth = Node.Get<MeshRenderer>().Live()?.Bounds.Extents.X ?? 0;
        SetSpeeds(1);
        myTransform = Node;
        lastDeviation = -1;
    }

    /// <summary>The pieces drift to the outside of the bend.</summary>
    public void UpdateDeviation()
    {
        float deviation = CurveController.Instance!.GetXDeviation();
        if (deviation == lastDeviation) return;
        lastDeviation = deviation;
        SetSpeeds(deviation > 0 ? -BendFactor : deviation < 0 ? BendFactor : 1);
        GameLog.Write(this, GameLogLevel.DLevel2,
            $"Background UpdateDeviation deviationX: {deviation} citySpeed: {citySpeed} cloudSpeed: {cloudSpeed}");
    }

    private void SetSpeeds(float factor)
    {
        citySpeed = new Vector3(cityBaseSpeed * factor, 0, 0);
        cloudSpeed = new Vector3(cloudBaseSpeed * factor, 0, 0);
    }

    /// <summary>What has gone out at the side comes in again at the other; with a generator at another height.</summary>
    private void Drift(Node[] pieces, Vector3 speed, float wrapOffset, Rng? heights)
    {
        foreach (Node piece in pieces)
        {
            Vector3 place = piece.LocalPosition + speed * Time.Delta;
            if (place.X - wrapOffset >= backgroundHalfWidth)
                place = new Vector3(-2 * wrapOffset, heights?.Range(cloudsMinHeight, cloudsMaxHeight) ?? place.Y, place.Z);
            piece.LocalPosition = place;
        }
    }
}
