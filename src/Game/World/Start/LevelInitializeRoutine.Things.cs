/*
 * Queues the loading of collectables and the filling of their pools, creates the effect pools and
 * loads what the mission adds. QueueCollectables comes first, then LoadMission, then
 * MakeCoinMaterials as a job of its own, because it copies the material of the coin pool's prefab.
 * The jobs share level.MyJobQueue, which moves on only when it is run, before the run begins by
 * Pump. The effect pools bypass the queue and are created once it has emptied.
 */
namespace Game;

// What lies on the road and is taken from pools.
internal sealed partial class LevelInitializeRoutine
{
    private const string Folder = "Prefabs/LaneObjects/Collectables/";
    /// <summary>So many coins are made before the run, and as many again while it begins.</summary>
    private const int CoinBatch = 100;
    private const int PoolOfTargets = 5;

    /// <summary>
    /// Loads is the number handed to the template job: five for Collectable_PowerUp, one for the
    /// rest.
    /// </summary>
    private static readonly (LaneObjectType Type, int Loads)[] Templates =
    [
        (LaneObjectType.Collectable_PowerUp, 5), (LaneObjectType.Collectable_Magnet, 1), (LaneObjectType.Collectable_DoubleCoins, 1),
        (LaneObjectType.Collectable_Coin, 1), (LaneObjectType.Collectable_FirstPerson, 1), (LaneObjectType.Collectable_Pogostick, 1),
        (LaneObjectType.Collectable_SuperHero, 1), (LaneObjectType.Collectable_PowerIcon, 1), (LaneObjectType.Collectable_EnergyIcon, 1),
        (LaneObjectType.Collectable_SuperPowers, 1),
    ];

    /// <summary>
    /// Coins are absent because QueueCollectables queues their larger pool itself.
    /// Collectable_PowerUp has templates above but gets no pool here.
    /// </summary>
    private static readonly (LaneObjectType Type, int Count)[] Pools =
    [
        (LaneObjectType.Collectable_Magnet, 2), (LaneObjectType.Collectable_DoubleCoins, 2), (LaneObjectType.Collectable_FirstPerson, 2),
        (LaneObjectType.Collectable_Pogostick, 2), (LaneObjectType.Collectable_SuperHero, 2), (LaneObjectType.Collectable_PowerIcon, 5),
        (LaneObjectType.Collectable_EnergyIcon, 2), (LaneObjectType.Collectable_SuperPowers, 2),
    ];

    /// <summary>
    /// Size and Made go straight to CreateEffectPool. They are equal in every row but the
    /// shockwave's, which has 1 for a size of 3.
    /// </summary>
    private static readonly (EffectId Effect, int Size, short Made)[] Effects =
    [
        (EffectId.Collect_Coin, 10, 10), (EffectId.Effect_Collect_Powerup, 3, 3), (EffectId.Character_Hit, 3, 3),
        (EffectId.Effect_Character_Obstacle_Collision_01, 3, 3), (EffectId.Effect_Lawnmower_GrassTrail, 3, 3),
        (EffectId.Effect_Trick_Get_Vehicle, 1, 1), (EffectId.Effect_Trick_Performed_BASIC, 1, 1),
        (EffectId.Effect_Trick_Performed_GREAT, 1, 1), (EffectId.Effect_Trick_Performed_PERFECT, 1, 1),
        (EffectId.Effect_Trick_Trail_BASIC, 1, 1), (EffectId.Effect_Trick_Trail_GREAT, 1, 1), (EffectId.Effect_Trick_Trail_PERFECT, 1, 1),
        (EffectId.Effect_ObstacleDestroy_Shockwave, 3, 1), (EffectId.Effect_Rocket_Fire, 1, 1),
        (EffectId.Effect_SpeedLines_in_Space, 1, 1), (EffectId.Effect_Scooter_Fire, 1, 1), (EffectId.Effect_Character_Power_Boom, 3, 3),
    ];

    private void QueueCollectables()
    {
        foreach ((LaneObjectType type, int loads) in Templates) QueueTemplates(type, loads);
        // The count starts at 100 of 200, which leaves 100 coins to make before the run. Run
        // queues another 100, counted from 0, once this queue is empty.
        QueuePool(LaneObjectType.Collectable_Coin, 2 * CoinBatch, made: CoinBatch);
        foreach ((LaneObjectType type, int count) in Pools) QueuePool(type, count, made: 0);
        if (RunValues.CurrentMissionType == MissionType.None && Settings.Features!.disablePowerupLimits)
            QueueKind(LaneObjectType.Collectable_VillainToken);
    }

    /// <summary>
    /// Serves the kinds that come only under a condition: the villain token outside missions, and
    /// the target of a mission. The templates are queued ahead of the pool for the same type.
    /// </summary>
    private void QueueKind(LaneObjectType type)
    {
        QueueTemplates(type, 1);
        QueuePool(type, PoolOfTargets, made: 0);
    }

    private void QueueTemplates(LaneObjectType type, int loads)
    {
        Dictionary<LaneObjectType, List<Node>> all = ResLoad.instance!.DictToCollectablePrefabArray;
        // The job receives the very list that the dictionary holds, so whatever it puts there is
        // found under the type without a further step.
        if (!all.TryGetValue(type, out List<Node>? templates)) all[type] = templates = [];
        // The name of the enum member is part of the path, as in
        // Prefabs/LaneObjects/Collectables/Collectable_Coin/. Renaming a member therefore changes
        // where its templates are sought.
        string folder = Folder + type + "/";
        level.MyJobQueue.AddJob(new NumberedTemplateLoadJob(loads, folder, templates), afterCurrent: false);
        // The jobs take turns, and each would wait for the first template and for the one that is missing.
        for (int i = 0; i < 2; i++)
            ResLoad.LoadBundleAssetAsync(folder + ThemeInfoAsset.GetFileNumber(i), ".prefab", bundleIndex: 0, 1);
    }

    /// <summary>
    /// The step's counter begins at made instead of 0. Run keeps the returned step of the last
    /// coins to wait until it is done; the other callers ignore it.
    /// </summary>
    private PoolSetupStep QueuePool(LaneObjectType type, int count, int made)
    {
        PoolSetupStep pool = new(type, count, level.Node, assetIndex: 0, itemTag: 0) { i = made };
        level.MyJobQueue.AddJob(pool, afterCurrent: false);
        return pool;
    }

    private void CreateEffectPools()
    {
        foreach ((EffectId effect, int size, short made) in Effects) level.CreateEffectPool(effect, size, level.goEffects, made);
    }

    /// <summary>All coins share one material, so that they turn together; those that count tenfold have another.</summary>
    private JobStatus MakeCoinMaterials(JobQueue queue)
    {
        // Without a pool or a living prefab the job still reports Done, so that the queue can
        // empty and the start does not hang. The coin materials then stay unset.
        if ((level.DictObjectPools.GetValueOrDefault(LaneObjectType.Collectable_Coin)?.Prefab).Live() is not { } coin)
        {
            Log.Error("There is no template for coins: the run has none.");
            return JobStatus.Done;
        }
        // The renderer must sit on the prefab's first child. The material is copied so that later
        // changes do not reach the prefab's own.
        level.CoinMaterial = coin.Child(0).Get<MeshRenderer>()!.SharedMaterial!.Copy();
        level.DefaultCoinTex = level.CoinMaterial.MainTexture;
        // Copied from the finished first material, so the two differ only in the texture set next.
        level.CoinMaterial10x = level.CoinMaterial.Copy();
        level.CoinMaterial10x.MainTexture = level.FirstPersonCoinTexture;
        return JobStatus.Done;
    }

    /// <summary>Loads what the mission asks to be collected, and whom it lets the player run after.</summary>
    private IEnumerable<Wait> LoadMission()
    {
        if (SlowMotionController.CurrentMission is not { } mission) yield break;
        level.InitializeState = StartStep.MissionFound;
        // A target of None queues nothing; any other gets one template load and a pool of five.
        if (ResLoad.instance!.GetCurrentMissionTargetType() is not LaneObjectType.None and var target) QueueKind(target);
        level.InitializeState = StartStep.MissionThingsQueued;
        // A chase gives exactly one path, named after the mission's goal; for other missions the
        // list is empty and the loop below does nothing.
        level.MissionPrefabPaths = mission.IsChase ? [mission.MissionGoal.ToString()] : [];
        if (mission.MissionEvent != 0) EventHandler.instance!.DefaultBehaviour(mission.MissionEvent, "", level.Node);
        foreach (string path in level.MissionPrefabPaths)
        {
            level.InitializeState = StartStep.MissionObjectLoading;
            BundleLoadRequest load = ResLoad.LoadBundleAssetAsync(ResLoad.instance.missionsAsset.missionAssetsPath + path,
                ".prefab", bundleIndex: 0, 1);
            while (!load.IsDone) yield return Wait.NextFrame;
            // If the load brings no template, missionObject is left as it was, and the check after
            // the loop decides whether there is anyone to prepare.
            if (load.AssetTransform.Live() is { } template) level.missionObject = template.Copy().Get<MissionObject>();
        }
        level.MissionPrefabPaths.Clear();
        if (level.missionObject.Live() is not { } chased) yield break;
        // He has taken his first pose by then, and keeps it until the player can see him.
        yield return Wait.Frames(2);
        // Only someone with a start animation is frozen. ShowChased switches the animator on
        // again, during the landing or when the chase begins.
        if (chased.startAnimDuration > 0 && chased.animator != null) chased.animator.Enabled = false;
    }
}
