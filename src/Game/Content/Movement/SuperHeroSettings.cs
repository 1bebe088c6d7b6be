/*
 * Tunes the super hero flight: its lane changes, the layout of its coins, the cannon shot, the fly
 * loop and the camera shake. The coin fields work as a set, so check the others when changing one.
 */
namespace Game;

public sealed class SuperHeroSettings : MovementSettings
{
    public float LaneChangeDuration = 1;
    /// <summary>
    /// Starts as a straight line from (0, 0) to (1, 1), whereas the lane change curves of the
    /// runner and the wall run start as a plain new Curve().
    /// </summary>
    public Curve LaneChangeMovementCurve = Curve.Linear(0, 0, 1, 1);
    public float CoinsDistanceFromStart = 100;
    public float CoinsGap = 5;
    public float CoinsDistanceFromEnd = 20;
    public int CoinsPerLaneChange = 4;
    public int NumberOfCoins = 300;
    public RangedInt CoinLaneChangeRange = new(0, 40);
    public float CannonShootSpeed = 1;
    public float FlashDuration = 0.5f;
    public float Acceleration = 0.1f;
    public float InitialFlyLoopSpeed = 1;
    public float FlyLoopSpeedMultiplier = 1;
    public float CameraShakeMultiplier = 1;
    public int x10CoinInterval = 10;

    // Nothing in the game reads these yet.
    public int SkipStartAnimationsAfterLaunches = 1;
}
