// Nothing in the game calls these yet.
namespace Game;

public sealed partial class Background
{
    public void UpdateBackground()
    {
        UpdateDeviation();
        Drift(cityPieces, citySpeed, cityWrapOffset, heights: null);
        Drift(cloudPieces, cloudSpeed, cloudWrapOffset, Rng.Shared);
    }
}
