/*
 * Hangs a magnet on the runner's back and sends coins within range towards him. Work loads the
 * model first, then makes pass after pass over the coin pool; PullNext sends one coin per call and
 * keeps the position in a handle, so that a pass can stretch over several frames. A pass ends when
 * PullNext finds nothing more to send, and the next begins at the first coin a frame later.
 */
namespace Game;

/// <summary>The coins of the road fly to the runner.</summary>
[AssetMenu("RUdeza/Skills/Magnet")]
[SkillInfo(SkillCategory.Gameplay, "Magnet", SkillType.AlwaysActive)]
public sealed class MagnetSkill : TimedSkill
{
    public static bool MagnetActive { get; set; }

    /// <summary>
    /// Limits the pool report to one per activation; Work resets it before the first pass.
    /// </summary>
    private bool poolReported;

    protected override bool IsOn { get => MagnetActive; set => MagnetActive = value; }
    protected override RunBonusType LongerBy => RunBonusType.MagnetDuration;

    protected override IEnumerator<Wait> Work(GameSkillData activation)
    {
        AudioSystem.instance!.playEffectClip(SoundEffectId.CiLi, force: true);
        ReadDuration(activation);
        BundleLoadRequest? load = ResLoad.GetLaneObjectAsync(Site.None, LaneObjectType.Collectable_Magnet3D, shared: false, variant: 0);
        while (load is { IsDone: false }) yield return Wait.NextFrame;
        if (load?.AssetTransform.Live() is not { } magnet)
        {
            GameLog.Write(this, "There is no magnet to wear.");
            yield break;
        }
        yield return Wait.NextFrame;
        // Kept in the activation so that GameSkill.Cleanup can end it, also when the routine is
        // left early.
        Node worn = activation.Instance = magnet.Child(0).Copy(Runner.BackpackBone);
        worn.LocalEuler = new Vector3(0, 90, 90);
        worn.LocalPosition = Vector3.Zero;
        ShowIndicator();
        yield return Wait.NextFrame;

        poolReported = false;
        ObjectPool? coins = CoinPool;
        while (IsTimeLeft)
        {
            PoolItemHandle next = HandleOf(coins?.AliveObjects.First);
            // One coin a frame: they come in a row.
            while (PullNext(ref next))
            {
                yield return Wait.NextFrame;
                if (!Tick()) yield break;
            }
            yield return Wait.NextFrame;
            Tick();
        }
    }

    /// <summary>Sends the next coin within reach to the runner, if there is one, and leaves the handle at the one behind it.</summary>
    private bool PullNext(ref PoolItemHandle next)
    {
        Vector3 runner = Runner.MyTransform.Position;
        float range = LaneObject.General.MagnetPullRange * MathF.Max(1, Runner.ActiveController.SpeedUpModifier);
        while (next.GetItem() is { } item)
        {
            // The handle moves on before the coin is examined, so every way out below leaves it
            // behind this coin and none is looked at twice in a pass.
            next = HandleOf(item.Place.Next);
            if (item.Node == null)
            {
                if (!poolReported) LevelController.instance!.DebugObjectPools((short)LaneObjectType.Collectable_Coin);
                poolReported = true;
                continue;
            }
            Vector3 place = item.Node.Position, way = place - runner;
            if (!IsWithinReach(place, runner)) continue;
            // Height does not count in this distance. With a range of 10, a coin 12 ahead ends the
            // pass, as those after it are taken to lie farther on, while one 12 behind is only
            // skipped.
            if (way.X * way.X + way.Z * way.Z > range * range)
            {
                if (way.Z > 0) return false;
                continue;
            }
            LaneObject coin = item.Node.Get<LaneObject>()!;
            LaneObjectMoveTowards mover = coin.moveTowardsTarget ??= new(item.Node);
            if (mover.IsMoving) continue;
            // The runner's own speed is added so that the coin gains on him however fast he runs.
            mover.MoveTowards(Runner.MyTransform, Runner.GetBaseMovementSpeed() + LaneObject.General.MagnetPullSpeedMoreThanPlayerSpeed);
            return true;
        }
        return false;
    }
}
