namespace Game;

// Coins rise to the height of a flight, and come to the runner at its end.
public sealed partial class BasicRunnerController
{
    /// <summary>Seconds between a coin that is pulled and the next.</summary>
    private const float PullInterval = 0.01f;

    private const float DropSpeed = 40;

    private const float LiftInterval = 0.5f;

    private RoutineHandle coinPull;
    private float untilCoinLift;

    public List<StuntCoin> stuntCoins { get; } = [];

    private void LiftCoinsInTime(StuntVehicleSettings settings, float flyHeight)
    {
        if ((untilCoinLift -= Time.Delta) > 0) return;
        untilCoinLift = LiftInterval;
        LiftCoinsToFlyHeight(settings.coinCheckRange, flyHeight);
    }

    /// <summary>Lifts all coins that lie ahead, the nearest first and fastest.</summary>
    private void LiftCoinsToFlyHeight(float range, float flyHeight)
    {
        List<LaneObject> ahead = MainController.GetCollectablesInFront(range);
        float speed = 0.2f * (MainController.GetDefaultModeBaseMovementSpeed() + LaneObject.General.MagnetPullSpeedMoreThanPlayerSpeed);
        for (int i = 0; i < ahead.Count; i++)
        {
            LaneObject coin = ahead[i];
            Vector3 place = coin.MyTransform.Position;
            if (place.Y >= flyHeight) continue;
            LaneObjectMoveTowards mover = coin.moveTowardsTarget ??= new(coin.MyTransform);
            if (mover.IsMoving) continue;
            // The last ones are slow, but go up as well.
            float share = MathF.Max(0.1f, 1 - (i + 2f) / ahead.Count);
            mover.MoveTowards(place with { Y = flyHeight + 0.1f }, speed * share, 0.1f);
            stuntCoins.Add(new StuntCoin(coin, place, coin.MyPoolItem is { } item ? item.GetHandle() : default));
        }
    }

    public void TryReleasingStuntCoins()
    {
        if (coinPull.IsRunning) return;
        for (int i = stuntCoins.Count - 1; i >= 0; i--)
            if (DropIfPassed(stuntCoins[i])) stuntCoins.RemoveAt(i);
        if (stuntCoins.Count > 0) coinPull = Routines.Shared.Run(PullStuntCoins());
    }

    /// <summary>Drops a coin that the runner has passed: the camera comes down through the place where it hangs.</summary>
    private bool DropIfPassed(in StuntCoin lifted)
    {
        if (lifted.laneObj == null || lifted.laneObj.MyTransform.Position.Z >= MyTransform.Position.Z) return false;
        if (lifted.itemReference.IsValid && lifted.laneObj.Node.ActiveInTree)
        {
            lifted.laneObj.ClearMoveTowards();
            (lifted.laneObj.moveTowardsTarget = new(lifted.laneObj.MyTransform)).MoveTowards(lifted.originalPos,
                DropSpeed, jumpHeightModifier: 0);
        }
        return true;
    }

    private IEnumerator<Wait> PullStuntCoins()
    {
        float speed = MainController.GetBaseMovementSpeed() + LaneObject.General.MagnetPullSpeedMoreThanPlayerSpeed;
        for (int i = 0; i < stuntCoins.Count; i++)
        {
            yield return Wait.Seconds(PullInterval);
            if (i >= stuntCoins.Count) yield break;
            (LaneObject coin, Vector3 place, PoolItemHandle handle) = stuntCoins[i];
            float player = MyTransform.Position.Z;
            // A coin that was collected meanwhile may lie on the road again, somewhere else.
            if (coin == null || place.Z < player || !handle.IsValid) continue;
            coin.ClearMoveTowards();
            if (coin.MyTransform.Position.Z < player || !coin.Node.ActiveInTree) continue;
            coin.moveTowardsTarget = new(coin.MyTransform);
            coin.moveTowardsTarget.MoveTowards(MyTransform, speed);
        }
        stuntCoins.Clear();
    }

    /// <summary>Gives the coins their own picture back, unless the road is seen through the runner's eyes.</summary>
    private static void ResetCoinPicture()
    {
        LevelController level = LevelController.instance!;
        if (!FirstPersonSkill.FirstPersonActive && level.CoinMaterial != null) level.CoinMaterial.MainTexture = level.DefaultCoinTex;
    }
}
