/*
 * Decides what, if anything, appears at a power-up placement. PlaceSingle calls ChoosePowerUp,
 * which works out how far along the road the place lies and lets Choose pick a type. Only when
 * that type has a pool does MoveLimit push the group's limit further on. Limits are kept for each
 * group, on the level for the main road and on the junction for each side road, so the roads do
 * not use up each other's turns.
 */
namespace Game;

// A place for a power-up stays empty until its group's turn comes, which then moves on along the road.
public sealed partial class BlockCollectablesJob
{
    /// <summary>The collectable that the current bonus of the run favours.</summary>
    public static LaneObjectType BonusCollectableType => Main.instance!.RuntimeStatisticsValues.CurrentRunBonus.RunBounusType switch
    {
        RunBonusType.MagnetDuration => LaneObjectType.Collectable_Magnet,
        RunBonusType.HighJumpDuration => LaneObjectType.Collectable_Pogostick,
        RunBonusType.DoubleCoinsDuration => LaneObjectType.Collectable_DoubleCoins,
        RunBonusType.FirstPersonDuration => LaneObjectType.Collectable_FirstPerson,
        RunBonusType.SuperPowers => LaneObjectType.Collectable_SuperPowers,
        _ => LaneObjectType.None,
    };

    private static bool IgnoresLimits => Settings.Features.Live()?.disablePowerupLimits == true;
    private static MissionType PlayedMission => Main.instance!.RuntimeStatisticsValues.CurrentMissionType;

    /// <summary>
    /// The sign of RotationY tells the side, so the promise must have been placed before this is
    /// read; zero counts as left.
    /// </summary>
    private PowerupSpawnLimit[] Limits => Promise.IsOnSideRoad
        ? Promise.MyJunctionRoot!.MyJunction!.GetRouteSpawnLimits(Promise.RotationY > 0 ? MovementDirection.Right : MovementDirection.Left)
        : LevelController.instance!.PowerupSpawnLimits;

    private LaneObjectType ChoosePowerUp(in BlockInfo.LaneObject placement, out PowerupSpawnGroupType group)
    {
        Vector3 block = Block.Node.Position;
        // A side road still lies across: there, the way leads along x.
        float z = placement.Position.Z + block.Z + (Promise.IsOnSideRoad ? MathF.Abs(block.X) : 0);
        LaneObjectType chosen = Choose(placement.ObjectAssetIndex, z, out group);
        // A power-up that has no pool cannot appear, so it must not cost the group its turn.
        if (chosen != LaneObjectType.None && Block.GetObjectPool(PooledAs(chosen)) is not null) MoveLimit(group, z);
        else GameLog.Write(this, GameLogLevel.DLevel3, "Collectable_PowerUp randomization returned None");
        return chosen;
    }

    private LaneObjectType Choose(int variant, float z, out PowerupSpawnGroupType group)
    {
        group = PowerupSpawnGroupType.None;
        List<Node>? templates = ResLoad.instance!.DictToCollectablePrefabArray.GetValueOrDefault(LaneObjectType.Collectable_PowerUp);
        // The cast turns a negative variant into a huge number, so one comparison rejects both
        // ends.
        if (templates is null || (uint)variant >= (uint)templates.Count) return LaneObjectType.None;
        CollectableCreator creator = templates[variant].Get<CollectableCreator>()!;
        group = creator.PowerupSpawnGroup;
        PowerupSpawnLimit[] limits = Limits;
        if (group <= PowerupSpawnGroupType.None || (int)group >= limits.Length) return LaneObjectType.None;
        // With a limit of 800, a place at 799 stays empty and one at 800 may be filled. Each None
        // from this method leaves the limit where it is, so the group's next place gets its
        // chance.
        if (z < limits[(int)group].LimitWorldPosZ && !IgnoresLimits) return LaneObjectType.None;

        LaneObjectType chosen = CollectableCreator.RandomizeCollectable(creator.GetAvailableCollectables(PlayedMission), RandomIndex,
            BonusCollectableType);
        // With limits off and no mission played, this replaces whatever was drawn for the mission
        // group.
        if (IgnoresLimits && group == PowerupSpawnGroupType.MissionCollectable && PlayedMission == MissionType.None)
            chosen = LaneObjectType.Collectable_VillainToken;
        DataHandler data = DataHandler.instance!;
        // A locked power-up is not drawn again: the place stays empty.
        if (ResLoad.IsLaneObjectPowerUp(chosen) && !data.IsSelectedCharacterPowerUpUnlocked(chosen)) return LaneObjectType.None;
        // Collectable_PowerUp only stands for a choice still to be made, so it must not come out
        // as the result. The mission's target is looked up last, so the checks above do not see
        // its real type.
        return chosen switch
        {
            LaneObjectType.Collectable_SuperHero when Settings.Features.Live()?.disableSuperHero == true || !data.IsSuperHeroUnlocked =>
                LaneObjectType.None,
            LaneObjectType.Collectable_PowerUp => LaneObjectType.None,
            LaneObjectType.Collectable_MissionTargetSpecific => ResLoad.instance.GetCurrentMissionTargetType(),
            _ => chosen,
        };
    }

    private void MoveLimit(PowerupSpawnGroupType group, float z)
    {
        // Maps a draw from 0 to 1 onto -1 to 1: 0.75 gives 0.5, and with a variance of 40 the
        // limit gets an extra 20. The draw comes before the return below, so ignoring limits takes
        // as many numbers from the stream here as keeping them.
        float chance = 2 * LevelController.RandomFloat((RandomStream)RandomIndex) - 1;
        (float distance, float variance) = FindSpacing(group);
        if (IgnoresLimits) return;
        Limits[(int)group].MoveOn(z, distance,
            PlayedMission == MissionType.Refill_Timed ? 0 : chance * variance);
    }

    /// <summary>How far apart the power-ups of a group are; zero when nobody has said it.</summary>
    private static (float Distance, float Variance) FindSpacing(PowerupSpawnGroupType group)
    {
        // The first match decides: a mission's own spacing for its collectables, then its health
        // spacing, which also serves the super power groups if the flag is on, and last the
        // general settings of the group.
        Mission? mission = SlowMotionController.CurrentMission;
        if (PlayedMission != MissionType.None && group == PowerupSpawnGroupType.MissionCollectable)
            return mission is null ? default : (mission.GetTargetSpacing(mission.completion), mission.TargetSpacingVariance);
        if (mission is not null && LaneObject.General.IsFlagEnabled(GeneralConfigFlags.PerMissionHealthSpawnDistance)
            && group is PowerupSpawnGroupType.HealthCollectable or PowerupSpawnGroupType.TrickyJumpHealthCollectable
                or PowerupSpawnGroupType.SuperPowersCollectable or PowerupSpawnGroupType.TrickyJumpSuperPowersCollectable)
            return (mission!.GetHealthSpacing(mission.completion), mission.HealthSpacingVariance);
        return LaneObject.General.GetSpawnGroupSettings(group) is { } settings
            ? (settings.PowerupSpawnDistance, settings.PowerupSpawnDistanceVariance) : default;
    }
}
