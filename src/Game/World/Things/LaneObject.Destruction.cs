/*
 * Takes lane objects out of play by a tumbling flight, by shrinking, or by return to the pool.
 * FlyOff and ShrinkAway leave the motion to a shared routine, with the colliders off until it
 * ends. During a flight MyBlock is empty, originalBlock holds the block, and the level lists the
 * object in laneObjectsFlyingOff; FlyOffEnd undoes this. AboutToReturnToPool therefore ends a
 * flight first, and then clears the object's slot in its parent or block.
 */
namespace Game;

public sealed partial class LaneObject
{
    private const float FlightSeconds = 2, ShrinkSeconds = 0.2f;

    private bool isShrinking;

    public RoutineHandle flyOffRoutineHandle { get; set; }
    public LaneObjectMoveTowards? moveTowardsTarget { get; set; }

    /// <summary>
    /// The "or" joins just the two destroy types, so the ramp and type conditions hold for both: a
    /// Default object with a ramp cannot be destroyed either.
    /// </summary>
    public bool CanBeDestroyed => destroyType is LaneObjectDestroyType.Default or LaneObjectDestroyType.FlyOff && RampCollider == null
        && ObjectType is not (LaneObjectType.Obstacle_Trigger or LaneObjectType.Collectable_SuperHero);

    public void PlayDestroyEffect()
    {
        LevelController level = LevelController.instance!;
        MainCharacterController runner = level.MainCharacterController;
        Node? hand = runner.CharacterWeapon != null ? runner.CharacterWeapon : runner.RightHand;
        level.PlayEffect(EffectId.Effect_Character_Obstacle_Collision_01, Node.Position, hand, laneObject: null,
            minimumDuration: 0, keepOffset: false);
    }

    public void SpawnCoinsFromThisObject()
    {
        int count = General.destructionCoinSettings.CoinsFromDestroyedObstacles + ExtraCoinsOnDestroy;
        LevelController.instance!.SpawnCoinsFromObject(DoubleCoinsSkill.DoubleCoinsActive ? 2 * count : count, Node);
    }

    /// <summary>Lets the object tumble away, up and ahead of the runner.</summary>
    public void FlyOff(bool playEffect, bool ignored)
    {
        if (flyOffRoutineHandle.IsRunning) return;
        if (playEffect)
            LevelController.instance!.PlayEffect(EffectId.Effect_Character_Power_Boom, GetFrontPosition(), followTarget: null,
                laneObject: null, minimumDuration: 0, keepOffset: false);
        HideShadow();
        GameLog.Write(this, GameLogLevel.DLevel3, $"FlyOff {Node.Path} isExtra {isExtraCollectable}");
        flyOffRoutineHandle = Routines.Shared.Run(FlyOffRoutine());
    }

    private IEnumerator<Wait> FlyOffRoutine()
    {
        LevelController level = LevelController.instance!;
        // At a forward speed of 10, reach is about 120. The object then moves up to 60 to either
        // side, 180 to 240 up and 90 to 120 ahead per second, the last multiplied by the
        // character's hitZModifier.
        float reach = Time.MaxDelta + 20 + 10 * level.MainCharacterController.ActiveController.Movement.Z;
        CharacterInfo character = ResLoad.instance!.characterInfoAsset.GetCharacterInfo(DataHandler.instance!.SelectedCharacter);
        Rng rng = Rng.Shared;
        Vector3 speed = new(rng.Range(-0.5f * reach, 0.5f * reach), rng.Range(1.5f * reach, 2 * reach),
            character.characterModelAsset!.hitZModifier * rng.Range(0.75f * reach, reach));
        Vector3 spin = new Vector3(0.5f * rng.Range(-reach, reach), rng.Range(-reach, reach), rng.Range(-reach, reach))
            * rng.Range(2f, 10f);
        originalBlock = MyBlock;
        MyBlock = null;
        EnableColliders(false);
        if (!level.laneObjectsFlyingOff.Contains(this)) level.laneObjectsFlyingOff.Add(this);

        // The flight ends early when the object is destroyed or hidden, and FlyOffEnd still runs
        // to clear the level's list.
        for (float left = FlightSeconds; left > 0 && this != null && Node.ActiveInTree; left -= Time.Delta)
        {
            Node.Turn(spin * Time.Delta);
            Node.Position += speed * Time.Delta;
            yield return Wait.NextFrame;
        }
        FlyOffEnd();
    }

    /// <summary>Ends the flight. The object lies behind the runner then, out of play, and belongs to its block again.</summary>
    public void FlyOffEnd()
    {
        // A flight can be ended from outside, so the routine must stop first, or it would go on
        // moving the object. The list is cleared before the check for a destroyed object, so that
        // no dead entry stays in it.
        Routines.Shared.Kill(flyOffRoutineHandle);
        flyOffRoutineHandle = default;
        LevelController level = LevelController.instance!;
        level.laneObjectsFlyingOff.Remove(this);
        if (this == null) return;
        Node.SetPositionZ(level.MainCharacterController.MyTransform.Position.Z - 100);
        EnableColliders(true);
        MyBlock = originalBlock;
        originalBlock = null;
    }

    /// <summary>Takes the object out of play at once, and a moment later out of sight.</summary>
    public void ShrinkAway()
    {
        if (isShrinking) return;
        if (!Node.ActiveInTree)
        {
            // The object is out of sight already, perhaps just because its parent is hidden.
            // Switching it off keeps it from reappearing with that parent.
            Node.Active = false;
            return;
        }
        EnableColliders(false);
        HideShadow();
        isShrinking = true;
        Routines.Shared.Run(Shrink());
    }

    private IEnumerator<Wait> Shrink()
    {
        Vector3 scale = Node.LocalScale;
        for (float left = ShrinkSeconds; left > 0 && this != null; left -= Time.Delta)
        {
            Node.LocalScale = scale * (left / ShrinkSeconds);
            yield return Wait.NextFrame;
        }
        isShrinking = false;
        if (this == null) yield break;
        // The object is hidden before its scale and colliders come back: the next use needs them
        // whole, but they must not be seen or hit now.
        Node.Active = false;
        Node.LocalScale = scale;
        EnableColliders(true);
    }

    /// <summary>Frees the object from whatever pulls it.</summary>
    public void ClearMoveTowards()
    {
        if (moveTowardsTarget is not { } mover) return;
        mover.cleaned = 0;
        mover.HandleDestroyComponent();
        moveTowardsTarget = null;
    }

    /// <summary>Lets the object forget its place on the road.</summary>
    public void AboutToReturnToPool(Block? block)
    {
        ClearMoveTowards();
        hasDrivenOn = false;
        // This must come before MyBlock is checked: in flight it is null, and the method would
        // return below with the object still in its block's slot.
        if (flyOffRoutineHandle.IsRunning) FlyOffEnd();
        if (isExtraCollectable != 0)
        {
            GameLog.Write(this, GameLogLevel.DLevel3, $"extraCollectable {isExtraCollectable} {Node.Path}");
            isExtraCollectable = 0;
            MyBlock = null;
            // An object that hung in space had no shadow.
            Shadow.Live()?.Active = true;
            return;
        }
        if (awaitingInit || MyBlock == null) return;
        // A child is held by its parent, another object by its block. The cast to uint turns a
        // negative index into a huge one, so a single comparison catches both ends of the range.
        if (isChild)
        {
            if (MyParentObject != null) MyParentObject.SetChild(MySiblingIndex, child: null);
            MyParentObject = null;
        }
        else if ((uint)MySiblingIndex < (uint)MyBlock.MyLaneObjects.Length) MyBlock.MyLaneObjects[MySiblingIndex] = null;
        awaitingInit = true;
        MyBlock = null;
    }
}
