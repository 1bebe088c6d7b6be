/*
 * Splits the coins ahead one at a time while the power-up lasts. Work gets a coin from FindCoin,
 * waits until it is in range, and hands it to a CoinSplit, which takes the second coin from the
 * same pool and parts the two as the runner advances. Then it goes on with the next coin in the
 * pool's list. Within the main loop each waited frame is matched by a Tick, because only Tick
 * moves Elapsed towards the end.
 */
namespace Game;

/// <summary>Each coin ahead of the runner gets a second one beside it.</summary>
[AssetMenu("RUdeza/Skills/DoubleCoins")]
[SkillInfo(SkillCategory.Gameplay, "Double Coins", SkillType.AlwaysActive)]
public sealed class DoubleCoinsSkill : TimedSkill
{
    /// <summary>Seconds that a coin is waited for. Then one that has come nearer meanwhile may take its turn.</summary>
    private const float MaxWait = 0.5f;

    public static bool DoubleCoinsActive { get; set; }

    protected override bool IsOn { get => DoubleCoinsActive; set => DoubleCoinsActive = value; }
    protected override RunBonusType LongerBy => RunBonusType.DoubleCoinsDuration;

    protected override IEnumerator<Wait> Work(GameSkillData activation)
    {
        AudioSystem.instance!.playEffectClip(SoundEffectId.DoubleCoin, force: true);
        ReadDuration(activation);
        yield return Wait.NextFrame;
        ShowIndicator();
        for (int i = 0; i < 3; i++) yield return Wait.NextFrame;

        ObjectPool? pool = CoinPool;
        PoolItemHandle coin = default;
        while (IsTimeLeft)
        {
            if (pool is null || !FindCoin(pool, ref coin))
            {
                Tick();
                yield return Wait.NextFrame;
                continue;
            }
            // A speed-up widens the range, a slow-down does not narrow it: a modifier of 1.5 gives
            // 1.5 times the distance, 0.5 gives the plain distance.
            float range = LaneObject.General.DoubleCoinsMaxDistance * MathF.Max(1, Runner.ActiveController.SpeedUpModifier);
            for (float waited = 0; waited <= MaxWait && IsTimeLeft && IsOnRoad(coin) && WayTo(coin) > range; waited += Time.Delta)
            {
                Tick();
                yield return Wait.NextFrame;
            }
            if (!IsTimeLeft) break;
            if (!IsOnRoad(coin) || WayTo(coin) > range)
            {
                // With an empty handle FindCoin starts again at the first coin of the pool.
                coin = default;
                continue;
            }

            // The share is at most 1 here, since the coin is in range. CoinSplit raises it to the
            // fourth power, so at half the range the coins part over a sixteenth of the full
            // length.
            CoinSplit split = new(coin, pool, WayTo(coin) / range);
            while (split.Show() && IsTimeLeft)
            {
                yield return Wait.NextFrame;
                split.Advance();
                Tick();
            }
            split.End();
            yield return Wait.NextFrame;
            Tick();
            // If the coin has gone during the wait, this gives an empty handle and the search
            // starts over.
            coin = HandleOf(coin.GetItem()?.Place.Next);
        }
    }

    /// <summary>The next coin that lies ahead and is still alone, from the given one on or from the first.</summary>
    private static bool FindCoin(ObjectPool pool, ref PoolItemHandle coin)
    {
        Vector3 runner = Runner.MyTransform.Position;
        for (LinkedListNode<PoolItem>? place = coin.GetItem()?.Place ?? pool.AliveObjects.First; place is not null; place = place.Next)
        {
            Node node = place.Value.Node;
            if (node == null) break;
            Vector3 position = node.Position;
            // CoinSplit marks both halves as Doubled, so a search that starts over does not split
            // them again.
            if (position.Z < runner.Z || !IsWithinReach(position, runner) || node.Get<Collectable>()!.Doubled
                || node.Get<LaneObject>()!.MyBlock == null) continue;
            coin = HandleOf(place);
            return true;
        }
        coin = default;
        return false;
    }

    /// <summary>The coin has neither been collected nor taken away with its block.</summary>
    private static bool IsOnRoad(PoolItemHandle coin) =>
        coin.GetItem() is { } item && item.Node.Live()?.Get<LaneObject>()!.MyBlock != null;

    private static float WayTo(PoolItemHandle coin) => MathF.Abs(coin.item!.Node.Position.Z - Runner.MyTransform.Position.Z);
}
