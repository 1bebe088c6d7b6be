// Nothing in the game calls these yet: town and clouds that drift against the bend of the road.
namespace Game;

public sealed partial class Background
{
    /// <summary>How much faster town and clouds drift in a bend.</summary>
    private const float BendFactor = 10;

    public Node[] cityPieces { get; set; } = [];
    public Node[] cloudPieces { get; set; } = [];
    public float cityWrapOffset { get; set; }
    public float cloudWrapOffset { get; set; }

    public void UpdateBackground()
    {
        UpdateDeviation();
        Drift(cityPieces, citySpeed, cityWrapOffset, heights: null);
        Drift(cloudPieces, cloudSpeed, cloudWrapOffset, Rng.Shared);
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

    /// <summary>Moves pieces aside. What has gone out comes in again at the other side; with a generator, at another height.</summary>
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
